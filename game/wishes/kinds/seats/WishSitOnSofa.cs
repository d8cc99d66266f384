/*
 * Lets a person sit on the sofa and replays the magazine animation until the timer is nearly out.
 * IeLogic attaches the person, seats it, turns pages and stands it up; WishSeat lends the seat to
 * others in between.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person sits down on the sofa and reads a magazine.</summary>
public sealed class WishSitOnSofa : WishSeat
{
    private const float HeroClimbTime = 0.5f;
    private const float PageTime = 3;
    private const float StandUpTime = 0.5f;

    internal SceneObject _sofa = null!;
    internal SceneObject _sitPos = null!;

    protected override SceneObject SitPosition => _sitPos;

    protected override string BusyReason => "WishSitOnSofa";

    public override SittingPositionType GetSittingPositionType() => SittingPositionType.Sofa;

    public override SceneObject GetParentPosition() => _sofa;

    protected override IEnumerator IeLogic()
    {
        TellStarted();
        yield return null;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.ChangeParentToActivityTransform(_sofa);
        Movement.StopMovement();
        Person.SwitchWalker(false);
        Movement.RefreshRotationReverse(_sofa.Place);
        Person.Play(new AnimWishSitSofa(true));
        if (Person.IsHero)
            yield return Wait.Seconds(HeroClimbTime);
        PlaceOnSeat();

        // The wait comes before the page, so the first one follows after 3 seconds. With 10
        // seconds left there are three pages, at about 7, 4 and 1 left; the remainder is waited
        // out below.
        while (GetLeftTime > PageTime)
        {
            yield return Wait.Seconds(PageTime);
            Person.Play(new AnimWishSitSofaMagazine());
        }

        yield return IeWaitUntilLeft(StandUpTime);
        Animations.StopLoopAction();
        yield return Wait.Seconds(StandUpTime);

        Person.StepDown();
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        // The sitting loop may still be running when the abort comes, so it is stopped before the
        // person steps down.
        Animations.StopLoopAction();
        Person.StepDown();
    }
}
