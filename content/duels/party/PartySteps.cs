using Leaflock.Game;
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
        SceneObject choice = OpponentChoice.Build(), menu = GamesMenu.AtParty(), result = WinPanel.Build(pauseButton);
        MiniGameOverService over = loader._gameOverService = result.Get<MiniGameOverService>()!;
        (over._uIMiniGameService, over._restartGame, over._gameSettings) = (loader._uiGameService, loader.RestartGame, loader._gameSettings);

        UIButtonSimple back = new();
        SceneObject backButton = Ui.Button("Back", "button-back", Area.At(0, 1, 66, -64, 92, 98), back);
        backButton.Active = false;
        LoaderState_HideOldGame hide = new() { _miniGameOverService = over, _miniGameLoader = loader };
        SelectGameState select = new() { _miniGameLoader = loader, _uIPanelMiniGames = menu.GetBelow<UIPanelMiniGames>()!, _miniGameOverService = over };
        MiniGamePreparationState preparation = new()
        {
            _adjustDifficultyService = choice.Get<AdjustDifficultyService>()!, _miniGameLoader = loader, _buttonGoBack = back, _stateToJump = hide,
        };
        MiniGameWaitToGoBackState play = new() { _buttonGoBack = back, _stateToJump = hide };

        // Whoever comes from the house has chosen a game there.
        GameLoaderStateMachine steps = new() { _allStates = [hide, select, preparation, play], _firstCustomState = preparation };
        foreach (SceneObject part in new[] { choice, menu, result, new("Way back") { Components = { PartyScreen.Canvas(BackOrder) }, Children = { backButton } } })
            scene.Children.Add(part);
        scene.Children.Add(new SceneObject("Steps") { Components = { loader, steps, hide, select, preparation, play } });
    }
}
