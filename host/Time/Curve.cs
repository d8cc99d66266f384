namespace Leaflock.Host;

/// <summary>One point of a curve with the slopes before and after it; no slopes are smoothed.</summary>
public readonly record struct CurveKey(float Time, float Value, float? In = null, float? Out = null);

/// <summary>A drawn course of a value over time.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    public IReadOnlyList<CurveKey> Keys { get; } = keys;
    public float Length => Keys.Count > 0 ? Keys[^1].Time : 0;

    public float At(float time) => throw new NotImplementedException();

    public static Curve Linear(float fromTime, float from, float toTime, float to)
    {
        float slope = (to - from) / (toTime - fromTime);
        return new Curve(new CurveKey(fromTime, from, slope, slope), new CurveKey(toTime, to, slope, slope));
    }
}

/// <summary>Colours along 0 to 1.</summary>
public sealed class Gradient(params (float At, Color Color)[] keys)
{
    public IReadOnlyList<(float At, Color Color)> Keys { get; } = keys;

    public Color At(float share) => throw new NotImplementedException();
}
