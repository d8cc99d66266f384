/*
 * Keeps the ball blocked from the start of the state until EndStateLogic, and completes after the
 * full countdown or, on later courses, after a pause of 0.1 s. ResetCountdown brings the full one
 * back.
 */
namespace Leaflock.Game.MiniGolf;

/// <summary>Three, two, one, go: only before the first course of a game.</summary>
public sealed class MiniGolfState_Countdown : MiniGameStateBase
{
    private const float Pause = 0.1f;

    internal MiniGolfBall _ball = null!;
    private bool _needShow = true;

    public void ResetCountdown() => _needShow = true;

    public override void EndStateLogic() => _ball.RemoveBlocker(Owner);

    protected override void StateStartedLogic()
    {
        _ball.AddBlocker(Owner, " Countdown ");
        if (_needShow)
            UIMiniGameService.Instance!.StartCountdown(1, SetCompleteState);
        else
            this.Wait(Pause, SetCompleteState);
        _needShow = false;
    }
}
