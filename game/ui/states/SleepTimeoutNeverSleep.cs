namespace Leaflock.Game;

/// <summary>Keeps the screen bright while the family plays by itself.</summary>
public sealed class SleepTimeoutNeverSleep : Component
{
    protected override void OnFirstFrame() => Device.State.SleepAfter = null;
}
