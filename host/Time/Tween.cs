namespace Leaflock.Host;

public enum LoopKind { Restart, BackAndForth, Add }

/// <summary>
/// A value on its way. It belongs to an object, ends with it, and can be waited for. All setters give the tween back;
/// they count until its first step, in the frame after its making. Only a length of 0 and <see cref="From"/> show at once.
/// </summary>
public abstract class Tween : IWaitable
{
    /// <summary>What a tween without an own ease uses.</summary>
    public const Ease DefaultEase = Ease.QuadOut;

    // Sums of 1/60 mustn't cost a frame.
    private const double Allowance = 1e-6;

    private readonly Tweens _tweens;
    private SceneObject _owner;
    private Action? _onStart, _onUpdate, _onLoop, _onComplete, _onEnd;
    private double _age;
    private int _madeIn;
    private int _loops = 1;
    private int _round;
    private bool _isUnfinished = true;
    private bool _isKilled;

    private protected Tween(SceneObject target, float seconds)
    {
        Stage stage = target.Stage ?? Stage.Current;
        Target = _owner = target;
        Duration = Math.Max(0, seconds);
        _madeIn = stage.Clock.Frame;
        _tweens = stage.Tweens;
        _tweens.Add(this);
    }

    /// <summary>False when it has ended in whatever way; also when its object has.</summary>
    public virtual bool IsGoing => _isUnfinished && !_isKilled && !_owner.IsDestroyed && (Sequence?.IsGoing ?? true);

    public bool IsPaused { get; set; }

    /// <summary>Seconds of one round.</summary>
    public float Duration { get; private protected set; }

    internal SceneObject Target { get; }
    internal bool IsListed { get; set; }

    /// <summary>The one that moves this tween on in place of the stage.</summary>
    internal Sequence? Sequence { get; private set; }

    /// <summary>With delay and all rounds.</summary>
    internal double WholeLength => DelaySeconds + Length;

    private protected bool HasBegun { get; private set; }
    private protected float DelaySeconds { get; private set; }
    private protected LoopKind LoopKind { get; private set; }
    private protected bool IsBySpeed { get; private set; }
    private protected bool IsRelative { get; private set; }
    private protected bool IsFrom { get; private set; }
    private protected Ease? OwnEase { get; private set; }
    private protected Curve? OwnCurve { get; private set; }

    private bool IsEndless => _loops < 0 && Duration > 0;
    private double Length => IsEndless ? double.PositiveInfinity : (double)Duration * Math.Max(1, _loops);
    private bool IsRealTime { get; set; }

    public Tween Eased(Ease ease)
    {
        OwnEase = ease;
        OwnCurve = null;
        return this;
    }

    /// <summary>A curve from 0 to 1 on both axes.</summary>
    public Tween Eased(Curve curve)
    {
        OwnCurve = curve;
        return this;
    }

    public Tween Delay(float seconds)
    {
        DelaySeconds = Math.Max(0, seconds);
        return Previewed();
    }

    /// <summary>-1 goes on for ever.</summary>
    public Tween Loops(int count, LoopKind kind = LoopKind.Restart)
    {
        _loops = count;
        LoopKind = kind;
        return Previewed();
    }

    /// <summary>Takes no notice of the time scale.</summary>
    public Tween RealTime(bool on = true)
    {
        IsRealTime = on;
        return this;
    }

    /// <summary>The duration counts as speed: units (or degrees) a second.</summary>
    public Tween BySpeed()
    {
        IsBySpeed = true;
        return this;
    }

    /// <summary>The target counts from the value at the start.</summary>
    public Tween Relative()
    {
        IsRelative = true;
        return Previewed();
    }

    /// <summary>Runs from the target to the value of now. Jumps there at once, so that no frame shows the end first.</summary>
    public Tween From()
    {
        IsFrom = true;
        return Previewed();
    }

    /// <summary>After the delay, once.</summary>
    public Tween OnStart(Action action)
    {
        _onStart += action;
        return this;
    }

    public Tween OnUpdate(Action action)
    {
        _onUpdate += action;
        return this;
    }

    /// <summary>After each round but the last.</summary>
    public Tween OnLoop(Action action)
    {
        _onLoop += action;
        return this;
    }

    /// <summary>Not called on a kill.</summary>
    public Tween OnComplete(Action? action)
    {
        _onComplete += action;
        return this;
    }

    /// <summary>Called at its end, however it ended; in the next frame when its object was destroyed.</summary>
    public Tween OnEnd(Action action)
    {
        _onEnd += action;
        return this;
    }

    /// <summary>Ends with another object than the one it moves.</summary>
    public Tween BelongsTo(SceneObject owner)
    {
        _owner = owner;
        return this;
    }

    /// <summary>Jumps to the end (and completes) first, when asked. An endless one has no end to jump to.</summary>
    public void Kill(bool complete = false)
    {
        if (!_isUnfinished || _isKilled)
            return;

        if (complete && !IsEndless && !_owner.IsDestroyed)
        {
            Play(WholeLength);
            return;
        }

        _isKilled = true;
        Tell(_onEnd);
    }

    /// <summary>Goes back to where it began and runs again, delay included.</summary>
    public void Restart()
    {
        if (HasBegun)
            Rewind(0);
        _age = 0;
        _isUnfinished = true;
        _isKilled = false;
        _madeIn = Stage.Current.Clock.Frame;
        if (Sequence is null)
            _tweens.Add(this);
    }

    /// <summary>Moves on by a frame. False when the stage may forget it.</summary>
    internal bool Step(Clock clock)
    {
        if (Sequence is not null)
            return false;
        if (_owner.IsDestroyed)
            Kill();
        if (!IsPaused && clock.Frame > _madeIn && _isUnfinished && !_isKilled)
            Play(_age + (IsRealTime ? clock.RealDelta : clock.Delta));
        return _isUnfinished && !_isKilled;
    }

    /// <summary>Shows it at a time from its making on, and tells whoever listens what happened on the way.</summary>
    internal void Play(double age)
    {
        _age = age;
        double time = age - DelaySeconds;
        if (time < -Allowance || _isKilled)
            return;

        if (Target.IsDestroyed)
        {
            _isUnfinished = false;
            return;
        }

        Begin();
        bool isOver = time >= Length - Allowance;
        (int round, float share) = Locate(time, isOver);
        for (; _round < round && !_isKilled; _round++)
            Tell(_onLoop);
        Show(round, share);
        Tell(_onUpdate);
        if (!isOver || _isKilled)
            return;

        _isUnfinished = false;
        Tell(_onComplete);
        Tell(_onEnd);
    }

    /// <summary>For sequences that run backwards or again: shows an earlier time without a word.</summary>
    internal void Rewind(double age)
    {
        if (!HasBegun || _isKilled || Target.IsDestroyed)
            return;

        _age = age;
        _isUnfinished = true;
        (_round, float share) = Locate(Math.Max(0, age - DelaySeconds), isOver: false);
        Show(_round, share);
    }

    internal void Join(Sequence sequence)
    {
        if (Sequence is not null || HasBegun)
            throw new InvalidOperationException("A tween can join one sequence only, and before its first step");

        Sequence = sequence;
        Previewed();
        if (IsBySpeed)
            Measure();
    }

    /// <summary>A value's length isn't known before the way is.</summary>
    private protected virtual void Measure() { }

    /// <summary>Shows at once what mustn't wait for the first step, as far as the setters have told it by now.</summary>
    private protected virtual void Preview() { }

    /// <summary>Once, right before it is shown first.</summary>
    private protected virtual void Prepare() { }

    private protected abstract void Show(int round, float share);

    private protected float EasedShare(int round, float share, Ease standard)
    {
        if (LoopKind == LoopKind.BackAndForth && round % 2 == 1)
            share = 1 - share;
        float eased = OwnCurve?.At(share) ?? (OwnEase ?? standard).At(share);
        return LoopKind == LoopKind.Add ? eased + round : eased;
    }

    private Tween Previewed()
    {
        if (!HasBegun)
            Preview();
        return this;
    }

    private void Begin()
    {
        if (HasBegun)
            return;

        Prepare();
        HasBegun = true;
        Tell(_onStart);
    }

    private (int Round, float Share) Locate(double time, bool isOver)
    {
        if (isOver)
            return (Math.Max(1, _loops) - 1, 1);
        if (Duration <= 0)
            return (0, 0);

        double rounds = time / Duration;
        return ((int)rounds, (float)(rounds - (int)rounds));
    }

    private void Tell(Action? listener)
    {
        try
        {
            listener?.Invoke();
        }
        catch (Exception error)
        {
            Log.Caught(error, $"Tween of {Target.Name}", Target);
        }
    }
}
