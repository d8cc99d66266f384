using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What lies over everything while scenes change: the family on its way, and a bar when it takes longer.</summary>
public static class FadeScreen
{
    private const float BarWidth = 600;

    public static readonly Template<SceneObject> Template = new("FadeScreen", static () => new SceneObject("FadeScreen")
    {
        Components = { Area.Filling(), new ElementGroup { Alpha = 0 }, new Image("ui/loading") { Covers = true }, new ServiceFade() },
        Children =
        {
            new("Fill")
            {
                Components = { Area.Filling(), new Image("ui/loading") { Covers = true, Fill = FillKind.Up, CatchesTouches = false } },
            },
            new("Bar")
            {
                Active = false, // else it would already be there while the first cover closes
                Components =
                {
                    Area.At(0.5f, 0, 0, 74, BarWidth + 14, 61),
                    new Image("ui/bar-loading") { CatchesTouches = false },
                    new ElementGroup(),
                    new FadesIn(),
                },
                Children =
                {
                    new("Filling")
                    {
                        Components =
                        {
                            Area.At(0.5f, 0.5f, 0, 3, BarWidth, 40),
                            new Image("ui/bar-loading-fill") { Fill = FillKind.Right, CatchesTouches = false },
                            new LoadingIndicator(),
                        },
                    },
                },
            },
        },
    });
}
