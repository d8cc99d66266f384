using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the interfaces of the garden party share. They are 800 high, and in tall windows higher.</summary>
internal static class PartyScreen
{
    /// <summary>Over the counter, which is raised above the panels.</summary>
    private const int CoinsOrder = 7;

    /// <summary>What is wider than high shows a strip of 800; a tall window still shows all panels from side to side.</summary>
    public static Canvas Canvas(int order) => new() { Order = order, Reference = new Vector2(1060, 800), FitsWhole = true };

    /// <summary>A place counted from the upper left of the usual window.</summary>
    public static Area At(float x, float y, float width, float height) => Area.At(0.5f, 0.5f, x - 640, 400 - y, width, height);

    /// <summary>The lawn as it lies behind the duels, under its bunting.</summary>
    public static SceneObject Garden()
    {
        SceneObject garden = new("Garden") { Components = { Area.Filling(-80), new Image("duel-garden") { Covers = true } } };
        garden.Children.Add(new("Bunting") { Components = { Area.At(0.5f, 1, 0, -144, 1420, 180), new Image("duel-bunting") { CatchesTouches = false } } });
        garden.Children.Add(new("Toys")
        {
            Components = { Area.Filling(), new HighScenery() },
            Children =
            {
                Toy("duel-flowers", -410, -590, 1, 1, "SFX_flower_grow_1"), Toy("duel-flowers", 400, -760, 1, 1, "SFX_flower_grow_1"), Toy("duel-pool", -150, -690, 1, 1, "SFX_toy_duck"),
                Toy("picnic-blanket", 270, -570, 0.34f, 0.2f, "SFX_page"), Toy("golf-bricks", 265, -550, 0.62f, 0.62f, "SFX_toy_blocks"), Toy("beach-ball", 140, -770, 0.85f, 0.85f, "SFX_toy_ball"),
            },
        });
        return garden;
    }

    /// <summary>It lies in the lower part of high windows, and answers there.</summary>
    private static SceneObject Toy(string name, float x, float y, float wide, float tall, string sound)
    {
        Vector2 size = Pictures.Get(name)!.Bounds.Size * 100;
        SceneObject toy = new(name) { Components = { Area.At(0.5f, 0.5f, x, y, size.X * wide, size.Y * tall), new Image(name) } };
        toy.Components.Add(new TouchNudge { _drawing = toy, _sound = new SoundChoice(sound) });
        return toy;
    }

    /// <summary>Coins that fly to the counter are seen though a panel covers the lawn or the house.</summary>
    public static SceneObject CoinsInFront() => new("Coins in front")
    {
        Components = { Area.Filling(), new Canvas { Order = CoinsOrder }, new CoinsOverInterface { CatchesTouches = false } },
    };
}
