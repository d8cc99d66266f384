namespace Leaflock.Game.ArrowWheel;

/// <summary>Nothing is left to be done.</summary>
public sealed class ArrowThrowerState_End : MiniGameStateBase
{
    protected override void StateStartedLogic() => SetCompleteState();
}
