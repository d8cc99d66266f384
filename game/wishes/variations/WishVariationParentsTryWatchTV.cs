/*
 * Seats a person before the television if the triangle zone finds a seat, and otherwise lets them
 * watch on their feet, with the light going on and off to match. Both courses follow the parent
 * wish's remaining time, so ending it early moves them along. A seat is marked busy and listened
 * to from Borrow until GiveSeatBack, which runs at the normal end and on a break-off. If another
 * wish starts on the seat or it is destroyed, the base class event asks the wish to break itself
 * off.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The parents look for a free seat before the television. Without one they watch standing.</summary>
public sealed class WishVariationParentsTryWatchTV : WishVariationBase
{
    private const float FirstLook = 0.7f;
    private const float LaughTime = 6;

    internal CharacterType[] _characterTypesToCanUse = [];
    internal Sprite _lightSprite = null!;
    internal TriangleZoneVisualiser _triangleZoneVisualiser = null!;
    internal LightAnimator _lightAnimator = null!;
    /// <summary>
    /// Null means that no seat is borrowed.
    /// </summary>
    private ISittingPosition? _currentSittingPosition;
    /// <summary>
    /// Stays null unless TryTakeCustomPoint fills it; the seat's own points are used then.
    /// </summary>
    private SitingPosition? _currentCustomSitPosition;
    /// <summary>
    /// Set only on sitting down, so a break-off during the walk makes nobody step down.
    /// </summary>
    private LocationPerson? _seated;

    public override bool CanBeStarted(LocationPerson locationPerson) =>
        Array.IndexOf(_characterTypesToCanUse, locationPerson.Character.CharacterType) >= 0;

    public override IEnumerator AutoWishLogic(LocationPerson locationPerson)
    {
        yield break;
    }

    public override IEnumerator WithPersonLogic(LocationPerson locationPerson)
    {
        yield return Wait.Seconds(0.1f);
        yield return _triangleZoneVisualiser.TryToFindSittingPosition(locationPerson, out ISittingPosition? seat)
            ? IeWatchSeated(locationPerson, seat!)
            : IeWatchStanding(locationPerson);
    }

    public override void AbortProcess()
    {
        StopAll();
        GiveSeatBack();
        _lightAnimator.Play(on: false, looped: false);
    }

    private IEnumerator IeWatchSeated(LocationPerson person, ISittingPosition seat)
    {
        // Comes before the walk, so the seat is already busy while the person is on the way.
        Borrow(seat);
        CharacterType who = person.Character.CharacterType;
        // A custom point replaces the seat's own in three things: the way there, the place to sit
        // and the sitting pose.
        bool isCustom = seat.TryTakeCustomPoint(_lightSprite.Owner.Place, who, ref _currentCustomSitPosition);
        yield return person.IeWalkTo(isCustom ? _currentCustomSitPosition!.GetWayPoint() : seat.GetWayPoint());

        SitDown(person, seat, isCustom ? _currentCustomSitPosition!.GetPointToSit(who) : seat.GetPointToSit(who));
        CharacterAnimations animations = person.Character.CharacterAnimations;
        // Play returns how long to wait, so the person is seated before the watching animation
        // starts.
        yield return Wait.Seconds(animations.Play(new AnimSitVariational(isCustom ? _currentCustomSitPosition!.SitType : seat.GetSittingPositionType())));
        person.Play(new AnimWishSitWathTV());
        yield return Wait.Seconds(FirstLook);

        _lightAnimator.Play(on: true, looped: false);
        // Repeats the animation about every 6 seconds while more than 10 are left. From 20 it
        // plays at 20 and 14, and the loop ends at 8, which leaves room for the closing steps.
        while (_parentWishBase is { GetLeftTime: > 10, IsTimerFinished: false })
        {
            person.Play(new AnimWishSitWathTV());

            // By the wish's own time, which may be ended early.
            yield return _parentWishBase.IeWaitUntilLeft(_parentWishBase.GetLeftTime - LaughTime);
        }

        // The close is counted back from the end: a last animation at 2 seconds, light off at 1.7,
        // pose ended at 0.3. A wish finished by hand has 0.1 left, which is below all three marks.
        yield return _parentWishBase.IeWaitUntilLeft(2);
        person.Play(new AnimWishSitWathTV());
        yield return _parentWishBase.IeWaitUntilLeft(1.7f);
        _lightAnimator.Play(on: false, looped: false);
        yield return _parentWishBase.IeWaitUntilLeft(0.3f);
        animations.StopLoopAction();
        yield return _parentWishBase.IeWaitForTimer();
        GiveSeatBack();
    }

    private IEnumerator IeWatchStanding(LocationPerson person)
    {
        person.Movement.RefreshRotation(Owner.Place);
        person.Character.CharacterAnimations.StopLoopAction();
        yield return null;
        person.Play(new AnimWishWathTVLoop(true));
        _lightAnimator.Play(on: true, looped: true);

        yield return _parentWishBase.IeWaitUntilLeft(2);
        person.Play(new AnimWishWathTVLoop(false));
        yield return _parentWishBase.IeWaitUntilLeft(0.5f);
        _lightAnimator.Play(on: false, looped: false);
        yield return _parentWishBase.IeWaitForTimer();
    }

    private void Borrow(ISittingPosition seat)
    {
        _currentSittingPosition = seat;
        seat.SetWishBusy(Owner);
        seat.OnWishStarted += HandleSeatTaken;
        seat.OnSittingPositionDestroy += HandleSeatGone;
    }

    private void SitDown(LocationPerson person, ISittingPosition seat, Vector2 place)
    {
        _seated = person;
        person.ChangeParentToActivityTransform(seat.GetParentPosition());
        // Movement and walker are stopped before the place is set, so that no walking carries the
        // person off the seat.
        person.Movement.StopMovement();
        person.SwitchWalker(false);
        person.Movement.RefreshRotation(Owner.Place);
        person.Owner.Place = place;
    }

    /// <summary>
    /// May run again after the normal end: the fields are null by then and nothing more happens.
    /// </summary>
    private void GiveSeatBack()
    {
        // Needs the seat that is still in the field, so it must come before the field is cleared.
        StopHearing();
        _currentSittingPosition?.RemoveWishBusy(Owner);
        _currentSittingPosition = null;
        _currentCustomSitPosition?.SetBusy(false);
        _currentCustomSitPosition = null;
        _seated.Alive()?.StepDown();
        _seated = null;
    }

    private void StopHearing()
    {
        if (_currentSittingPosition is not { } seat)
            return;

        seat.OnWishStarted -= HandleSeatTaken;
        seat.OnSittingPositionDestroy -= HandleSeatGone;
    }

    private void HandleSeatTaken()
    {
        // Comes before the announcement, so a further event from the seat can't announce it twice.
        // The seat is still held here and goes back through GiveSeatBack.
        StopHearing();
        OtherWishStartedAbort();
    }

    private void HandleSeatGone(ISittingPosition seat) => HandleSeatTaken();
}
