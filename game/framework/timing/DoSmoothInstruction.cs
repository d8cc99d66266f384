/*
 * Walks a value to its target at constant speed, one move for each MoveNext. Numbers travel as the
 * X of a vector, so both public constructors share one private path, and at most one of the two
 * change callbacks is set. The setters return the instance for chaining and belong before the
 * first step.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Moves a number or a point evenly to its target. A routine waits for it.</summary>
public sealed class DoSmoothInstruction : IEnumerator
{
    private readonly float multiplier;
    private readonly bool likeVector;
    private readonly Action<float>? changeFloat;
    private readonly Action<Vector3>? changeVector;
    private Vector3 startValue;
    private Vector3 current;
    private Vector3 target;
    private bool unscaledTime;
    private int loopCount;
    private bool likeYoyo;
    private Action? complete;

    public DoSmoothInstruction(float current, float target, float duration, Action<float>? onChange)
        : this(new Vector3(current, 0, 0), new Vector3(target, 0, 0), duration) => changeFloat = onChange;

    public DoSmoothInstruction(Vector3 current, Vector3 target, float duration, Action<Vector3>? onChange)
        : this(current, target, duration)
    {
        likeVector = true;
        changeVector = onChange;
    }

    private DoSmoothInstruction(Vector3 current, Vector3 target, float duration)
    {
        startValue = current;
        // Without a duration it starts on its target, and the first step reports that and ends,
        // unless it loops.
        this.current = duration > 0 ? current : target;
        this.target = target;
        // Units per second: from 0 to 10 in 2 seconds gives 5.
        multiplier = duration > 0 ? Vector3.Distance(current, target) / duration : 0;
    }

    public object? Current => null;

    public DoSmoothInstruction OnComplete(Action complete)
    {
        this.complete += complete;
        return this;
    }

    public DoSmoothInstruction SetUnscaleTime(bool unscale)
    {
        unscaledTime = unscale;
        return this;
    }

    /// <summary>A negative count never ends.</summary>
    public DoSmoothInstruction SetLoop(int loopCount, bool likeYoyo)
    {
        // The first run counts too: 3 is stored as 2 repeats, and 0 means a single run.
        this.loopCount = loopCount > 0 ? loopCount - 1 : loopCount;
        this.likeYoyo = likeYoyo;
        return this;
    }

    public DoSmoothInstruction From()
    {
        (current, target) = (target, current);
        return this;
    }

    public bool MoveNext()
    {
        if (multiplier != 0)
            Move((unscaledTime ? Stage.Current.Clock.RealDelta : Stage.Current.Clock.Delta) * multiplier);
        changeFloat?.Invoke(current.X);
        changeVector?.Invoke(current);
        // The distance is squared, so this means closer than about 0.00001.
        if (Vector3.DistanceSquared(current, target) >= 1e-10f)
            return true;

        if (loopCount == 0)
        {
            complete?.Invoke();
            return false;
        }

        // There and back: after 0 to 10 the target is 0 and the start 10. Otherwise the value
        // jumps back to its start, and listeners hear of it only after the next step's move.
        if (likeYoyo)
            (target, startValue) = (startValue, current);
        else
            current = startValue;
        if (loopCount > 0)
            loopCount--;
        return true;
    }

    public void Reset() { }

    private void Move(float step)
    {
        if (!likeVector)
        {
            current.X = Utils.MoveTowards(current.X, target.X, step);
            return;
        }

        Vector3 way = target - current;
        float distance = way.Length();
        // A step that would overshoot lands on the target, and a zero distance never reaches the
        // division.
        current = distance <= step || distance < 1e-45f ? target : current + way / distance * step;
    }
}
