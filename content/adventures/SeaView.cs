using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.SeaBattle;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// The sea of the battle, seen from the boat. It has real depth: the water rises from below the boat to the horizon, and at
/// the depth 0 a unit is as large as in all other scenes.
/// </summary>
internal static class SeaView
{
    /// <summary>What belongs to the boat is shown without depth, over all the rest.</summary>
    public const string OnBoard = "Boat";

    /// <summary>How far the eye is from the depth 0, and half of what it sees there.</summary>
    public const float Eye = 14, Half = 4;

    public const float Horizon = 1.7f, BelowEye = 2.9f;
    private const float FarCloud = 56, NearCloud = -8;
    private const float FirstWater = 7, LastWater = 60, Step = 1;

    /// <summary>Haze is the same all along, and this wide it also reaches the edges when the boat is in an outer lane.</summary>
    private const float HazeStretch = 1.8f;

    private static readonly (string Picture, float Away, float Speed, float Bob, float Seconds)[] _waves =
        [("river-wave-1", 36, 0.25f, 0.04f, 2.4f), ("river-wave-2", 20, -0.35f, 0.06f, 2.8f), ("river-wave-3", 11.3f, 0.5f, 0.08f, 3.2f)];

    /// <summary>The first comes last. Each flies straight on; it is the lens that lets it rise, grow and go aside.</summary>
    private static readonly (string Picture, float X, float Y, float Size)[] _clouds =
    [
        ("cotton-cloud-1", 9, 7, 1.5f), ("cotton-cloud-2", -14, 6.8f, 1.9f), ("cotton-cloud-2", 4.5f, 6.8f, 1.6f),
        ("cotton-cloud-1", -7.5f, 6.4f, 1.7f), ("cotton-cloud-2", 17, 6.6f, 1.9f), ("cotton-cloud-2", -9, 7, 1.7f),
    ];

    private static readonly float[] _veils = [37, 27.5f];

    /// <summary>A place on the water, by its distance from the eye.</summary>
    public static Vector3 OnWater(float away, float x = 0) => new(x, Horizon * away / Eye - BelowEye, away - Eye);

    /// <summary>Both cameras, and what moves with them: all that is too far away to shift.</summary>
    public static SceneObject Eyes(out Camera sea, out Camera boat, out CameraShake shake, out Sprite haze)
    {
        int onBoard = Layers.Mask(OnBoard);
        sea = new Camera { Lens = 2 * float.RadiansToDegrees(MathF.Atan(Half / Eye)), Background = Color.Hex("#8fd3ee"), Layers = ~onBoard, Narrowest = AdventureScreen.Narrowest };
        boat = new Camera { Size = Half, Background = Color.White.Fade(0), Layers = onBoard, Order = 1, Narrowest = AdventureScreen.Narrowest };
        shake = new CameraShake { Strength = 0.04f };
        haze = new Sprite("adventures/sea-haze") { Order = -23 };
        return new SceneObject("Eyes")
        {
            Children =
            {
                new SceneObject("View")
                {
                    LocalPosition = new Vector3(0, 0, -Eye), Components = { shake },
                    Children = { new SceneObject("Sea camera") { Components = { sea } }, new SceneObject("Boat camera") { Components = { boat } } },
                },
                HighWindow.Sheet("sheet-sky", 0, 1.02f, -30), Clouds(),
                HighWindow.Hung("paper-sun", 4.2f, 3, 0.75f, -28, 5, new Track("") { Turn = Lively.Sway(3, 5) }),
                HighWindow.Grown("open-sea", Horizon, 1.02f, -26), HighWindow.Grown("adventure-light", 0, 1.02f, -25, up: true), HighWindow.Heights(-28),
                new SceneObject("Haze", 0, Horizon) { LocalScale = new Vector3(HazeStretch, 1, 1), Components = { haze } },
            },
        };
    }

    /// <summary>Waves that rows swim through, and the water that swallows fruit.</summary>
    public static SceneObject Water()
    {
        SceneObject water = new("Water");
        foreach ((string picture, float away, float speed, float bob, float seconds) in _waves)
            water.Children.Add(Wave(picture, away, speed, bob, seconds));
        foreach (float away in _veils)
            water.Children.Add(Veil(away));
        for (float away = FirstWater; away < LastWater; away += Step)
            water.Children.Add(new SceneObject("Depth")
            {
                LocalPosition = OnWater(away), Components = { new HitBox(), new DepthZone { Offset = new Vector3(0, -2 - SeaFruit.Radius, 0), Size = new Vector3(80, 4, Step) } },
            });
        return water;
    }

    /// <summary>One after another they rise behind the horizon, come nearer and pass over the boat.</summary>
    private static SceneObject Clouds()
    {
        SceneObject clouds = new("Clouds");
        float apart = (FarCloud - NearCloud) / _clouds.Length, depth = FarCloud + apart / 2;
        foreach ((string picture, float x, float y, float size) in _clouds)
        {
            SceneObject cloud = HighWindow.Hung(picture, x, y, size, -29), far = new("Far"), near = new("Near");
            (cloud.LocalPosition, far.LocalPosition, near.LocalPosition) = (new Vector3(x, y, depth -= apart), new Vector3(x, y, FarCloud), new Vector3(x, y, NearCloud));
            cloud.Components.Add(new CloudMover { startPoint = far, targetPoint = near, speed = 0.8f, scaleOnStart = true });
            foreach (SceneObject part in (SceneObject[])[cloud, far, near])
                clouds.Children.Add(part);
        }

        return clouds;
    }

    /// <summary>Whoever is behind it is paler, so that one row stands out from the next.</summary>
    private static SceneObject Veil(float away)
    {
        SceneObject veil = Lively.Picture("sea-haze", 0, 1, 1, 0, 1);
        veil.Get<Sprite>()!.Tint = Color.White.Fade(0.6f);
        return new SceneObject("Veil") { LocalPosition = OnWater(away), LocalScale = new Vector3(HazeStretch * away / Eye, 1, 1), Children = { veil } };
    }

    private static SceneObject Wave(string picture, float away, float speed, float bob, float seconds) => new("Waves")
    {
        LocalPosition = OnWater(away), LocalScale = new Vector3(away / Eye, away / Eye, 1), Children = { SeaScenery.Wave(picture, speed, bob, seconds, order: 0) },
    };
}
