using System.Collections;

namespace Leaflock.Game;

/// <summary>One fade of the cover by its opacity, in real time.</summary>
public sealed class FadeJob : IEnumerator
{
    // The frame that opens a scene takes long; the cover's fade must not be over by then.
    private const float LongestFrame = 0.05f;

    private readonly float alpha;
    private readonly ElementGroup target;
    private float multiplier;
    private Action? callback;
    private Routine? job;

    public FadeJob(ElementGroup target, float alpha, float duration, Action? callback)
    {
        this.target = target;
        this.alpha = Math.Clamp(alpha, 0, 1);
        this.callback = callback;
        multiplier = Utils.CalcMultiplier(target.Alpha, this.alpha, duration);
    }

    public object? Current => null;

    public Routine? Start()
    {
        job = CoroutineHandler.Start(this);
        if (ServiceFade.fadeJob is null)
            job = null;
        return job;
    }

    public bool MoveNext()
    {
        if (multiplier > 0 && target.Alpha != alpha)
        {
            target.Alpha = Utils.MoveTowards(target.Alpha, alpha, Math.Min(Stage.Current.Clock.RealDelta, LongestFrame) * multiplier);
            return true;
        }

        if (ServiceFade.fadeJob == this)
            ServiceFade.fadeJob = null;
        job = null;
        Action? done = callback;
        callback = null;
        ServiceFade.End(target, alpha, done);
        return false;
    }

    public void Reset() { }

    /// <summary>Ends early: no more movement, but the caller still hears of it.</summary>
    internal void Finish()
    {
        multiplier = 0;
        CoroutineHandler.Stop(job);
        Action? done = callback;
        callback = null;
        try
        {
            done?.Invoke();
        }
        catch (Exception error)
        {
            Utils.LogException(error, "Service Fade Callback");
        }
    }
}
