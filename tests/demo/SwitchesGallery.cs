/*
 * Builds one scene in which the debug panels and buttons can be tried. The two panels are made
 * first, because the buttons of the lower row act on the very instances that are then hung into
 * the canvas: one calls Show, the other turns the exit panel on or off by its IsShown. The main
 * menu button lies inside the exit panel and so comes and goes with it.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Testers' panels that have no place in the house: one that goes by itself, one that leads out, and what does nothing.</summary>
internal static class SwitchesGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/SwitchesGallery", static () =>
    {
        DebugSoonPanel soon = Move<DebugSoonPanel>(90);
        DebugPanelExitMainLocation exit = Move<DebugPanelExitMainLocation>(330);
        SceneObject home = DebugTools.Button("Main menu", Area.At(0.5f, 0.5f, 0, 0, 160, 64), new UIButtonGoToScene { _scene = Scenes.MainMenu });
        return new SceneObject("SwitchesGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera() } },
                new("Canvas")
                {
                    Components = { new Canvas(), new CanvasDebugPashalEnabler() },
                    Children =
                    {
                        LowerRow.Button(0, "yes", soon.Show), LowerRow.Button(1, "house", () => exit.ShowHide(!exit.IsShown, null, null)),
                        DebugTools.Button("Nothing", Area.At(0.5f, 0.5f, 0, 200, 160, 64), new DebugCanvasButtonEnabler()),
                        new("Offer") { Components = { Area.At(0.5f, 0.5f, 0, 0, 400, 300), new Image("ui/panel-honey"), new UIDebugOffer() } },
                        Panel("Soon", soon, Ui.Text("Text", "Soon", Area.Filling(), 40)), Panel("Exit", exit, home),
                    },
                },
            },
        };
    });

    /// <summary>
    /// Heights count from the lower edge, where Panel puts both anchor and pivot. Shown at 90 and
    /// 330, panels 180 tall cover 90 to 270 and 330 to 510 without touching; hidden at -300, their
    /// top is at -120, below the edge.
    /// </summary>
    private static T Move<T>(float height) where T : UIPanelBase, new() =>
        new() { _shownPos = new Vector2(0, height), _hiddenPos = new Vector2(0, -300), _easeShow = Ease.BackOut, _tweenShowDuration = 0.4f };

    private static SceneObject Panel(string name, UIPanelBase panel, SceneObject content) =>
        Ui.Panel(name, "lagoon", Area.At(0.5f, 0, 0, 0, 360, 180, new Vector2(0.5f, 0)), panel, content);
}
