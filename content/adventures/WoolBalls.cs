/*
 * Builds the balls of wool that are shot in the ships' fight, and the puff of smoke at the gun.
 * Build makes a fixed set of inactive balls; Ball wires a puppet, a hit circle, four particle
 * effects and the sounds to one EnemyCannonball. Colours, skins and motions are static tables that
 * the balls share, and they fit together by name: a skin's name is also its picture's name, and
 * the tracks address the object called Wool. None of the effects plays on being enabled, so they
 * wait for the code that holds them.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.ShipsFight;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the pirates shoot with: balls of wool in four colours.</summary>
internal static class WoolBalls
{
    /// <summary>The eight that end burst, and those that may still be in the air.</summary>
    private const int Count = 14;

    /// <summary>Half the width of what a finger may hit, at any distance: small children tap where the ball was a moment ago.</summary>
    private const float Reach = 1.3f;

    /// <summary>
    /// Sorting layer of the wool and its effects. Within it the fluff has order 1 and the water 2,
    /// so the water covers both fluff and wool.
    /// </summary>
    private const string Front = "Effects";

    /// <summary>
    /// The first part goes into picture names: coral needs adventures/wool-coral and
    /// adventures/wool-coral-burst. A new colour needs both pictures.
    /// </summary>
    private static readonly (string Wool, string Splash)[] _colours =
        [("coral", "#ef6a5f"), ("honey", "#f7b845"), ("leaf", "#6fb554"), ("lilac", "#9b78c9")];

    /// <summary>
    /// Must stay below _colours: static fields are initialised in the order of the text, and above
    /// it this would read null and the class would fail to load.
    /// </summary>
    private static readonly EnemyCannonball.SkinData[] _skins =
    [
        .. _colours.Select(static colour => new EnemyCannonball.SkinData
        {
            calmSkin = $"wool-{colour.Wool}", explsionSkin = $"wool-{colour.Wool}-burst", splashColor = Color.Hex(colour.Splash),
        }),
    ];

    /// <summary>
    /// The calm ball makes a whole turn in 1.8 seconds, so the loop closes without a jump. The
    /// burst plays once: opaque until 0.45 seconds, then faded to nothing at 0.7.
    /// </summary>
    private static readonly Motion[] _motions =
    [
        new Motion("calm", 1.8f, new Track("Wool") { Turn = Curve.Linear(0, 0, 1.8f, 360) }) { Loop = true },
        new Motion("burst", 0.7f, new Track("Wool")
        {
            ScaleX = Pop(), ScaleY = Pop(), Alpha = Curve.Resting((0, 1), (0.45f, 1), (0.7f, 0)),
        }),
    ];

    /// <summary>
    /// Makes a new set on each call, numbered from 1 to 14. The number serves for the object's name
    /// and nothing else.
    /// </summary>
    public static EnemyCannonball[] Build() => [.. Enumerable.Range(1, Count).Select(Ball)];

    /// <summary>A puff before the gun.</summary>
    public static Particles Smoke() => new()
    {
        Pictures = Effects.Drawings("puff"), Order = SeaScenery.Wave1 + 11, PlayOnEnable = false, Burst = 4, Life = (0.4f, 0.7f), Speed = (0.3f, 1), Size = (0.4f, 0.7f),
        Direction = (160, 70), Drag = 2, ColorOverLife = Effects.FadeOut(Color.White),
    };

    /// <summary>
    /// Returns the component and not the object; a caller hangs the ball into a scene through its
    /// Owner.
    /// </summary>
    private static EnemyCannonball Ball(int number)
    {
        // Eight skins, a calm and a burst one for each of the four colours. Choosing a skin swaps
        // the picture of the object named Wool.
        PaperPuppet puppet = new()
        {
            _motions = _motions,
            _skins = [.. _skins.SelectMany(static skin => new[] { skin.calmSkin, skin.explsionSkin }).Select(static skin => new PaperSkin(skin, ("Wool", "adventures/" + skin)))],
        };
        // Coral is just what the sprite holds until a skin is chosen. The inner object must keep
        // the name Wool, or neither skins nor motions find it.
        SceneObject picture = new("Picture") { Components = { puppet }, Children = { new SceneObject("Wool") { Components = { new Sprite("adventures/wool-coral") { SortingLayer = Front } } } } };
        // Fluff is made twice since the two are wired differently: scraps goes into colorHolders
        // together with the ring, while fluff is handed over apart from them.
        Particles water = Fountain(), ring = Ring(), fluff = Fluff(), scraps = Fluff();
        CircleCollider hitBox = new() { Radius = Reach, IsTrigger = true };
        // Collider, puppet and effects are each one instance, both hung in the tree and given to
        // EnemyCannonball. OfType drops a shot sound that came back as null, so a missing clip
        // shortens the list and leaves no hole in it.
        SceneObject ball = new($"Ball {number}")
        {
            Active = false,
            Components =
            {
                hitBox,
                new EnemyCannonball
                {
                    fruitSkeleton = puppet, possibleSkins = _skins, hitBox = hitBox, _picture = picture, splashEffect = water, colorHolders = [ring, scraps], _fluff = fluff,
                    _hitSound = Sounds.Get("NonLanguage/fx-16"), _tapSound = Sounds.Get("NonLanguage/SFX_wool_burst"),
                    _shotSound = [.. Enumerable.Range(1, 3).Select(static i => Sounds.Get($"NonLanguage/SFX_shot_{i}")).OfType<SoundClip>()],
                },
            },
            Children =
            {
                picture, new SceneObject("Water") { Components = { water } }, new SceneObject("Ring") { Components = { ring } },
                new SceneObject("Fluff") { Components = { fluff } }, new SceneObject("Scraps") { Components = { scraps } },
            },
        };
        return ball.Get<EnemyCannonball>()!;
    }

    /// <summary>
    /// Starts at 0.6, overshoots to 1.1, settles at 1 after 0.2 seconds and swells slowly to 1.05.
    /// The last key lies at 0.7, the length of the burst motion; change them together.
    /// </summary>
    private static Curve Pop() => Curve.Resting((0, 0.6f), (0.12f, 1.1f), (0.2f, 1), (0.7f, 1.05f));

    /// <summary>Water shoots up and swallows the wool.</summary>
    private static Particles Fountain() => new()
    {
        Pictures = [Pictures.Get("adventures/splash")!], SortingLayer = Front, Order = 2, PlayOnEnable = false, Burst = 1, Life = (0.75f, 0.75f), Speed = (0, 0), Size = (2.1f, 2.1f), Turn = (0, 0),
        Start = new Vector2(0, -0.5f), SizeOverLife = new Curve(new CurveKey(0, 0), new CurveKey(0.25f, 1), new CurveKey(0.5f, 0.95f), new CurveKey(1, 0)),
    };

    /// <summary>Spreads in the air or on the water.</summary>
    private static Particles Ring() => new()
    {
        Pictures = Effects.Drawings("ring"), SortingLayer = Front, PlayOnEnable = false, Burst = 1, Life = (0.5f, 0.5f), Speed = (0, 0), Size = (2.2f, 2.2f), Turn = (0, 0),
        SizeOverLife = Curve.Linear(0, 0.3f, 1, 1), ColorOverLife = Effects.FadeOut(Color.White),
    };

    /// <summary>
    /// Six flakes fly out, are braked by the drag and sink under the small downward force while
    /// they fade.
    /// </summary>
    private static Particles Fluff() => new()
    {
        Pictures = [Pictures.Get("adventures/fluff")!], SortingLayer = Front, Order = 1, PlayOnEnable = false, Burst = 6, Life = (0.6f, 1), Speed = (1.6f, 3), Size = (0.28f, 0.44f),
        Spin = (-200, 200), Drag = 2, Force = new Vector2(0, -1.2f), ColorOverLife = Effects.FadeOut(Color.White),
    };
}
