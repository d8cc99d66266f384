namespace Leaflock.Host;

/// <summary>
/// Tweens after, beside and over one another. Empty, it is complete at once. A round that starts again, or runs back,
/// first puts every value where it was; calls come on the way forward only.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly List<(double Start, Tween Tween)> _steps = [];
    private double _length;
    private double _lastStart;
    private double _at;
    private int _shownRound;

    /// <summary>Its steps are added at once and start in the frame after.</summary>
    public Sequence(SceneObject owner) : base(owner, 0) { }

    public override bool IsGoing => _steps.Count > 0 && base.IsGoing;

    /// <summary>After all before it.</summary>
    public Sequence Then(Tween tween) => Put(_length, tween);

    /// <summary>Together with the one added last.</summary>
    public Sequence With(Tween tween) => Put(_lastStart, tween);

    public Sequence At(float seconds, Tween tween) => Put(seconds, tween);

    public Sequence Wait(float seconds) => Put(_length, new Pause(Target, seconds));

    public Sequence Call(Action action) => Put(_length, new Pause(Target, 0).OnComplete(action));

    private protected override void Show(int round, float share)
    {
        for (; _shownRound < round; _shownRound++)
        {
            MoveTo(TimeAt(_shownRound, 1));
            if (LoopKind != LoopKind.BackAndForth)
                MoveTo(0);
        }

        // Sent back by an outer sequence.
        _shownRound = round;
        MoveTo(TimeAt(round, share));
    }

    private double TimeAt(int round, float share)
    {
        bool isBack = LoopKind == LoopKind.BackAndForth && round % 2 == 1;
        if (share >= 1)
            return isBack ? 0 : _length; // exactly, so that the last step completes
        return (isBack ? 1 - EasedShare(0, share, Ease.Linear) : EasedShare(0, share, Ease.Linear)) * _length;
    }

    private void MoveTo(double time)
    {
        if (time < _at)
            GoBack(time);
        else
            GoOn(time);
        _at = time;
    }

    private void GoOn(double time)
    {
        for (int i = 0; i < _steps.Count && _steps[i].Start <= time; i++)
            if (_steps[i].Tween.IsGoing)
                _steps[i].Tween.Play(time - _steps[i].Start);
    }

    private void GoBack(double time)
    {
        // Last ones first: where two move the same value, the older one knows where it began.
        for (int i = _steps.Count - 1; i >= 0; i--)
        {
            (double start, Tween tween) = _steps[i];
            if (time <= start || time < start + tween.WholeLength)
                tween.Rewind(Math.Max(0, time - start));
        }
    }

    private Sequence Put(double start, Tween tween)
    {
        tween.Join(this);

        // One without an end would keep all that follows from ever coming.
        double length = double.IsFinite(tween.WholeLength) ? tween.WholeLength : tween.Duration;
        int at = _steps.Count;
        while (at > 0 && _steps[at - 1].Start > start)
            at--;
        _steps.Insert(at, (start, tween));
        _lastStart = start;
        _length = Math.Max(_length, start + length);
        Duration = (float)_length;
        return this;
    }
}
