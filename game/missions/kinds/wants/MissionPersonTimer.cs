using System.Collections;

namespace Leaflock.Game;

/// <summary>How long a person wants something: it is counted from the moment in which its cloud shows.</summary>
public sealed class MissionPersonTimer : Component
{
    internal LocationPerson locationPerson = null!;

    /// <summary>Seconds.</summary>
    internal float timeResetWish = 60;
    internal float timer;
    private Routine? timerRoutine;

    public event Action? OnCompleteTimer;

    private CloudWish? Cloud => locationPerson.Character.CloudWish;

    protected override void OnConfigure() => locationPerson ??= Owner.Get<LocationPerson>()!;

    protected override void OnEnabled()
    {
        if (Cloud is not { } cloud)
            return;

        cloud.OnShowCloud += LaunchTimer;
        cloud.OnClearCloud += AbortTimer;
    }

    protected override void OnDisabled()
    {
        if (Cloud is not { } cloud)
            return;

        cloud.OnShowCloud -= LaunchTimer;
        cloud.OnClearCloud -= AbortTimer;
    }

    public void LaunchTimer()
    {
        AbortTimer();
        timerRoutine = Run(IeCountDown());
    }

    public void AbortTimer()
    {
        Stop(timerRoutine);
        timerRoutine = null;
    }

    private IEnumerator IeCountDown()
    {
        timer = timeResetWish;
        while (timer >= 0)
        {
            yield return null;

            // Whoever is on the way to it in the player's hand isn't disappointed.
            if (locationPerson.MouseDrag is not { IsDraggingNow: true })
                timer -= Clock.Delta;
        }

        timerRoutine = null;
        OnCompleteTimer?.Invoke();
    }
}
