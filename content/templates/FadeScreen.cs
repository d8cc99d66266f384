/*
 * Builds the screen that hides a change of scenes, in one template. The root's group starts with
 * alpha 0, so nothing shows until it is faded in. Over the root's plain colour lie a fill of the
 * same colour that grows upwards, and the loading picture. The bar is that picture's child, so
 * hiding the picture's object hides the bar too.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What lies over everything while scenes change: a sky-blue cover, then the house in a picture with a bar below.</summary>
public static class FadeScreen
{
    /// <summary>
    /// Width of the filling; the frame is 14 wider, which leaves 7 free on either side.
    /// </summary>
    private const float BarWidth = 600;

    public static readonly Template<SceneObject> Template = new("FadeScreen", static () => new SceneObject("FadeScreen")
    {
        Components = { Area.Filling(), new ElementGroup { Alpha = 0 }, new Image { Tint = Color.Hex("#f9e3b9") } },
        Children =
        {
            new("Fill")
            {
                Components = { Area.Filling(), new Image { Tint = Color.Hex("#f9e3b9"), Fill = FillKind.Up, CatchesTouches = false } },
            },
            new("Loading")
            {
                Components = { Area.Filling(), new Image("ui/loading") { Covers = true, CatchesTouches = false } },
                Children =
                {
                    new("Bar")
                    {
                        Components =
                        {
                            Area.At(0.5f, 0, 0, 74, BarWidth + 14, 61),
                            new Image("ui/bar-loading") { CatchesTouches = false },
                        },
                        Children =
                        {
                            new("Filling")
                            {
                                // LoadingIndicator gets no reference here; it sits on the object
                                // whose picture fills to the right.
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
            },
        },
    });
}
