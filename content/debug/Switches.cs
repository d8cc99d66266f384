/*
 * Lays seven buttons in two rows at the lower left and adds a pause panel that one of them opens.
 * Build starts with the panel, since that button must hold it, and Tool turns column and row into
 * a spot.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Along the lower edge: coins and boosters, the tools of the rooms, a new beginning, and the game's own pause panel.</summary>
internal static class Switches
{
    /// <summary>
    /// Left and Below are where the first button's lower left corner lies. Column 3 in row 1 begins
    /// at 130 + 3 * 108 = 454 across and 10 + 56 = 66 up.
    /// </summary>
    private const float Left = 130, Wide = 102, Tall = 50, Gap = 6, Below = 10;

    public static SceneObject Build()
    {
        SceneObject panel = PausePanel(out UIPanelPause pause);
        return new SceneObject("Switches")
        {
            Components = { Area.Filling() },
            Children =
            {
                Tool("Coins +1000", 0, 1, new UIButtonDebugAddCoins()),
                Tool("Coins -10", 1, 1, new UIButtonDebugRemoveCoins()),
                Tool("Boosters +10", 2, 1, new UIButtonDebugAddBooster()),
                Tool("Boosters -10", 3, 1, new UIButtonDebugRemoveBooster()),
                Tool("Room tools", 0, 0, new DebugButtonAllDebug()),
                Tool("Clear all and reload", 1, 0, new DebugCanvasClearAndReload()),
                Tool("Pause panel", 2, 0, new UIButtonPause { _panel = pause }),
                panel,
            },
        };
    }

    /// <summary>In two rows, to fit into tall windows.</summary>
    private static SceneObject Tool(string label, int column, int row, UIButtonBase work) =>
        DebugTools.Button(label, Area.At(0, 0, Left + column * (Wide + Gap), Below + row * (Tall + Gap), Wide, Tall, Vector2.Zero), work);

    private static SceneObject PausePanel(out UIPanelPause panel)
    {
        // Made before the object around it, because the close button needs it too. The panel hangs
        // by its lower edge and is 180 high: at -240 its top lies 60 below the screen, and at 330
        // it is clear of the buttons, which end at 116.
        panel = new UIPanelPause { _shownPos = new Vector2(0, 330), _hiddenPos = new Vector2(0, -240), _easeShow = Ease.BackOut, _tweenShowDuration = 0.4f };
        return Ui.Panel("Testers' pause", "lagoon", Area.At(0.5f, 0, 0, 0, 420, 180, new Vector2(0.5f, 0)), panel,
            DebugTools.Button("Main menu", Area.At(0.5f, 0.5f, 0, 0, 160, 64), new UIButtonGoToScene { _scene = Scenes.MainMenu }),
            Ui.Button("Close", "button-close", Area.At(1, 1, -8, -8, 73, 77), new UIButtonHidePanel { _panel = panel }));
    }
}
