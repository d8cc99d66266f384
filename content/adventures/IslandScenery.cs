/*
 * Builds everything behind and in front of the lanes, drawn in small units and enlarged as a whole
 * by the world's scale. Layers, waves and clouds each carry their own moving component. The layers
 * and waves are also handed out as arrays, so that the caller can control them together with the
 * raft.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.TaviOsko.Pirates.IslandWay;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A river of cloth between trees of cardboard. What is near slides past faster.</summary>
internal static class IslandScenery
{
    /// <summary>Lanes lie in front of the wave with their number.</summary>
    public const int Wave1 = 0, Wave2 = 20, Wave3 = 40;

    /// <summary>
    /// Layers and waves move at a share of Flow, from 0.25 * 6.5 = 1.625 for the far jungle to 2 *
    /// 6.5 = 13 for the nearest meadow. Changing Flow alone therefore keeps the feeling of depth.
    /// Clouds have speeds of their own.
    /// </summary>
    private const float Tile = 16, Flow = 6.5f;

    /// <param name="layers">Those that stand still with the raft.</param>
    public static SceneObject Build(out BackgroundMover[] layers, out ParalaxPlan[] waves)
    {
        // Draw orders interleave with the lanes: things in the top lane have order 10, between the
        // first wave at 0 and the second at 20, so the next wave covers their feet. Anything from
        // 80 upwards lies in front of all three lanes.
        SceneObject scenery = new("Scenery")
        {
            LocalScale = new Vector3(IslandPlaces.Scale),
            Children =
            {
                HighWindow.Sheet("sheet-sky", 0, 1, -30),
                HighWindow.Hung("paper-sun", 3.3f, 2.75f, 0.9f, -29, 5, new Track("") { Turn = Lively.Sway(3, 5) }),
                Cloud(1, -2.6f, 2.9f, 0.8f, 0.15f), Cloud(2, 0.7f, 2.5f, 0.7f, 0.1f), Cloud(2, 5.6f, 2.7f, 0.8f, 0.1f),
                Layer("jungle-far", 1.05f, 1, 0.25f * Flow, -27), Layer("jungle-middle", 0.72f, 0.9f, 0.6f * Flow, -26),
                Layer("river", 0.5f, 1, Flow, -25), Layer("river-bank", 0.52f, 1, 0.9f * Flow, -24),
                HighWindow.Grown("adventure-light", 0, 1, -23, up: true), HighWindow.Heights(-28),
                Wave("river-wave-1", 0.1f, 0.95f * Flow, 0.04f, 2.4f, Wave1), Wave("river-wave-2", -0.95f, Flow, 0.06f, 2.8f, Wave2),
                Wave("river-wave-3", -2.15f, 1.05f * Flow, 0.08f, 3.2f, Wave3),
                Layer("river-near", -3.35f, 1, 1.4f * Flow, 80), Layer("river-meadow", -5.4f, 1, 1.6f * Flow, 82), Layer("river-meadow", -7.5f, 1.35f, 2 * Flow, 84),
                Below(-6.95f, "#3a8a62", 80), Below(-6.05f, "#2b8fbd", -25),
            },
        };
        // Gathered from the finished tree, so a layer added above is included by itself. Clouds
        // move by another component and appear in neither array.
        layers = [.. scenery.GetAllBelow<BackgroundMover>()];
        waves = [.. scenery.GetAllBelow<ParalaxPlan>()];
        return scenery;
    }

    /// <summary>The picture three times, side by side.</summary>
    private static SceneObject Layer(string picture, float y, float size, float speed, int order)
    {
        float width = Tile * size;
        SceneObject[] pieces = [.. Enumerable.Range(-1, 3).Select(i => Lively.Picture(picture, i * width, y, size, order, 1))];
        // The two marks lie three widths apart, as long as the row of three pieces. At size 1.35 a
        // piece is 21.6 wide, the pieces stand at -21.6, 0 and 21.6, and the marks at 32.4 and
        // -32.4.
        SceneObject start = new("Start", 1.5f * width), end = new("End", -1.5f * width);
        SceneObject layer = new(picture) { Components = { new BackgroundMover { moveSpeed = speed, movers = pieces, startPoint = start, targetPoint = end } }, Children = { start, end } };
        foreach (SceneObject piece in pieces)
            layer.Children.Add(piece);
        return layer;
    }

    /// <summary>
    /// The speed is divided by the width of one picture in the world, 16 * 2.5 = 40, so the middle
    /// wave gets 50 * 6.5 / 40 = 8.125. Four pictures stand side by side, from -16 to 32.
    /// </summary>
    private static SceneObject Wave(string picture, float y, float speed, float bob, float seconds, int order)
    {
        SceneObject wave = new(picture, 0, y)
        {
            Components = { new ParalaxPlan { speed = 50 * speed / (Tile * IslandPlaces.Scale) }, new Bobbing { _by = bob, _time = seconds / 2 } },
        };
        for (int i = -1; i < 3; i++)
            wave.Children.Add(Lively.Picture(picture, i * Tile, 0, 1, order, 1));
        return wave;
    }

    /// <summary>
    /// The end marks are siblings of the cloud and not its children, otherwise they would drift
    /// along with it and never be reached. The speed is multiplied by the scale, so 0.15 becomes
    /// 0.375.
    /// </summary>
    private static SceneObject Cloud(int picture, float x, float y, float size, float speed)
    {
        SceneObject cloud = HighWindow.Hung($"cotton-cloud-{picture}", x, y, size, -28), right = new("Right", 11), left = new("Left", -11);
        cloud.Components.Add(new MoveableObject { rightPoint = right, leftPoint = left, speed = speed * IslandPlaces.Scale });
        return new SceneObject("Cloud") { Children = { cloud, right, left } };
    }

    /// <summary>For a camera that looks down to a guest in the lowest lane.</summary>
    private static SceneObject Below(float y, string colour, int order) => new("Below", 0, y)
    {
        Components = { new Sprite("ui/pixel") { Size = new Vector2(60, 4), Tint = Color.Hex(colour), Order = order } },
    };
}
