/*
 * Builds the fruits for the boat's cannon, one complete scene object for each call of Build. A
 * fruit gets its own ball, puppet and splash, while the tables of skins and motions are made once
 * and shared. The puppet's pieces go by name, so "Fruit" and "Burst" must read the same in the
 * motions, in the skins and on the child objects.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.SeaBattle;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the boys' cannon shoots with.</summary>
internal static class SeaFruit
{
    /// <summary>
    /// SeaView sinks the hit zones of the water by this much, so that a fruit touches them just
    /// when its middle reaches the surface.
    /// </summary>
    public const float Radius = 0.25f;

    /// <summary>How much of its weight a fruit feels.</summary>
    public const float Weight = 0.2f;

    private static readonly SkinData[] _skins =
    [
        .. new[] { ("apple", "#ef6a5f"), ("orange", "#f4a04d"), ("melon", "#ef6a5f"), ("plum", "#9b78c9") }.Select(static kind => new SkinData
        {
            calmSkin = kind.Item1, explsionSkin = kind.Item1 + "-burst", splashColor = Color.Hex(kind.Item2),
        }),
    ];

    /// <summary>
    /// Both pieces start inactive, so each motion has to switch on the one it shows. A whole turn
    /// of -360 lets the calm loop close without a jump.
    /// </summary>
    private static readonly Motion[] _motions =
    [
        new Motion("calm", 1.2f, new Track("Fruit") { Turn = Curve.Linear(0, 0, 1.2f, -360), Active = Always() }) { Loop = true },
        new Motion("burst", 0.62f, new Track("Burst")
        {
            Active = Always(), ScaleX = Pop(), ScaleY = Pop(), Y = Curve.Resting((0.15f, 0), (0.62f, -0.5f)), Alpha = Curve.Resting((0.35f, 1), (0.62f, 0)),
        }),
    ];

    public static ProjectileFuit Build(int number)
    {
        PaperPuppet look = new()
        {
            _motions = _motions,
            _skins = [.. _skins.SelectMany(static skin => new[] { Look("Fruit", skin.calmSkin), Look("Burst", skin.explsionSkin) })],
        };
        Particles splash = new()
        {
            Pictures = [Pictures.Get("adventures/splash")!], PlayOnEnable = false, InWorldSpace = false, Burst = 1, Life = (0.6f, 0.6f), Speed = (0, 0), Size = (2.4f, 2.4f), Turn = (0, 0),
            Start = new Vector2(0, 0.5f), SizeOverLife = new Curve(new CurveKey(0, 0), new CurveKey(0.25f, 1), new CurveKey(0.5f, 0.95f), new CurveKey(1, 0)),
        };
        DepthBall ball = new() { Radius = Radius };
        // Four fifths of gravity are taken away, which leaves the 0.2 that the boat's slope for
        // aiming reckons with. OfType drops shot sounds that were not found. Splat sounds go
        // round: the numbers 1 to 6 take 2, 3, 1, 2, 3, 1.
        ProjectileFuit fruit = new()
        {
            rb = ball, gravitNagation = 1 - Weight, possibleSkins = _skins, skeleton = look, splash = splash,
            _shotSound = [.. Enumerable.Range(1, 3).Select(static i => Sounds.Get($"NonLanguage/SFX_fruit_shot_{i}")).OfType<SoundClip>()],
            _missSound = Sounds.Get("NonLanguage/fx-16"), _hitSound = Sounds.Get($"NonLanguage/SFX_fruit_splat_{number % 3 + 1}"),
        };
        _ = new SceneObject($"Fruit {number}")
        {
            Components = { ball, fruit },
            Children =
            {
                new SceneObject("Look")
                {
                    Components = { look },
                    Children = { Hidden("Fruit", "fruit-apple", 0), Hidden("Burst", "fruit-apple-burst", 1) },
                },
                new SceneObject("Splash") { Components = { splash } },
            },
        };
        return fruit;
    }

    /// <summary>
    /// The part "Burst" with the skin "plum-burst" gets the picture "adventures/fruit-plum-burst".
    /// </summary>
    private static PaperSkin Look(string part, string skin) => new(skin, (part, "adventures/fruit-" + skin));

    private static Curve Always() => Curve.Resting((0, 1));

    private static Curve Pop() => Curve.Resting((0, 0.5f), (0.12f, 1.15f), (0.2f, 1));

    private static SceneObject Hidden(string name, string picture, int order) => new(name) { Active = false, Components = { new Sprite("adventures/" + picture) { Order = order } } };
}
