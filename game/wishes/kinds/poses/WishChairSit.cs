/*
 * Walks a person to a bench, sits it down turned as _directionRight says and keeps it there until
 * the timer has run out. Both ends leave through GetOff towards the way point, but an abort does
 * so at once, without the short wait for standing up.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person rests on a bench.</summary>
public sealed class WishChairSit : WishActivity
{
    private const float StandUpTime = 0.1f;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _chair = null!;
    internal SceneObject _sitOnChairPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal bool _directionRight;

    protected override IEnumerator IeLogic()
    {
        // The timer rests during the walk, so a long way doesn't shorten the sitting.
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);

        TimerUnPause();
        Person.GetOn(_chair, _sitOnChairPos.Place + OffsetFor(_fixedPositionHolder), new AnimWishSit(true), _directionRight);
        yield return IeWaitForTimer();

        Animations.StopLoopAction();
        yield return Wait.Seconds(StandUpTime);
        Person.GetOff(_chair, _wayPoint);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        Person.GetOff(_chair, _wayPoint);
    }
}
