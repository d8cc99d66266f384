using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.MapPuzzle;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The ship's table with the evening sea behind it.</summary>
internal static class TreasureTable
{
    /// <summary>Orders, from the sky to what the finger carries.</summary>
    public const int Far = -30, Boys = -15, Table = -10, Map = 0, Panels = 10, Waiting = 20;

    private const float Tile = 16, Drift = 0.5f, PanelWidth = 10;

    /// <summary>Sky and sea, in the last light of the day.</summary>
    public static SceneObject Evening()
    {
        SceneObject wave = new("Wave", 0.4f, 2.8f) { Components = { new ParalaxPlan { speed = 50 * Drift / Tile }, new Bobbing { _by = 0.04f, _time = 1.2f } } };
        for (int i = -1; i <= 2; i++)
            wave.Children.Add(Lively.Picture("river-wave-1", i * Tile, 0, 1, Far + 2, 1));
        return new SceneObject("Evening")
        {
            Children =
            {
                HighWindow.Sheet("sheet-sky-evening", 4.6f, 1, Far, TreasureMap.Half), Lively.Picture("open-sea", 0, 3.1f, 1, Far + 1, 1), wave, Boat(),
                HighWindow.Hung("paper-moon", 3.2f, 7.95f, 1.1f, Far + 5, 6, new Track("") { Turn = Lively.Sway(3, 6) }),
                Cloud(1, -3.3f, 6.2f, 0.9f), Cloud(2, 0.2f, 8.1f, 0.8f), Cloud(2, -4.6f, 8.9f, 0.7f),
                new SceneObject("Dusk", 0, 11) { Components = { new Sprite("ui/pixel") { Size = new Vector2(40, 24), Tint = Color.Hex("#b98bc0").Fade(0.3f), Order = Far + 4 } } },
            },
        };
    }

    /// <summary>In the last light.</summary>
    private static SceneObject Cloud(int picture, float x, float y, float size) => new("Place", x, y)
    {
        Children = { HighWindow.Hung($"cotton-cloud-{picture}", 0, 0, size, Far + 1, 9, new Track("") { X = Lively.Sway(0.2f, 9) }, Color.Hex("#ffd9d6")) },
    };

    /// <summary>Looks over the edge of the table, and is amazed at each piece in a way of his own.</summary>
    public static SceneObject Onlooker(CharacterType who, float x, float y, string amazed)
    {
        SceneObject boy = AdventureBoys.Watching(who, x, y, 1.2f, Boys);
        boy.Components.OfType<Figure>().First().Rig!.View = RigView.Front;
        ReactionCharacter reactions = boy.Components.OfType<ReactionCharacter>().First();
        reactions.happyAnimations = [.. reactions.happyAnimations, amazed];
        return boy;
    }

    public static SceneObject Wood() => new("Table", 0, 0.15f)
    {
        Children = { Lively.Picture("map-table", 0, 0, 1, Table, 1), Lively.Picture("map-table-front", 0, -4.1f, 1, Table + 1, 1) },
    };

    /// <summary>Half of the cover that lies over the map at first.</summary>
    /// <param name="side">-1 is the left one.</param>
    public static SceneObject Panel(int side) => Lively.Picture("map-panel", side * PanelWidth / 2, -0.95f, -side, Panels, 1);

    public static SceneObject Lamp()
    {
        SceneObject glow = new("Glow", 0, 0.8f) { LocalScale = new Vector3(5), Components = { new Sprite("fx/glow-circle") { Order = Panels + 1, Tint = Color.White.Fade(0.8f) } } };
        return new SceneObject("Lamp", -5.5f, 1.98f)
        {
            Children = { Lively.Move(glow, 2, new Track("") { ScaleX = Lively.Breath(1.1f, 2), ScaleY = Lively.Breath(1.1f, 2) }), Lively.Picture("map-lamp", 0, 0, 0.9f, Panels + 2, 1) },
        };
    }

    /// <summary>A paper boat on its way along the edge of the table.</summary>
    private static SceneObject Boat()
    {
        SceneObject start = new("Start", 11), end = new("End", -11);
        return new SceneObject("Way of the boat", 0, 2.62f)
        {
            Children =
            {
                start, end,
                new SceneObject("Boat", 3.2f)
                {
                    Components = { new PralaxLineMover { startPoint = start, endPoint = end, speed = 0.5f } },
                    Children = { Lively.Picture("paper-boat", 0, 0, 0.7f, Far + 3, 2.4f, new Track("") { Turn = Lively.Sway(3, 2.4f), Y = Lively.Sway(0.03f, 2.4f) }) },
                },
            },
        };
    }
}
