namespace Leaflock.Game;

/// <summary>One step of a duel: a countdown, somebody's turn, counting the points.</summary>
public abstract class MiniGameStateBase : SequenceStateBase
{
    protected MiniGameSettings _miniGameSettings = new();

    public bool IsActiveNow { get; private set; }

    public void InitializeGameSettings(MiniGameSettings mgs) => _miniGameSettings = mgs;

    public override void StartState()
    {
        IsActiveNow = true;
        base.StartState();
    }

    public override void SetCompleteState()
    {
        IsActiveNow = false;
        base.SetCompleteState();
    }

    public virtual void SetForceExecuteImmediate() { }

    /// <param name="reason">For whoever looks for the cause; it decides nothing.</param>
    public virtual bool CanBeStared(out string reason)
    {
        reason = "Always ready";
        return true;
    }
}
