/*
 * Walks a person to the high chair, seats it and lets it stand up just before the timer ends. An
 * abort takes it off at once, without that last pause.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person sits in the baby's high chair.</summary>
public sealed class WishSitOnHighChair : WishActivity
{
    private const float HeroClimbTime = 0.5f, StandUpTime = 0.5f;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _puf = null!;
    internal SceneObject _sitPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal bool _directionRight;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Movement.StopMovement();
        // The hero begins the sitting animation at the way point and is put on the seat half a
        // second later; anybody else is put there straight away.
        if (Person.IsHero)
        {
            Person.Play(new AnimWishHighChairSit(true));
            yield return Wait.Seconds(HeroClimbTime);
        }

        Person.GetOn(_puf, _sitPos.Place + OffsetFor(_fixedPositionHolder), new AnimWishHighChairSit(true), _directionRight);
        // The half second left over is used up by the wait for standing up below.
        yield return IeWaitUntilLeft(StandUpTime);

        Animations.StopLoopAction();
        yield return Wait.Seconds(StandUpTime);
        Person.GetOff(_puf, _wayPoint);
        SetCompleteWish();
    }

    protected override void AbortActivity() => Person.GetOff(_puf, _wayPoint);
}
