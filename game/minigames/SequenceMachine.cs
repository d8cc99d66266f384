namespace Leaflock.Game;

/// <summary>Runs steps one after the other. A jump starts any of them without ending the current one.</summary>
public abstract class SequenceMachine<TState> : Component where TState : SequenceStateBase
{
    internal List<TState> _allStates = [];
    protected TState? _currentState;
    protected bool _gameIsStarted;

    /// <summary>Begins with the first step. Nothing while it runs already.</summary>
    public void StartGame() => StartFrom(_allStates.FirstOrDefault());

    public void JumpToState(TState targetState)
    {
        // First: a step may be over at once, and the next one is current then.
        _currentState = targetState;
        targetState.StartState();
    }

    public void DebugSetStateCompleted()
    {
        if (_currentState.IsAlive())
            _currentState.SetCompleteState();
    }

    protected override void OnEnabled()
    {
        foreach (TState state in _allStates)
            state.OnStateCompleted += StartNext;
    }

    protected override void OnDisabled()
    {
        foreach (TState state in _allStates)
            state.OnStateCompleted -= StartNext;
    }

    protected void StartFrom(TState? first)
    {
        if (_gameIsStarted)
            return;

        _gameIsStarted = true;
        _currentState = null;
        if (first is not null)
            JumpToState(first);
    }

    /// <summary>The last step is over.</summary>
    protected abstract void End();

    private void StartNext(SequenceStateBase completed)
    {
        completed.EndStateLogic();
        if (_allStates.NextThan((TState)completed, circle: false) is { } next)
            JumpToState(next);
        else if (_gameIsStarted)
            End();
    }
}
