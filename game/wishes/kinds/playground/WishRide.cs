using System.Collections;

namespace Leaflock.Game;

/// <summary>Everybody may ride on the small toys of the children's rooms, from the moment they are put there.</summary>
public abstract class WishRide : WishActivity
{
    private const int BeforeTheThing = 20;

    internal SceneObject _wayPoint = null!;
    internal bool _directionRight;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    private int _defSortingOrder;
    private bool _isRiding;

    /// <summary>The part that carries the rider along.</summary>
    protected abstract SceneObject Seat { get; }

    protected abstract SceneObject SeatPlace { get; }

    /// <summary>There is no room to dance on a seat: what it does to the same time.</summary>
    protected abstract string Motion { get; }

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        Person.ChangeParentToActivityTransform(Seat);
        Movement.StopMovement();
        Movement.RefreshRotationLookAt(_directionRight);

        Person.ShowInstead(Motion);
        Person.Play(new AnimRandomDanceLoop(true));
        _defSortingOrder = Character.SortingGroup?.Order ?? 0;
        _isRiding = true;
        Character.SetSortingOrder(BeforeTheThing);
        Person.Owner.Place = SeatPlace.Place + OffsetFor(_fixedPositionHolder);
        Person.Owner.Angle = 0;
        Person.SwitchWalker(false);
        Move(true);
        yield return IeWaitForTimer();

        Person.Play(new AnimDanceLoop(false));
        GetOff();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        Move(false);
    }

    protected override void AbortActivity() => GetOff();

    /// <summary>The toy goes with its rider.</summary>
    protected abstract void Move(bool on);

    private void GetOff()
    {
        Move(false);
        Character.CharacterSkinController.RemoveAllProps();
        if (!_isRiding)
            return;

        _isRiding = false;
        if (Person.Owner.Parent == Seat)
            Movement.PlaceNavOnNearest(_wayPoint.Place);
        Character.SetSortingOrder(_defSortingOrder);
        Person.StepDown();
    }
}
