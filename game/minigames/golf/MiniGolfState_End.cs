/*
 * Has nothing to wait for and completes as soon as it starts.
 */
namespace Leaflock.Game.MiniGolf;

/// <summary>Somebody has won.</summary>
public sealed class MiniGolfState_End : MiniGameStateBase
{
    protected override void StateStartedLogic() => SetCompleteState();
}
