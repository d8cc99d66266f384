/*
 * Builds a bar with the name of the quality level, between a button for less and one for more.
 * Build wraps it in the object that PauseCanvasDebug works on, and QualityMenu hands the label,
 * the fill and both click handlers to QualitySettingsMenu, which needs all four.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// What testers find below the pause panel: how finely the world is painted. It is seen as soon as the game goes on.
/// </summary>
internal static class PauseTools
{
    /// <summary>
    /// Buttons and bar share the 330: the buttons take 11 to 65 and 265 to 319, the bar of 180
    /// takes 75 to 255, so 10 lie between them.
    /// </summary>
    private const float Wide = 330, High = 72, Side = 54;

    public static SceneObject Build()
    {
        SceneObject quality = QualityMenu();
        return new SceneObject("CanvasPause_DEBUG")
        {
            Components = { Area.At(0.5f, 0, 0, -52, Wide, High), new PauseCanvasDebug { _gameObjects = [quality] } },
            Children = { quality },
        };
    }

    private static SceneObject QualityMenu()
    {
        SceneObject less = Step("Less quality", "button-minus", 0), more = Step("More quality", "button-plus", 1);
        SceneObject name = Ui.Text("Quality name", "", Area.Filling(), 24);
        // Stretched over the whole bar at first, with its pivot at the left edge. The menu holds
        // this same area as its progress.
        Area fill = new() { Pivot = new Vector2(0, 0.5f), AnchorMin = default, AnchorMax = Vector2.One, Size = default };
        return new SceneObject("Quality")
        {
            Components =
            {
                Area.Filling(), new Image("ui/plate") { Tint = Ui.Ink.Fade(0.75f) },
                new QualitySettingsMenu
                {
                    levelName = name.Get<Label>()!, fillProgress = fill,
                    increaseLevel = more.Get<PointerClickHandler>()!, decreaseLevel = less.Get<PointerClickHandler>()!,
                },
            },
            Children =
            {
                less,
                new("Bar")
                {
                    Components = { Area.At(0.5f, 0.5f, 0, 0, 180, 40), new Image("ui/plate") { Tint = Ui.Milk } },
                    Children =
                    {
                        new("Fill") { Components = { fill, new Image("ui/plate") { Tint = Color.Hex("#7fd6cf") } } },
                        name,
                    },
                },
                more,
            },
        };
    }

    /// <summary>
    /// The side is an anchor, 0 for left and 1 for right, and also decides the sign of the 38 by
    /// which the button is moved inwards.
    /// </summary>
    private static SceneObject Step(string name, string picture, float side)
    {
        SceneObject button = Ui.Button(name, picture, Area.At(side, 0.5f, side == 0 ? 38 : -38, 0, Side, Side), out _);
        // The menu takes this handler and not the button's own component, which is why that one is
        // dropped above.
        button.Components.Add(new PointerClickHandler());
        return button;
    }
}
