namespace Leaflock.Game.Mittens;

/// <summary>Lets the party take a breath before the first turn.</summary>
public sealed class MiniGameRPSState_Init : MiniGameStateBase
{
    private const float Delay = 0.1f;

    protected override void StateStartedLogic() => this.DelayedCall(Delay, SetCompleteState);
}
