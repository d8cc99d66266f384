/*
 * Seats a person on the pouf until the timer has nearly run out. It doesn't build on WishSeat, so
 * it keeps its own marks and raises none of the seat events. The person is a child of the pouf
 * while sitting, and AbortActivity reads that parent to tell whether there is anything to undo.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person sits on the pouf.</summary>
public sealed class WishSitOnPuf : WishActivity
{
    private const float HeroClimbTime = 0.4f;
    private const float StandUpTime = 0.5f;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _puf = null!;
    internal SceneObject _sitPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal bool _directionRight;
    internal SittingPositionType _sitingAnimationType = SittingPositionType.Chair1;

    protected override IEnumerator IeLogic()
    {
        yield return null;
        yield return Person.IeWalkTo(_wayPoint.Place);

        Movement.StopMovement();
        if (_directionRight)
            Movement.RefreshRotation(_puf.Place);
        else
            Movement.RefreshRotationReverse(_puf.Place);
        Person.ChangeParentToActivityTransform(_puf);
        Person.Play(new AnimSitVariational(_sitingAnimationType));
        if (Person.IsHero)
            yield return Wait.Seconds(HeroClimbTime);
        Person.Owner.Place = _sitPos.Place + OffsetFor(_fixedPositionHolder);
        Person.SwitchWalker(false);

        // The loop ends with half a second left, which the following wait uses for standing up.
        yield return IeWaitUntilLeft(StandUpTime);
        Animations.StopLoopAction();
        yield return Wait.Seconds(StandUpTime);

        if (Person.IsHero)
            Movement.PlaceNavOnNearest(_wayPoint.Place);
        Person.StepDown();
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        // Somebody still walking here isn't attached yet. Without this check, the abort would
        // shift that person to the way point from wherever it stands.
        if (Person.Owner.Parent != _puf)
            return;

        Person.ChangeParentToActivityTransform(null);
        Movement.PlaceNavOnNearest(_wayPoint.Place);
        Person.StepOntoFloor();
    }
}
