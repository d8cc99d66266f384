/*
 * Builds what three steps of the yard need: the winch with the anchor, the paint with its pots,
 * and the muddy name board with its sponge. Each of the public methods makes its objects, hangs
 * them into the scene, or under the sail in the case of the paint, and returns a step that holds
 * the same instances. Much of it starts inactive, so the yard does not show it before its step;
 * Prop and Pot are the shared makers of small pieces.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Oru_Tessal;
using Leaflock.Game.Yard;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What comes into the yard for one piece of work each: the winch, pots of paint, a muddy board.</summary>
internal static class YardTools
{
    /// <summary>
    /// Post, wheel, puddle, anchor and water surface share WinchX, so the winch moves as a whole.
    /// </summary>
    private const float WinchX = -3.9f, PotDistance = 1.45f, TrayHeight = -3.3f;

    /// <summary>The brush too, in a narrow window that shows more grass.</summary>
    private const float HiddenBelow = 3;

    /// <summary>
    /// The name picks two pictures, yard-pot-coral and yard-pot-coral-chosen for instance, and the
    /// colour is what the brush paints with.
    /// </summary>
    private static readonly (string Name, string Color)[] _paints = [("coral", "#ee6c5d"), ("honey", "#f7b845"), ("lagoon", "#2fa5b8"), ("leaf", "#6fb554")];

    public static AnchorStep Anchor(SceneObject scene)
    {
        // The drawing of the crank is a child of the object that takes the touches. The step and
        // the nudge move the drawing, so the touch circle stays where it is.
        SceneObject post = Prop("yard-winch", WinchX, -1.7f, 1.15f, RaftYard.Tools), look = new("Look") { Components = { new Sprite("adventures/yard-crank") { Order = RaftYard.Tools + 3 } } };
        SceneObject wheel = new("yard-crank", WinchX, -1.3f) { Active = false, Children = { look } };
        SceneObject puddle = Prop("puddle", WinchX, -3.45f, 1.1f, RaftYard.Tools - 1), anchor = Prop("yard-anchor", WinchX, -3.25f, 0.95f, RaftYard.Tools + 1);
        SceneObject chain = new("Chain") { Active = false, Components = { new Line { Width = 0.08f, Tint = Color.Hex("#e6cfa4"), Order = RaftYard.Tools + 2 } } };
        SpinningMechanic crank = new() { _valve = wheel, _countOfturning = 1, _speed = 1 };
        wheel.Components.Add(crank);
        // Larger than a bare handle needs, so a finger may circle loosely around the middle.
        wheel.Components.Add(new CircleCollider { IsTrigger = true, Radius = 1.25f });
        wheel.Components.Add(new TouchNudge { _drawing = look, _sound = new SoundChoice("SFX_crank") });

        // Out of the puddle it drips.
        anchor.Components.Add(new Body { IsKinematic = true });
        anchor.Components.Add(new CircleCollider { IsTrigger = true, Radius = 0.15f });
        // The anchor starts below it: its circle reaches up to about -3.1, and this strip begins
        // at -2.8. So the drops come when the anchor is pulled up through the strip, not at the
        // start. They fall at a fixed spot, whatever has entered.
        SceneObject surface = new("Surface", WinchX, -2.75f)
        {
            Components = { new BoxCollider { IsTrigger = true, Size = new Vector2(1, 0.1f) }, new TriggerAction { triggerEnterCallback = _ => YardStep.Drip(new Vector2(WinchX, -3.1f)) } },
        };
        foreach (SceneObject added in (SceneObject[])[post, wheel, puddle, anchor, chain, surface])
            scene.Children.Add(added);
        // The surface is not among the props: it is active from the start and has no picture to
        // hide.
        return new AnchorStep
        {
            _thought = Pictures.Get("adventures/yard-anchor")!, _props = [puddle, post, wheel, anchor, chain],
            _crank = crank, _wheel = look, _anchor = anchor, _chain = chain.Get<Line>()!, _ring = new Vector2(0, 0.9f),
        };
    }

    public static PaintStep Paint(SceneObject scene, SceneObject sail)
    {
        // One order above the sail and one below the finished stars, so stars are drawn over the
        // paint.
        Sprite paint = new() { Order = RaftYard.Sail + 1 };
        DrawMechanic sheet = new() { _drawSpriteRenderer = paint, _textureSize = (512, 320), _brushRadius = 14 };
        // Hung at the sail's middle, half its height above the lower edge, so the painting moves
        // along with the sail.
        sail.Children.Add(new SceneObject("Paint", 0, YardRaft.SailHeight / 2) { Components = { paint, sheet } });

        // Centres four pots: x is -2.175, -0.725, 0.725 and 2.175. The 1.5 is half of the highest
        // index, so a fifth paint needs 2 here.
        PaintPot[] pots = [.. _paints.Select(static (paint, i) => Pot(paint.Name, Color.Hex(paint.Color), (i - 1.5f) * PotDistance))];
        // The tray begins at the hidden point, -3.3 - 3 = -6.3, and slides up to -3.3. LowerEdge
        // sits on the hidden point alone, so the shown place does not depend on it.
        SceneObject tray = new("Pots", 0, TrayHeight - HiddenBelow), shown = new("Shown", 0, TrayHeight), hidden = new("Hidden", 0, TrayHeight - HiddenBelow) { Components = { new LowerEdge() } };
        foreach (PaintPot pot in pots)
            tray.Children.Add(pot.Owner);
        VisualElement slide = new() { _visibleElement = tray, _showPoint = shown, _hidePoint = hidden };
        MovingSound brush = new() { _clip = RaftYard.Effect("brush_loop") };
        SceneObject ready = RaftYard.Button("Ready", "button-yes", 5.3f, -3.1f, 1.35f, oneClick: true);
        // Added to the scene and not to Painting, so the button is switched apart from the tray.
        scene.Children.Add(ready);
        scene.Children.Add(new SceneObject("Painting") { Active = false, Components = { slide, brush }, Children = { tray, shown, hidden } });
        return new PaintStep
        {
            _thought = Pictures.Get("adventures/yard-pot-coral-chosen")!, _sheet = sheet, _tray = slide, _pots = pots, _ready = ready.Get<ButtonCollider>()!, _brush = brush,
        };
    }

    public static NameStep Name(SceneObject scene)
    {
        const float x = 0, y = -2.5f;
        // Both start inactive. The sponge lies to the right, 0.2 lower than the board, at a place
        // the finger can take it from.
        SceneObject sponge = Prop("yard-sponge", 2.6f, y - 0.2f, 1, RaftYard.Pots + 2), plank = Prop("yard-name-muddy", x, y, 1, RaftYard.Boys + 2);
        sponge.Components.Add(new GoesWithFinger { _reach = new Vector2(6, 1.6f) });
        DrawingSprite board = new() { _drawingSprite = sponge, _neededProgress = 0.7f };
        // The name hangs under the muddy plank one order higher, so it lies on the mud and appears
        // and moves together with the plank.
        plank.Children.Add(new SceneObject("Name") { Components = { new Sprite("adventures/yard-name") { Order = RaftYard.Boys + 3 }, board } });
        MovingSound rubbing = new() { _clip = RaftYard.Effect("rub_loop") };
        scene.Children.Add(plank);
        scene.Children.Add(sponge);
        scene.Children.Add(new SceneObject("Rubbing") { Components = { rubbing } });
        // The plank is hidden too but is not among the props; the step gets it by its own field
        // and has to show it itself.
        return new NameStep { _thought = Pictures.Get("adventures/yard-sponge")!, _props = [sponge], _board = board, _plank = plank, _sponge = sponge, _rubbing = rubbing };
    }

    /// <summary>
    /// A picture that starts inactive; whoever receives it has to switch it on.
    /// </summary>
    private static SceneObject Prop(string picture, float x, float y, float size, int order)
    {
        SceneObject prop = Lively.Picture(picture, x, y, size, order, 1);
        prop.Active = false;
        return prop;
    }

    /// <summary>
    /// The picture for the unchosen state is the one the sprite already shows, so the pot starts
    /// unchosen. Sprite and toggle share one instance, and x counts from the middle of the tray.
    /// </summary>
    private static PaintPot Pot(string name, Color color, float x)
    {
        Sprite look = new($"adventures/yard-pot-{name}") { Order = RaftYard.Pots };
        ButtonCollider button = new();
        Game.Oru_Tessal.Toggle toggle = new() { _spriteRenderer = look, _toggleOffSprite = look.Picture!, _toggleOnSprite = Pictures.Get($"adventures/yard-pot-{name}-chosen")! };
        PaintPot pot = new() { _color = color, _button = button, _look = toggle };
        _ = new SceneObject($"Pot {name}", x, 0) { Components = { look, new BoxCollider { IsTrigger = true, Size = new Vector2(1.4f, 1.4f) }, button, toggle, pot } };
        return pot;
    }
}
