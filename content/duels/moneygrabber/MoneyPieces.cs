/*
 * Provides the templates for two coins, a note and the arm that pulls them. Piece makes the part
 * common to the money: body, collider, picture, price and the burst for collecting. Note then adds
 * two hidden halves and a burst of scraps for tearing. BuildArm serves the Arm template and also
 * the computer's arm, which MoneyGame builds directly.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.MoneyGrabber;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What comes out of the piggy bank, and the arm that pulls it.</summary>
internal static class MoneyPieces
{
    /// <summary>They glide over the lawn for a moment after they were let go.</summary>
    private const float Gliding = 2.5f, SpinDrag = 4;

    // Wider than they are drawn: a small thumb often comes down beside.
    public static readonly Template<Money> Coin = new("Duels/MoneyGrabber/Coin", static () => Piece("choco-coin", 1, new CircleCollider { Radius = 1.1f }));

    /// <summary>
    /// Worth twice the small coin, though its collider is only 0.1 larger in radius.
    /// </summary>
    public static readonly Template<Money> BigCoin = new("Duels/MoneyGrabber/BigCoin", static () => Piece("choco-coin-big", 2, new CircleCollider { Radius = 1.2f }));

    public static readonly Template<Money> Note = new("Duels/MoneyGrabber/Note", static () =>
    {
        // Piece has already put the Money component on the object, so the parts for tearing are
        // set on it afterwards. The note is the dearest piece, at 3.
        SceneObject note = Piece("play-note", 3, new BoxCollider { Size = new Vector2(2.8f, 1.5f) });
        Money money = note.Get<Money>()!;
        (money._moneyPiece_l, money._moneyPiece_r) = (Half(note, "play-note-left"), Half(note, "play-note-right"));
        money._pfxOnTear = Burst(note, "Scraps", new Particles
        {
            Pictures = Effects.Drawings("leaf-1"), Burst = 8, Speed = (1.5f, 3), Spin = (-200, 200), ColorOverLife = Effects.FadeOut(Color.White),
        });
        money._tearSound = new SoundData { Name = "SFX_page_2" };
        return note;
    });

    /// <summary>
    /// Starts in the left player's pictures; the follower holds both sets and so can change them.
    /// </summary>
    public static readonly Template<MoneyDragFollower> Arm = new("Duels/MoneyGrabber/Arm", static () => BuildArm("Arm", "left"));

    /// <summary>
    /// Makes a new array on each read, but the templates in it stay the same instances.
    /// </summary>
    public static Resource[] All => [Coin, BigCoin, Note, Arm];

    /// <param name="side">Whose colour it has until it is pulled to the other side.</param>
    public static SceneObject BuildArm(string name, string side)
    {
        // The side becomes part of the picture names and must be "left" or "right", like the
        // pictures loaded below. Orders 1 to 3 put arm, grip and paw above the money, which is
        // drawn at 0.
        Sprite arm = Drawing("paw-arm-" + side, 1), grip = Drawing("paw-grip-" + side, 2), paw = Drawing("paw-" + side, 3);
        // With a scale of zero the arm is invisible until the line is stretched. The paw has its
        // own pivot beside the line, so that stretching does not distort it.
        SceneObject line = new("Line") { LocalScale = Vector3.Zero, Components = { arm } }, pawPivot = new("Paw") { Components = { paw } }, target = new("Grabbed");
        Spring spring = new() { Frequency = 1, Damping = 1 };
        // The body is kinematic, so the spring's force can move what is pulled but not the arm
        // itself.
        return new SceneObject(name)
        {
            Components =
            {
                new Body { IsKinematic = true }, spring,
                new MoneyDragFollower
                {
                    _springJoint = spring, _linePivot = line, _pointOnTarget = target, _pawPivot = pawPivot, _lineSizeY = 0.9f,
                    _pawRenderer = paw, _mainRenderer = arm, _gripRenderer = grip,
                    _mainLeft = Pictures.Get("paw-arm-left"), _mainRight = Pictures.Get("paw-arm-right"), _pawLeft = Pictures.Get("paw-left"),
                    _pawRight = Pictures.Get("paw-right"), _gripLeft = Pictures.Get("paw-grip-left"), _gripRight = Pictures.Get("paw-grip-right"),
                },
            },
            Children = { line, new("Grip") { Components = { grip } }, pawPivot, target },
        };
    }

    /// <summary>
    /// The order of steps matters: Burst needs the piece to hang its particles on, and Money needs
    /// those particles, so Money is added last. The layer marks the object as money.
    /// </summary>
    private static SceneObject Piece(string drawing, int price, Collider shape)
    {
        Sprite picture = Drawing(drawing, 0);
        SceneObject piece = new(drawing)
        {
            Layer = MiniGame_MoneyGrabber.MoneyLayer,
            Components = { new Body { Gravity = 0, Drag = Gliding, SpinDrag = SpinDrag }, shape },
            Children = { new("Picture") { Components = { picture } } },
        };
        Particles coins = Burst(piece, "Coins", new Particles
        {
            Pictures = Effects.Drawings("coin"), Burst = 8, Speed = (2, 4), Force = new Vector2(0, -5), ColorOverLife = Effects.FadeOut(Color.White),
        });
        piece.Components.Add(new Money { _price = price, _spriteRendererMain = picture, _pfxOnCollect = coins });
        return piece;
    }

    /// <summary>
    /// The half is hung on the note switched off, so that at first the whole picture shows alone.
    /// </summary>
    private static Sprite Half(SceneObject note, string drawing)
    {
        Sprite half = Drawing(drawing, 0);
        half.Enabled = false;
        note.Children.Add(new SceneObject(drawing) { Components = { half } });
        return half;
    }

    /// <summary>
    /// Overwrites layer, PlayOnEnable, Size, Life and Drag on the particles it is given, so a
    /// caller's own values for these five are lost. The rest, such as Speed and Pictures, is kept.
    /// </summary>
    private static Particles Burst(SceneObject piece, string name, Particles particles)
    {
        (particles.SortingLayer, particles.PlayOnEnable, particles.Size, particles.Life, particles.Drag) = ("Effects", false, (0.3f, 0.5f), (0.4f, 0.8f), 1);
        piece.Children.Add(new SceneObject(name) { Components = { particles } });
        return particles;
    }

    private static Sprite Drawing(string name, int order) => new(name) { Order = DuelOrder.Things + order };
}
