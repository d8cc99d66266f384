namespace Leaflock.Game.MoneyGrabber;

/// <summary>The last money leaves the lawn.</summary>
public sealed class MoneyGrabberState_End : MiniGameStateBase
{
    private const float Pause = 0.25f;

    protected override void StateStartedLogic() => this.DelayedCall(Pause, SetCompleteState);
}
