/*
 * Runs a rest in the armchair as one routine: walk up, attach the person to the chair, sit until
 * the timer has nearly run out, then rise and step down. WishSeat supplies the seat's points and
 * the borrowing.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person rests in the armchair.</summary>
public sealed class WishSitInArmchair : WishSeat, IProductGOHolder
{
    private const float StandUpTime = 0.1f;

    internal SceneObject _armchair = null!;
    internal SceneObject _sitInArmchairPos = null!;
    internal ProductGO? _productGO;

    public ProductGO? ProductGO => _productGO;

    protected override SceneObject SitPosition => _sitInArmchairPos;

    protected override SceneObject LookFallback => _armchair;

    public override SittingPositionType GetSittingPositionType() => SittingPositionType.Armchair;

    public override SceneObject GetParentPosition() => _armchair;

    protected override IEnumerator IeLogic()
    {
        // Told before the walk, so listeners hear of it while the person is still on the way.
        TellStarted();
        yield return null;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.ChangeParentToActivityTransform(_armchair);
        Movement.StopMovement();
        Movement.RefreshRotationReverse(_armchair.Place);
        Person.Play(new AnimWishSitArmchair(true));
        PlaceOnSeat();
        Person.SwitchWalker(false);

        // The loop stops with 0.1 seconds left on the timer, and the wait after it fills just that
        // remainder.
        yield return IeWaitUntilLeft(StandUpTime);
        Animations.StopLoopAction();
        yield return Wait.Seconds(StandUpTime);

        Movement.PlaceNavOnNearest(_wayPoint.Place);
        Person.StepDown();
        SetCompleteWish();
    }

    protected override void AbortActivity() => Person.StepDown();
}
