/*
 * Builds a camera and a canvas with one button, whose click calls the toggles of two debuggers one
 * after the other. Both get the same row, which starts out empty and lies below the button.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A tap brings two lines of the hidden menu: the switches of the buttons that lie over all scenes.</summary>
internal static class JumperGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/JumperGallery", static () =>
    {
        // Made before the button, because the click holds on to this very object, which also goes
        // into the canvas.
        SceneObject row = new("Row") { Components = { Area.At(0.5f, 0.2f, 0, 0, 500, 70), new Stack { Spacing = 10, Expands = true, Fills = true } } };
        SceneObject menu = Ui.Button("Menu", "button-list", Area.At(0.5f, 0.35f, 0, 0, 96, 102), () =>
        {
            ABTestDebugger.OpenSceneDebuggerToggle(row);
            SceneDebugger.OpenSceneDebuggerToggle(row);
        });
        return new SceneObject("JumperGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Background = Color.Hex("#f9e3b9") } } },
                new("Canvas") { Components = { new Canvas() }, Children = { menu, row } },
            },
        };
    });
}
