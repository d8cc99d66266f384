/*
 * Shows a whole drag: press, travel along the path, release. DefineAnimation lays the route and
 * presses the hand, and CreateTweens then builds a sequence that waits out the press, walks the
 * route and leaves time for lifting. LetGo runs when the way is done.
 */
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>Takes something at the first point, carries it along and lets it go.</summary>
public sealed class DragNDrop : PathGesture<DragNDrop>
{
    public DragNDrop(Aim[] points, float duration, PathType pathType = PathType.CatmullRom) : base(points, pathType)
    {
        this.duration = duration;
        // DefineAnimation presses only once, so each further loop needs this to press the hand
        // again.
        OnStepComplete(Press);
    }

    public DragNDrop(Aim start, Aim end, float duration, PathType pathType = PathType.CatmullRom) : this([start, end], duration, pathType) { }

    public DragNDrop SetPathType(PathType type)
    {
        pathType = type;
        return this;
    }

    public override void Pause()
    {
        base.Pause();
        // The pause callbacks run from here only if the tween is still going after the base call.
        if (tween is null or { IsPaused: true })
            return;

        tween.IsPaused = true;
        StartCallbacks(onPauseCallbacks);
    }

    protected override void DefineAnimation()
    {
        base.DefineAnimation();
        Press();
    }

    protected override void CreateTweens()
    {
        Kill();
        SceneObject hand = finger.Owner;
        Tween way = FollowPath().Eased(ease).OnStart(() => StartCallbacks(onStartCallbacks)).OnComplete(LetGo);
        if (speedBased)
            way.BySpeed();
        // With a press of 0.3 seconds and a duration of 0.5, one round takes 0.3 + 0.5 + 0.3 = 1.1
        // seconds.
        tween = new Sequence(hand)
            .Then(hand.After(FingerUtils.TAP_DOWN_ANIM_LENGTH).OnStart(() => StartCallbacks(onStartCallbacks)))
            .Then(way)
            .Then(hand.After(FingerUtils.TAP_DOWN_ANIM_LENGTH))
            .OnUpdate(() => StartCallbacks(onUpdateCallbacks))
            .OnLoop(() => StartCallbacks(onStepCompleteCallbacks))
            .OnComplete(CompleteStep)
            .Loops(loops, loopType).RealTime(unscaledTime);
    }

    private void Press() => finger.SetAnimation(FingerAnimations.Tap_Down, FingerAnimations.Tap_Down_Idle, false);

    private void LetGo() => finger.SetAnimation(FingerAnimations.Tap_Up, FingerAnimations.Idle, false);
}
