/*
 * Keeps a hero on the swing until the timer ends, and lets anybody else try beside it and give up.
 * IeLogic walks to the way point, attaches the person, starts the swing and stops it shortly
 * before the end. WishPlayThing handles taps through the overrides.
 */
using System.Collections;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>A boy swings.</summary>
public sealed class WishSwing_1 : WishPlayThing
{
    private const float StartAnimTime = 1.76f;
    private const float ParentsAnimTime = 1.2f;
    private const float ClickableAnimTime = 1.5f;
    private const float SlowDownTime = 1;

    internal ProductSwing _swing = null!;

    protected override float TapTime => ClickableAnimTime;

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);

        TimerUnPause();
        Person.Owner.Place = PlayPlace;
        if (!Person.IsHero)
        {
            Person.StandFacing(_goParent);
            yield return IeGiveUp(new AnimWishSwing_1(true), ParentsAnimTime);
            yield break;
        }

        Person.Play(new AnimWishSwing_1(true));
        SetCharInParent();
        Person.SortAsOne(false);
        _swing.Play();
        yield return Wait.Seconds(StartAnimTime);
        // The timer's last second is kept for slowing down: person and swing are told to stop
        // here, and IeWaitForTimer covers what is left before the person is taken off.
        yield return IeWaitUntilLeft(SlowDownTime);

        // It swings out by itself, also when nobody sits on it any more.
        Animations.StopLoopAction();
        _swing.Stop();
        yield return IeWaitForTimer();

        RemoveFromParent();
        SetCompleteWish();
    }

    protected override void PlayClickableWishAnim() => _swing.PlayClickableWishAnim();

    protected override void ResetToIdle() => _swing.ResetToIdle();
}
