namespace Leaflock.Game;

/// <summary>Leads through what repeats within a duel. It can be started again each time it has ended.</summary>
public sealed class MiniGameLoopStateMachine : SequenceMachine<MiniGameLoopStateBase>
{
    public event Action? OnLoopEnd;

    protected override void OnConfigure()
    {
        if (_allStates.Count == 0)
            _allStates = [.. Owner.GetAllBelow<MiniGameLoopStateBase>(alsoInactive: true)];
    }

    protected override void End()
    {
        OnLoopEnd?.Invoke();
        _gameIsStarted = false;
    }
}
