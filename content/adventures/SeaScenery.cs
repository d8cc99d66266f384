using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A sky of bed sheet over a sea of cloth, for the games that stay in one place.</summary>
internal static class SeaScenery
{
    /// <summary>What swims lies in front of the wave behind it and before the next.</summary>
    public const int Wave1 = 0, Wave2 = 20, Wave3 = 40, Near = 80;

    private const float Tile = 16, EdgeOfSky = 11, Narrow = 4.45f, More = Narrow - AdventureScreen.Half;

    /// <summary>Waves, from the horizon to the player: each slides its own way.</summary>
    private static readonly (string Picture, float Speed, float Bob, float Seconds, int Order)[] _waves =
    [
        ("river-wave-1", 0.25f, 0.04f, 2.4f, Wave1), ("river-wave-2", -0.35f, 0.06f, 2.8f, Wave2),
        ("river-wave-3", 0.5f, 0.08f, 3.2f, Wave3), ("sea-wave-near", -0.6f, 0.1f, 3, Near),
    ];

    /// <summary>Waves below the picture, in high windows only.</summary>
    private static readonly (float Y, float Size, float Speed, int Order)[] _foreground =
        [(-4.75f, 1.1f, 0.45f, Near + 2), (-6.8f, 1.25f, -0.55f, Near + 4), (-8.7f, 1.45f, 0.6f, Near + 6), (-10.9f, 1.7f, -0.7f, Near + 8)];

    /// <summary>In a narrow window it shows more of the sea in front, so that nobody at the sides is cut off.</summary>
    /// <param name="middle">Where the picture lies in the world.</param>
    /// <param name="sky">Where there is no more to see in front, the narrow window shows more of this above.</param>
    public static SceneObject View(Vector2 middle = default, Color? sky = null)
    {
        return AdventureScreen.View(sky ?? Color.Hex("#8fd3ee"), Narrow, middle + new Vector2(0, sky is null ? -More : More), middle);
    }

    /// <param name="islands">Their place; y is the horizon.</param>
    /// <param name="waves">Heights of the waves from the far one to the near one.</param>
    public static SceneObject Build(Vector2 sun, Vector2 islands, (int Picture, float X, float Y, float Size)[] clouds, params float[] waves)
    {
        SceneObject scenery = new("Scenery")
        {
            Children =
            {
                HighWindow.Sheet("sheet-sky", 0, 1, -30, Narrow),
                HighWindow.Hung("paper-sun", sun.X, sun.Y, 0.8f, -29, 5, new Track("") { Turn = Lively.Sway(3, 5) }),
                Lively.Picture("far-islands", islands.X, islands.Y, 1, -27, 1),
                HighWindow.Grown("open-sea", islands.Y - 0.02f, 1, -26, Narrow + More),
                HighWindow.Grown("adventure-light", 0, 1, -25, Narrow + More, up: true),
                HighWindow.Heights(-28),
            },
        };
        foreach ((int picture, float x, float y, float size) in clouds)
            scenery.Children.Add(Cloud(picture, x, y, size));
        for (int i = 0; i < waves.Length; i++)
        {
            (string picture, float speed, float bob, float seconds, int order) = _waves[i];
            SceneObject wave = Wave(picture, speed, bob, seconds, order);
            wave.LocalPlace = new Vector2(0, waves[i]);
            scenery.Children.Add(wave);
        }

        foreach ((float y, float size, float speed, int order) in _foreground)
        {
            SceneObject wave = Wave("sea-wave-near", speed, 0.1f, 3.4f, order);
            wave.LocalPlace = new Vector2(0, y);
            wave.LocalScale = new Vector3(size);
            scenery.Children.Add(wave);
        }

        scenery.Children.Add(Boat(2.5f, -7.5f, 1.15f, Near + 5));
        scenery.Children.Add(Boat(-2.9f, -9.3f, 1.4f, Near + 7));
        return scenery;
    }

    /// <summary>Wide enough for every window; it slides along and goes up and down.</summary>
    public static SceneObject Wave(string picture, float speed, float bob, float seconds, int order)
    {
        SceneObject wave = new(picture) { Components = { new ParalaxPlan { speed = 50 * speed / Tile }, new Bobbing { _by = bob, _time = seconds / 2 } } };
        for (int i = -2; i <= 2; i++)
        {
            // A hair wider than its place, or the sea has seams.
            SceneObject piece = Lively.Picture(picture, i * Tile, 0, 1, order, 1);
            piece.LocalScale = new Vector3(1.0005f, 1, 1);
            wave.Children.Add(piece);
        }

        return wave;
    }

    private static SceneObject Boat(float x, float y, float size, int order) => new("Place", x, y)
    {
        Children = { Lively.Picture("paper-boat", 0, 0, size, order, 3.4f, new Track("") { Turn = Lively.Sway(4, 3.4f), Y = Lively.Sway(0.07f, 3.4f), X = Lively.Sway(0.2f, 3.4f) }) },
    };

    private static SceneObject Cloud(int picture, float x, float y, float size)
    {
        SceneObject cloud = HighWindow.Hung($"cotton-cloud-{picture}", x, y, size, -28), right = new("Right", EdgeOfSky), left = new("Left", -EdgeOfSky);
        cloud.Components.Add(new MoveableObject { rightPoint = right, leftPoint = left, speed = 0.12f });
        return new SceneObject("Cloud") { Children = { cloud, right, left } };
    }
}
