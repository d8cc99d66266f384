namespace Leaflock.Game;

/// <summary>One step on a scene's way from the first tutorial to free play.</summary>
public abstract class LevelStateBase : Component
{
    public static event Action<LevelStateBase>? OnSStateStarted;
    public static event Action<LevelStateBase>? OnSStateCompleted;

    public event Action<LevelStateBase>? OnStateStarted;
    public event Action<LevelStateBase>? OnStateCompleted;

    private bool _isActiveNow;

    public bool IsActiveNow => _isActiveNow;

    /// <summary>Whoever starts it decides whether it may; it doesn't ask itself.</summary>
    public void StartState()
    {
        _isActiveNow = true;
        OnStateStarted?.Invoke(this);
        OnSStateStarted?.Invoke(this);
        StateStartedLogic();
    }

    public void SetCompleteState()
    {
        _isActiveNow = false;
        EndStateLogic();
        OnSStateCompleted?.Invoke(this);
        OnStateCompleted?.Invoke(this);
    }

    /// <summary>Finishes at once, for a player who paid for that.</summary>
    public virtual void SetForceExecuteImmediate() { }

    /// <param name="reason">For whoever looks for the cause; it decides nothing.</param>
    public abstract bool CanBeStared(out string reason);

    public void EditorMarkAsCantBeStarted() { }

    protected abstract void StateStartedLogic();

    /// <summary>Has to bear being called twice.</summary>
    public abstract void EndStateLogic();
}
