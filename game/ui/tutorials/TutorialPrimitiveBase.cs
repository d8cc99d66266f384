namespace Leaflock.Game.Kelmo_Tutorials;

/// <summary>One gesture of the hand, and when it is over.</summary>
public abstract class TutorialPrimitiveBase
{
    protected internal readonly List<Action> onStartCallbacks = [];
    protected internal readonly List<Action> onCompleteCallbacks = [];
    protected internal readonly List<Action> onStepCompleteCallbacks = [];
    protected internal readonly List<Action> onPauseCallbacks = [];
    protected internal readonly List<Action> onUpdateCallbacks = [];
    protected internal readonly List<Action> onWaypointChangeCallbacks = [];
    protected int loops = 1;
    protected LoopKind loopType = LoopKind.Restart;
    protected float duration = 1;
    protected float delay;
    protected Ease ease = Ease.Linear;
    protected bool speedBased;
    protected bool unscaledTime;

    /// <summary>Given by the tutorial that owns the gesture.</summary>
    public Finger finger { get; internal set; } = null!;

    public void Play()
    {
        finger.Show();
        DefineAnimation();
        CreateTweens();
    }

    public abstract void Kill();

    public abstract void Pause();

    /// <summary>Ends it now, as if it had come to its end.</summary>
    public abstract void Complete();

    protected virtual void DefineAnimation() { }

    protected virtual void CreateTweens() { }

    /// <summary>In the order in which they were added; they may add further ones.</summary>
    protected static void StartCallbacks(List<Action> callbacks)
    {
        for (int i = 0; i < callbacks.Count; i++)
            callbacks[i]();
    }

    /// <summary>What all steps have in common.</summary>
    protected Tween tParams(Tween tween)
    {
        tween.OnStart(() => StartCallbacks(onStartCallbacks))
            .OnUpdate(() => StartCallbacks(onUpdateCallbacks))
            .OnLoop(() => StartCallbacks(onStepCompleteCallbacks))
            .OnComplete(CompleteStep)
            .Loops(loops, loopType).Eased(ease).RealTime(unscaledTime).Delay(delay);
        return speedBased ? tween.BySpeed() : tween;
    }

    /// <summary>The last round is one too.</summary>
    protected void CompleteStep()
    {
        StartCallbacks(onStepCompleteCallbacks);
        StartCallbacks(onCompleteCallbacks);
    }
}
