namespace Leaflock.Game.MiniGolf;

/// <summary>Where the game begins.</summary>
public sealed class MiniGolfState_Init : MiniGameStateBase
{
    protected override void StateStartedLogic() => SetCompleteState();
}
