using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Along the lower edge: coins and boosters, the tools of the rooms, a new beginning, and the game's own pause panel.</summary>
internal static class Switches
{
    private const float Tall = 58, Below = 36;

    public static SceneObject Build()
    {
        SceneObject panel = PausePanel(out UIPanelPause pause);
        return new SceneObject("Switches")
        {
            Components = { Area.Filling() },
            Children =
            {
                Tool("Coins +1000", 130, 100, new UIButtonDebugAddCoins()),
                Tool("Coins -10", 240, 100, new UIButtonDebugRemoveCoins()),
                Tool("Boosters +10", 350, 100, new UIButtonDebugAddBooster()),
                Tool("Boosters -10", 460, 100, new UIButtonDebugRemoveBooster()),
                Tool("Room tools", 570, 110, new DebugButtonAllDebug()),
                Tool("Clear all and reload", 690, 110, new DebugCanvasClearAndReload()),
                Tool("Pause panel", 810, 100, new UIButtonPause { _panel = pause }),
                panel,
            },
        };
    }

    private static SceneObject Tool(string label, float left, float wide, UIButtonBase work) =>
        DebugTools.Button(label, Area.At(0, 0, left + wide / 2, Below, wide, Tall), work);

    private static SceneObject PausePanel(out UIPanelPause panel)
    {
        panel = new UIPanelPause { _shownPos = new Vector2(0, 330), _hiddenPos = new Vector2(0, -240), _easeShow = Ease.BackOut, _tweenShowDuration = 0.4f };
        return Ui.Panel("Testers' pause", "lagoon", Area.At(0.5f, 0, 0, 0, 420, 180, new Vector2(0.5f, 0)), panel,
            DebugTools.Button("Main menu", Area.At(0.5f, 0.5f, 0, 0, 160, 64), new UIButtonGoToScene { _scene = Scenes.MainMenu }),
            Ui.Button("Close", "button-close", Area.At(1, 1, -8, -8, 73, 77), new UIButtonHidePanel { _panel = panel }));
    }
}
