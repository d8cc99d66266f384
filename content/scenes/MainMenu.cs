/*
 * Builds the start scene from two canvases. The backdrop has order -10 and lets touches through,
 * so its three pictures stay beneath the menu and don't take a tap meant for a button. The menu
 * holds the title, the play and settings buttons and the settings panel, with the buttons calling
 * straight into MainMenuSkip and SettingsPanel.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The house on a sunny morning, the family before it, and one big button.</summary>
public static class MainMenu
{
    public static readonly Template<SceneObject> Scene = new("Scenes/MainMenu", static () =>
    {
        // Component of the root and target of the play button at once, so it needs a name before
        // the tree is made. The settings object is shared in the same way by its button and
        // SettingsMenu.
        MainMenuSkip skip = new();
        SettingsPanel settings = new();
        return new SceneObject("MainMenu")
        {
            Components = { skip, new Game.Linker.QuitMenu() },
            Children =
            {
                new("Camera") { Components = { new Camera() } },
                new("Picture")
                {
                    Components = { new Canvas { Order = -10, CatchesTouches = false } },
                    Children = { Layer("Sky", "menu-far"), Layer("House", "menu-middle"), Layer("Meadow", "menu-near") },
                },
                new("Menu")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        Ui.Picture("Title", "title", Area.At(0.5f, 1, 0, -122, 576, 266)),
                        Ui.Button("Play", "button-play", Area.At(0.5f, 0, 0, 128, 190, 196), skip.LaunchNextScene),
                        Ui.Button("Settings button", "button-settings", Area.At(1, 1, -74, -74, 104, 110), settings.TogglePannel),
                        SettingsMenu.Build(settings),
                    },
                },
            },
        };
    });

    private static SceneObject Layer(string name, string picture) =>
        new(name) { Components = { Area.Filling(), new Image("ui/" + picture) { Covers = true } } };
}
