using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// Any value of up to four numbers, read once at the start and written each frame. Static functions and their subject
/// keep it free of closures.
/// </summary>
internal class ValueTween<T> : Tween where T : class
{
    private readonly T _subject;
    private readonly Func<T, Vector4> _read;
    private readonly Action<T, Vector4> _write;
    private readonly Vector4 _goal;
    private Vector4? _before;
    private bool _isMeasured;

    public ValueTween(SceneObject target, T subject, Func<T, Vector4> read, Action<T, Vector4> write, Vector4 goal, float seconds)
        : base(target, seconds)
    {
        _subject = subject;
        _read = read;
        _write = write;
        _goal = goal;
    }

    /// <summary>For angles: never more than half a turn.</summary>
    public bool IsShortestTurn { get; init; }

    private protected Vector4 Start { get; private set; }
    private protected Vector4 End { get; set; }

    private bool IsInstant => Duration <= 0 && DelaySeconds <= 0 && Sequence is null;

    /// <summary>Called by the maker too, when all of its own fields are set.</summary>
    private protected override void Preview()
    {
        if (_before is { } before)
            _write(_subject, before);

        _before = IsFrom || IsInstant ? _before ?? _read(_subject) : null;
        if (_before is null)
            return;

        Aim();
        Write(IsFrom && Duration > 0 ? 0 : EasedShare(0, 1, DefaultEase));
    }

    internal ValueTween<T> Previewing()
    {
        if (IsInstant)
            Preview();
        return this;
    }

    private protected override void Prepare()
    {
        Aim();
        Measure();
    }

    private protected override void Measure()
    {
        if (!IsBySpeed || HasBegun || Duration <= 0 || _isMeasured)
            return;

        Aim();
        _isMeasured = true;
        Duration = Way / Duration;
    }

    /// <summary>What a speed is measured against.</summary>
    private protected virtual float Way => Vector4.Distance(Start, End);

    private protected override void Show(int round, float share)
    {
        // An instant one has shown its value when it was made; by now somebody else may have gone on from there.
        if (!IsInstant || _before is null)
            Write(EasedShare(round, share, DefaultEase));
    }

    private protected virtual Vector4 At(float share) => Start + (End - Start) * share;

    private protected virtual void Aim()
    {
        Vector4 now = _before ?? _read(_subject);
        Vector4 goal = IsRelative ? now + _goal : _goal;
        if (IsShortestTurn && !IsRelative)
            goal = now + ShortestTurn(_goal - now);
        (Start, End) = IsFrom ? (goal, now) : (now, goal);
    }

    private static Vector4 ShortestTurn(Vector4 by) =>
        new(MathF.IEEERemainder(by.X, 360), MathF.IEEERemainder(by.Y, 360), MathF.IEEERemainder(by.Z, 360), 0);

    private void Write(float share) => _write(_subject, At(share));
}
