namespace Leaflock.Game;

/// <summary>Balloons count down to the serve. Nobody moves yet.</summary>
public abstract class RacketCountdownState : RacketStateBase
{
    internal PingPongDragZone _pingPongDragZone1 = null!;
    internal PingPongDragZone _pingPongDragZone2 = null!;

    public override void EndStateLogic()
    {
        _pingPongDragZone1.RemoveBlocker(Owner);
        _pingPongDragZone2.RemoveBlocker(Owner);
    }

    protected abstract void PlaceBall();

    protected override void StateStartedLogic()
    {
        PlaceBall();
        _pingPongDragZone1.AddBlocker(Owner, "PingPongState_Countdown");
        _pingPongDragZone2.AddBlocker(Owner, "PingPongState_Countdown");
        UIMiniGameService.Instance!.StartCountdown(1, HandleCounted);
    }

    private void HandleCounted()
    {
        // The numbers belong to the scene and go on when the game was left.
        if (this.IsAlive() && IsActiveNow)
            SetCompleteState();
    }
}
