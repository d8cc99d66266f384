/*
 * Asks for an opponent and turns the answer into either a loaded game or a jump to _stateToJump.
 * StateStartedLogic subscribes to the panel's two events, and either handler first drops both, so
 * one showing yields one answer. _subscription is shared: it prevents double subscription and
 * tells AbortHiddenGame whether the question is still open.
 */
namespace Leaflock.Game;

/// <summary>Asks who plays against whom, and lets the game begin.</summary>
public class MiniGamePreparationState : LoaderStateBase
{
    private const float UntilPlayed = 0.3f;

    internal AdjustDifficultyService _adjustDifficultyService = null!;
    internal MiniGameLoader _miniGameLoader = null!;
    internal UIButtonSimple? _buttonGoBack;

    /// <summary>For whoever changes his mind.</summary>
    internal LoaderStateBase _stateToJump = null!;

    private bool _subscription;

    private UIChoiceOfOpponentPanel Panel => _adjustDifficultyService.uIChoiceOfOpponentPanel;

    public override void EndStateLogic() => StopListening();

    public void ShowImages() => _adjustDifficultyService.ShowAllImages();

    public void HideImages() => _adjustDifficultyService.HideAllImages();

    protected override void OnDisabled() => StopListening();

    protected override void StateStartedLogic()
    {
        UIMiniGameService.Instance!.HideAll();
        ShowImages();
        StartListening();
        Panel.Show(AbortHiddenGame);
        _miniGameLoader.ExpectGame();
        _buttonGoBack?.Owner.Active = false;
    }

    /// <summary>One that was left lies there until the panel covers it. Quick fingers may have begun another by now.</summary>
    private void AbortHiddenGame()
    {
        // Once a choice is made the flag is false; aborting then would hit the game that LoadGame
        // has just been asked for.
        if (_subscription)
            _miniGameLoader.AbortCurrentGame();
    }

    private void HandleChoice(bool vsAi, float aiDifficulty)
    {
        StopListening();
        _miniGameLoader.LoadGame(vsAi, aiDifficulty);
        HideImages();
        this.DelayedCall(UntilPlayed, SetCompleteState);
    }

    private void HandleAbort()
    {
        StopListening();
        _gameLoaderStateMachine.JumpToState(_stateToJump);
    }

    private void StartListening()
    {
        if (_subscription)
            return;

        _subscription = true;
        Panel.OnChoiceOfOpponent += HandleChoice;
        Panel.OnChoiceOfOpponentAbort += HandleAbort;
    }

    private void StopListening()
    {
        // Removing a handler that isn't attached does nothing, so a handler, EndStateLogic and
        // OnDisabled may call this one after another.
        _subscription = false;
        Panel.OnChoiceOfOpponent -= HandleChoice;
        Panel.OnChoiceOfOpponentAbort -= HandleAbort;
    }
}
