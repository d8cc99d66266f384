using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>Presses and stays.</summary>
public sealed class TapNHold : GestureAtPlace<TapNHold>
{
    /// <param name="duration">A negative one has no end.</param>
    public TapNHold(Aim aim, float duration) : base(aim)
    {
        this.duration = duration < 0 ? FingerUtils.INFINITY : duration;
        OnStepComplete(Press);
    }

    protected override string Animation => "Tap_Down";

    protected override float Length => duration;

    protected override bool BecomesChild => true;

    protected override void DefineAnimation()
    {
        base.DefineAnimation();
        Press();
    }

    private void Press() => finger.SetAnimation(FingerAnimations.Tap_Down, FingerAnimations.Tap_Down_Idle, true);
}
