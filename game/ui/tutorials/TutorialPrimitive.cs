namespace Leaflock.Game.Kelmo_Tutorials;

/// <summary>Lets a gesture be described in one sentence: each setter gives the gesture back.</summary>
public abstract class TutorialPrimitive<T> : TutorialPrimitiveBase where T : TutorialPrimitive<T>
{
    protected Tween? tween;

    private T Self => (T)this;

    public T OnStart(Action callback) => Add(onStartCallbacks, callback);

    public T OnComplete(Action callback) => Add(onCompleteCallbacks, callback);

    public T OnStepComplete(Action callback) => Add(onStepCompleteCallbacks, callback);

    public T OnPause(Action callback) => Add(onPauseCallbacks, callback);

    public T OnUpdate(Action callback) => Add(onUpdateCallbacks, callback);

    public T SetDelay(float delay)
    {
        this.delay = delay;
        return Self;
    }

    /// <summary>-1 goes on for ever.</summary>
    public T SetLoops(int cycles, LoopKind type = LoopKind.Restart)
    {
        (loops, loopType) = (cycles, type);
        return Self;
    }

    public T SetEase(Ease ease)
    {
        this.ease = ease;
        return Self;
    }

    public T SetSpeedBase()
    {
        speedBased = true;
        return Self;
    }

    public T SetUpdate(bool unscaledTime)
    {
        this.unscaledTime = unscaledTime;
        return Self;
    }

    public override void Kill() => FingerUtils.KillAndClear(tween);

    public override void Pause() => finger.Pause();

    public override void Complete()
    {
        Kill();
        StartCallbacks(onCompleteCallbacks);
    }

    private T Add(List<Action> callbacks, Action callback)
    {
        callbacks.Add(callback);
        return Self;
    }
}
