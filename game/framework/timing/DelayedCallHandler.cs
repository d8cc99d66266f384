/*
 * Turns a callback and a time into a waiting routine of CoroutineHandler, which gets undestroyable
 * negated as bindOnScene. The Invoke forms are bound to the scene by default, the DelayedCall
 * forms aren't.
 */
namespace Leaflock.Game;

/// <summary>Calls an action later, once or again and again. Calls end with the scene unless they are undestroyable.</summary>
public static class DelayedCallHandler
{
    public static Routine? Invoke(this object _, Action callback, float time, bool realtime = false, bool undestroyable = false)
    {
        ArgumentNullException.ThrowIfNull(callback);
        // A time shorter than the current frame, such as 0.01 at a delta of 0.016, goes to the
        // next frame's queue. No routine exists then, so there is no handle to stop it by.
        if (time < Stage.Current.Clock.Delta)
        {
            NextFrameCall.Add(callback);
            return null;
        }

        return CoroutineHandler.Start(new CoroutineHandler.Wait(time, callback, realtime), !undestroyable);
    }

    public static Routine? InvokeRepeating(this object _, Action callback, float repeat_rate, bool realtime = false, bool undestroyable = false)
    {
        ArgumentNullException.ThrowIfNull(callback);
        if (repeat_rate <= 0)
            throw new ArgumentException("cannot be zero", nameof(repeat_rate));

        return CoroutineHandler.Start(new CoroutineHandler.Wait(repeat_rate, callback, realtime, repeating: true), !undestroyable);
    }

    /// <summary>In real time.</summary>
    public static Routine? DelayedCall(Action callback, float t, bool undestroyable = true) =>
        CoroutineHandler.Start(Wait.RealSeconds(t), callback, !undestroyable);

    public static Routine? DelayedCallScaled(Action callback, float t, bool undestroyable = true) =>
        CoroutineHandler.Start(Wait.Seconds(t), callback, !undestroyable);

    /// <summary>
    /// Null, as Invoke returns for short times, is let through and does nothing.
    /// </summary>
    public static void StopDelayedCall(Routine? handle) => CoroutineHandler.Stop(handle);
}
