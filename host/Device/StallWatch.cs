namespace Leaflock.Host;

/// <summary>Notices that a download gets no further, in real time.</summary>
public sealed class StallWatch(float patience)
{
    private const float Unset = -1;

    private float _lastProgress;
    private double _abortTime = Unset;

    /// <param name="progress">Whatever grows while something arrives. Ask once a frame.</param>
    public bool IsStalled(float progress)
    {
        double now = Stage.Current.Clock.RealNow;
        if (!IsSame(progress, _lastProgress))
        {
            (_lastProgress, _abortTime) = (progress, Unset);
            return false;
        }

        if (_abortTime == Unset)
            _abortTime = now + patience;
        return now > _abortTime;
    }

    private static bool IsSame(float a, float b) =>
        Math.Abs(a - b) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);
}
