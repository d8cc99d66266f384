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
        return garden;
    }

    /// <summary>Coins that fly to the counter are seen though a panel covers the lawn or the house.</summary>
    public static SceneObject CoinsInFront() => new("Coins in front")
    {
        Components = { Area.Filling(), new Canvas { Order = CoinsOrder }, new CoinsOverInterface { CatchesTouches = false } },
    };
}
