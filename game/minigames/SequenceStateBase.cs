namespace Leaflock.Game;

/// <summary>One step of a sequence that a <see cref="SequenceMachine{TState}"/> runs. It decides itself when it is done.</summary>
public abstract class SequenceStateBase : Component
{
    public event Action<SequenceStateBase>? OnStateCompleted;

    public virtual void StartState() => StateStartedLogic();

    public virtual void SetCompleteState()
    {
        EndStateLogic();
        OnStateCompleted?.Invoke(this);
    }

    /// <summary>Runs twice for a step that completes itself, and has to bear it.</summary>
    public virtual void EndStateLogic() { }

    protected abstract void StateStartedLogic();
}
