/*
 * Builds the tree for pausing: a button in the upper right corner and, beside it in the tree, an
 * object that carries the panel's component, with the curtain and the framed panel as its
 * children. The framed panel holds the way home and the way back into the scene. PauseCanvas on
 * the root gets the panel's component and the areas of these two buttons, so all of them are made
 * before the tree is put together.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A button that holds a scene still, and the panel that lets it go on or leads out of it.</summary>
public static class PauseMenu
{
    /// <summary>The house on it leads where Escape does: the scene needs a <see cref="SwitchBackToScene"/>.</summary>
    public static SceneObject Build()
    {
        // Escape leads out of the scene already.
        PausePanel panel = new Game.Linker.PausePanel
        {
            pannel = Ui.Framed(Area.At(0.5f, 0.5f, 0, 0, 520, 330)),
            blocker = Ui.Curtain(),
            show_on_esc = false,
        };
        SceneObject open = Ui.Button("Pause", "button-pause", Area.At(1, 1, -66, -66, 96, 102), out _);
        open.Components.Add(new PauseButton { pause = true });
        // The scene is looked up at the tap, not while building, so its SwitchBackToScene may be
        // added after this menu but must be there by the time of the tap.
        SceneObject home = Ui.Button("Home", "button-home", Area.At(0.5f, 0.5f, -100, -24, 120, 127), static () => Stage.Current.Scene.Get<SwitchBackToScene>()!.Action());
        SceneObject goOn = Ui.Button("Go on", "button-play", Area.At(0.5f, 0.5f, 80, -24, 150, 155), new PausePanelCloseButton());
        // The places for iOS are read from these areas, so they follow the Area.At values above
        // and need no change of their own when a button is moved.
        Area settings = home.Get<Area>()!, close = goOn.Get<Area>()!;
        return new SceneObject("Pause menu")
        {
            Components =
            {
                new Canvas { Order = 10 },
                new PauseCanvas
                {
                    _pausePanel = panel, _settingsImage = settings, _closeButton = close,
                    _settingImagePositionForIos = settings.Spot, _closeButtonPositionForIos = close.Spot,
                },
            },
            Children =
            {
                open,
                new("Pause panel")
                {
                    Components = { Area.Filling(), panel },
                    Children =
                    {
                        panel.blocker,
                        new("Panel")
                        {
                            Components = { panel.pannel, new Image("ui/panel-lagoon") },
                            Children =
                            {
                                Ui.Localized("Title", "pause", Area.At(0.5f, 1, 0, -66, 400, 60), 42),
                                home,
                                goOn,
                                DebugTools.Place(PauseTools.Build),
                            },
                        },
                    },
                },
            },
        };
    }
}
