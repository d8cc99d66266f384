using Leaflock.Game;
using Leaflock.Game.AB_Console.MiniGolf;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The way round the garden party: what is asked and shown before, during and after a game.</summary>
internal static class PartySteps
{
    /// <summary>Over the winner's panel: whoever has seen enough of it can choose another game.</summary>
    private const int BackOrder = 5;

    /// <param name="pauseButton">Steps aside while the winner's panel comes.</param>
    public static void Join(SceneObject scene, MiniGameLoader loader, SceneObject pauseButton)
    {
        SceneObject menu = GamesMenu.AtParty(), result = WinPanel.Build(new MiniGameOverService(), pauseButton);
        SceneObject choice = OpponentChoice.Build(new AdjustDifficultyService { uIChoiceOfOpponentPanel = new UIChoiceOfOpponentPanel() });
        SelectGameState select = new() { _miniGameLoader = loader, _uIPanelMiniGames = menu.GetBelow<UIPanelMiniGames>()!, _miniGameOverService = result.Get<MiniGameOverService>()! };
        scene.Children.Add(menu);
        Lead(scene, loader, choice, result, new MiniGamePreparationState(), select);
    }

    /// <summary>The same without a menu: the way back leads to the choice of an opponent, and from there home.</summary>
    public static void JoinConsole(SceneObject scene, MiniGameLoader loader, SceneObject pauseButton)
    {
        SceneObject choice = OpponentChoice.Build(new GameModeController { uIChoiceOfOpponentPanel = new ChoiceOfOpponent() }, new UIButtonGoToLastGameScene { isHideBunner = true });
        Lead(scene, loader, choice, WinPanel.Build(new GameOverService(), pauseButton), new StartGameState());
    }

    /// <param name="before">Steps before the choice of an opponent. Who has chosen a game already begins behind them.</param>
    private static void Lead(
        SceneObject scene, MiniGameLoader loader, SceneObject choice, SceneObject result, MiniGamePreparationState preparation, params LoaderStateBase[] before)
    {
        MiniGameOverService over = loader._gameOverService = result.Get<MiniGameOverService>()!;
        (over._uIMiniGameService, over._restartGame, over._gameSettings) = (loader._uiGameService, loader.RestartGame, loader._gameSettings);

        UIButtonSimple back = new();
        SceneObject backButton = Ui.Button("Back", "button-back", Area.At(0, 1, 66, -64, 92, 98), back);
        backButton.Active = false;
        LoaderState_HideOldGame hide = new() { _miniGameOverService = over, _miniGameLoader = loader };
        (preparation._adjustDifficultyService, preparation._miniGameLoader) = (choice.Get<AdjustDifficultyService>()!, loader);
        (preparation._buttonGoBack, preparation._stateToJump) = (back, hide);
        MiniGameWaitToGoBackState play = new() { _buttonGoBack = back, _stateToJump = hide };

        GameLoaderStateMachine machine = new() { _allStates = [hide, .. before, preparation, play], _firstCustomState = preparation };
        foreach (SceneObject part in new[] { choice, result, new("Way back") { Components = { new Canvas { Order = BackOrder } }, Children = { backButton } } })
            scene.Children.Add(part);
        SceneObject steps = new("Steps") { Components = { loader, machine } };
        foreach (LoaderStateBase state in machine._allStates)
            steps.Add(state);
        scene.Children.Add(steps);
    }
}
