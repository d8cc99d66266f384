namespace Leaflock.Host;

/// <summary>
/// One point of a curve with the slopes before and after it. Without slopes the curve passes smoothly and rests at its
/// ends; an infinite one holds the value up to the next point.
/// </summary>
public readonly record struct CurveKey(float Time, float Value, float? In = null, float? Out = null);

/// <summary>A drawn course of a value over time; before its first and after its last point it stays level.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    public IReadOnlyList<CurveKey> Keys => keys;
    public float Length => keys.Length > 0 ? keys[^1].Time : 0;

    public static Curve Linear(float fromTime, float from, float toTime, float to)
    {
        float slope = (to - from) / (toTime - fromTime);
        return new Curve(new CurveKey(fromTime, from, slope, slope), new CurveKey(toTime, to, slope, slope));
    }

    /// <summary>Comes to rest at each of its points.</summary>
    public static Curve Resting(params (float Time, float Value)[] points) =>
        new([.. points.Select(static point => new CurveKey(point.Time, point.Value, 0, 0))]);

    public float At(float time)
    {
        if (keys.Length == 0)
            return 0;
        if (time <= keys[0].Time)
            return keys[0].Value;

        int next = 1;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == keys.Length)
            return keys[^1].Value;

        CurveKey a = keys[next - 1], b = keys[next];
        float span = b.Time - a.Time, x = (time - a.Time) / span;
        float rise = (a.Out ?? SmoothSlope(next - 1)) * span, arrival = (b.In ?? SmoothSlope(next)) * span;
        if (!float.IsFinite(rise) || !float.IsFinite(arrival))
            return a.Value;

        float xx = x * x, xxx = xx * x;
        return (2 * xxx - 3 * xx + 1) * a.Value + (xxx - 2 * xx + x) * rise + (3 * xx - 2 * xxx) * b.Value + (xxx - xx) * arrival;
    }

    private float SmoothSlope(int at) =>
        at == 0 || at == keys.Length - 1 ? 0 : (keys[at + 1].Value - keys[at - 1].Value) / (keys[at + 1].Time - keys[at - 1].Time);
}
