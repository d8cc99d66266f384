namespace Leaflock.Game;

/// <summary>Leads round the garden party: choose a game, choose an opponent, play, and again.</summary>
public sealed class GameLoaderStateMachine : SequenceMachine<LoaderStateBase>
{
    /// <summary>Where it begins, if not with the first one.</summary>
    internal LoaderStateBase? _firstCustomState;

    public void StartGame(LoaderStateBase? customStartState) => StartFrom(customStartState ?? _allStates.FirstOrDefault());

    protected override void OnConfigure()
    {
        foreach (LoaderStateBase state in _allStates)
            state._gameLoaderStateMachine = this;
    }

    protected override void OnFirstFrame() => StartGame(_firstCustomState);

    protected override void End() => _gameIsStarted = false;
}
