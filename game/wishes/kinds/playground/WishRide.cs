using System.Collections;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>Everybody may ride on the small toys of the children's rooms, from the moment they are put there.</summary>
public abstract class WishRide : WishActivity
{
    private const int BeforeTheThing = 20;

    internal SceneObject _wayPoint = null!;
    internal bool _directionRight;

    /// <summary>The toy, which goes with its rider.</summary>
    internal ProductInMotion? _ways;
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
        _ways?.Play();
        yield return IeWaitForTimer();

        Person.Play(new AnimDanceLoop(false));
        GetOff();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        _ways?.ResetToIdle();
    }

    protected override void AbortActivity() => GetOff();

    private void GetOff()
    {
        _ways?.ResetToIdle();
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
