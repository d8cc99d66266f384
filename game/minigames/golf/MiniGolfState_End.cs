namespace Leaflock.Game.MiniGolf;

/// <summary>Somebody has won.</summary>
public sealed class MiniGolfState_End : MiniGameStateBase
{
    public override void EndStateLogic() { }

    protected override void StateStartedLogic() => SetCompleteState();
}
