namespace Leaflock.Game;

/// <summary>Starts the next state of a scene when one is completed.</summary>
public class LevelStateControllerBase : BaseGameController
{
    internal List<LevelStateBase> _allStates = [];
    internal LevelStateBase? _currentState;

    /// <summary>Gives it other states to go on with, after the present one. Starts nothing.</summary>
    public void RebuildSequence(List<LevelStateBase> sequence)
    {
        // States of the old list keep telling: one of them is often just about to complete.
        Listen(sequence);
        _allStates = _currentState.IsAlive() ? [_currentState, .. sequence] : [.. sequence];
    }

    public void DebugSetStateCompleted() => _currentState.Alive()?.SetCompleteState();

    protected override void OnEnabled() => Listen(_allStates);

    protected override void OnDisabled()
    {
        foreach (LevelStateBase state in _allStates)
            state.OnStateCompleted -= LevelStateBase_OnStateCompleted;
    }

    private void Listen(List<LevelStateBase> states)
    {
        foreach (LevelStateBase state in states)
        {
            // Once, however often it is listed: it would start its successor twice.
            state.OnStateCompleted -= LevelStateBase_OnStateCompleted;
            state.OnStateCompleted += LevelStateBase_OnStateCompleted;
        }
    }

    private void LevelStateBase_OnStateCompleted(LevelStateBase finishedState)
    {
        finishedState.EndStateLogic();

        // One that isn't in the list counts as before its first.
        int next = _allStates.IndexOf(finishedState) + 1;
        if (next < _allStates.Count)
            StartFirstPossible(_allStates.IndexOf(_allStates[next]));
    }

    private void StartFirstPossible(int from)
    {
        for (int i = from; i < _allStates.Count; i++)
        {
            LevelStateBase state = _allStates[i];
            if (!state.CanBeStared(out _))
                continue;

            // First, as one with nothing to do completes at once and starts the next.
            _currentState = state;
            state.StartState();
            return;
        }
    }
}
