using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Waves and light that drift over a pool, within its edge and below whatever swims there.</summary>
internal static class PoolWater
{
    /// <summary>How far the water lies below the edge, in cells into the room: that much of the back wall is dry.</summary>
    private const float Dry = 0.24f;

    private const int PointsOfCorner = 7;

    /// <param name="wide">Of the opening, in cells; so are all others.</param>
    public static void Fill(ThingMaker thing, float wide, float deep, float height, float round)
    {
        // The whole drawing stays below it, for the ghost that is carried about.
        thing.Drawing("still", -1);
        Vector2[] shore = Shore(wide, deep, height, round);
        Drift(thing, shore, "glints", -0.012f);
        Drift(thing, shore, "waves", 0.02f);
    }

    private static void Drift(ThingMaker thing, Vector2[] shore, string art, float speed)
    {
        Picture picture = Pictures.Get($"water/{art}")!;
        thing.Picture.Children.Add(new SceneObject(art)
        {
            Components =
            {
                // Only an outline: a finger means the pool.
                new PolygonCollider { Outline = shore, Enabled = false },
                new Surface { Texture = picture, Order = -1 },
                new ColliderToMeshGeneratorUV { _uvMaxSizeX = picture.Bounds.Width, _uvMaxSizeY = picture.Bounds.Height },
                new AnimatedUVs { scrollSpeed = speed },
            },
        });
    }

    /// <summary>Clockwise, from the corner at the back.</summary>
    private static Vector2[] Shore(float wide, float deep, float height, float round)
    {
        Vector2 min = new Vector2(Dry) - new Vector2(wide, deep) / 2, max = new Vector2(wide, deep) / 2;
        Vector2[] corners = [min, new(max.X, min.Y), max, new(min.X, max.Y)];
        List<Vector2> shore = [];
        for (int i = 0; i < 4; i++)
        {
            Vector2 middle = corners[i] + round * new Vector2(i is 0 or 3 ? 1 : -1, i < 2 ? 1 : -1);
            for (int point = 0; point < PointsOfCorner; point++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.PI / 2 * (i + 2 + point / (PointsOfCorner - 1f)));
                shore.Add(HousePlan.ToWorld(middle.X + round * cos, middle.Y + round * sin, height));
            }
        }

        return [.. shore];
    }
}
