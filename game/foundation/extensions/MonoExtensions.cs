using System.Collections;

namespace Leaflock.Game;

/// <summary>Timed work that belongs to a component: it ends with the component's object, undone.</summary>
public static class MonoExtensions
{
    private static Dictionary<float, Wait>? _waits;

    /// <summary>Real time: it goes on while the game is paused.</summary>
    public static Routine? Wait(this Component component, float delay, Action? action)
    {
        return component.Run(IeWait());

        IEnumerator IeWait()
        {
            yield return Host.Wait.RealSeconds(delay);
            action?.Invoke();
        }
    }

    /// <summary>Game time; one shared object for each length.</summary>
    public static Wait GetWait(float time)
    {
        _waits ??= [];
        if (!_waits.TryGetValue(time, out Wait? wait))
            _waits[time] = wait = Host.Wait.Seconds(time);
        return wait;
    }

    public static CoroutineHandle RunCoroutine(this Component owner, IEnumerator coroutine) => new(owner, coroutine);

    public static void TryToStopCoroutine(this Component component, Routine? coroutine) => component.Stop(coroutine);

    public static void TryToStopEnumerator(this Component component, IEnumerator? coroutine)
    {
        if (coroutine is not null)
            component.Owner.Stage?.Routines.Stop(component, coroutine);
    }

    public static bool IsActive(this Component component) => component.Owner.IsActive;

    public static bool IsInactive(this Component component) => !component.IsActive();

    public static void Enable(this Component component) => component.Enabled = true;

    public static void Disable(this Component component) => component.Enabled = false;

    /// <summary>Without the first, which is as a rule the parent's own.</summary>
    public static IEnumerable<T> GetComponentsInChildrenOnly<T>(this Component parent) where T : class =>
        parent.Owner.GetAllBelow<T>().Skip(1);
}
