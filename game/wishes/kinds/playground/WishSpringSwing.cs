/*
 * Takes a hero through one ride on the plane, while anybody else tries from the floor and gives
 * up. IeLogic walks there, attaches the person and hands over to Activity, which keeps plane,
 * sprite mask and timer in step. Taps come in through WishPlayThing, which calls the two overrides
 * for the plane.
 */
using System.Collections;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>A boy rocks in the plane on its spring.</summary>
public sealed class WishSpringSwing : WishPlayThing
{
    private const float StartAnimTime = 3.2f;
    private const float ClimbInTime = 0.8f;
    private const float ClimbOutTime = 0.4f;
    private const float RestTime = 0.867f;

    internal ProductSwingAirplane _swingAirplane = null!;

    protected override float TapTime => StartAnimTime;

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(PlayPlace);

        if (!Person.IsHero)
        {
            Person.StandFacing(_goParent);
            yield return IeGiveUp(new AnimWishSpringSwing(true));
            yield break;
        }

        Person.Play(new AnimWishSpringSwing(true));
        TimerUnPause();
        SetCharInParent();
        Person.Owner.Place = PlayPlace;
        Character.CharacterMask?.SetMaskInteraction(MaskUse.Outside);
        yield return Activity();

        RemoveFromParent();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        // An abort during the ride skips the SpriteMaskOff in Activity.
        _swingAirplane.SpriteMaskOff();
    }

    protected override void PlayClickableWishAnim() => _swingAirplane.PlayClickableWishAnim();

    protected override void ResetToIdle() => _swingAirplane.ResetToIdle();

    private IEnumerator Activity()
    {
        _swingAirplane.Play();
        yield return Wait.Seconds(ClimbInTime);
        // The mask waits until the climb in is over, 0.8 seconds after the plane starts.
        _swingAirplane.SpriteMaskOn();
        yield return IeWaitForTimer();

        _swingAirplane.Stop();
        Animations.StopLoopAction();
        // The wish outlasts its timer by 0.4 + 0.867 = 1.267 seconds, so that the climb out ends
        // before RemoveFromParent.
        yield return Wait.Seconds(ClimbOutTime);
        _swingAirplane.SpriteMaskOff();
        yield return Wait.Seconds(RestTime);
    }
}
