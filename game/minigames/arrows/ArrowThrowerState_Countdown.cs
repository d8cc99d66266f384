namespace Leaflock.Game.ArrowWheel;

/// <summary>Towards the end of the countdown the wheel drops in, and both players get their first arrow.</summary>
public sealed class ArrowThrowerState_Countdown : MiniGameStateBase
{
    private const float WheelDelay = 2;

    internal ArrowCircle _arrowCircle = null!;
    internal ArrowSpawner _spawner = null!;

    protected override void StateStartedLogic()
    {
        // Game time, as the countdown's own: after a pause the wheel would be there too early.
        this.DelayedCall(WheelDelay, Prepare);
        UIMiniGameService.Instance!.StartCountdown(1, SetCompleteState);
    }

    private void Prepare()
    {
        _arrowCircle.StartRotation();
        _arrowCircle.ShowCircle();
        _spawner.Initialize();
    }
}
