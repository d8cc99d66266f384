using System.Collections;

namespace Leaflock.Game;

/// <summary>Later calls in game time: they wait while the game is paused.</summary>
public static class CoroutineExtensions
{
    /// <summary>Gives the steps, by which it can be stopped.</summary>
    public static IEnumerator DelayedCall(this Component component, float time, Action action)
    {
        IEnumerator steps = IeCall();
        component.Run(steps);
        return steps;

        IEnumerator IeCall()
        {
            yield return Wait.Seconds(time);
            action();
        }
    }
}
