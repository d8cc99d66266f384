/*
 * Has a person work at a computer, with a light that goes on and off with the work. IeLogic begins
 * standing, then tries to borrow a chair with a custom point for the desk: IeTypeSitting uses it,
 * and IeTypeStanding does without. Both come back to the same last look, lights out and
 * completion, timed by what is left. Chair and custom point are held separately, and an abort
 * gives back both.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person works at the computer, and sits down there if the desk has a seat for that.</summary>
public sealed class WishTableWithComputer : WishActivity, IClickWishLaucher
{
    private const float TypingTime = 3.5f, WorkEnds = 10, LastLook = 3, LightsOut = 1;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _table = null!;
    internal SceneObject? _lightToOn;
    internal TriangleZoneVisualiser _triangleZoneVisualiser = null!;
    private BorrowedSeat _currentiSittingPosition = null!;
    private SitingPosition? _currentCustomSitPosition;
    /// <summary>
    /// Kept even when there is no _lightToOn, so a click still has a state to turn over.
    /// </summary>
    private bool _islightOn;

    protected override void OnInitialized()
    {
        base.OnInitialized();

        // Who works there keeps the place in front of the screen, whoever takes the chair.
        _currentiSittingPosition = new BorrowedSeat(Owner, static () => { });
    }

    public void StartOnClick()
    {
        Log.Write("StartOnClick()", this);
        SwithLight(!_islightOn);
    }

    public void SwithLight(bool on)
    {
        _islightOn = on;
        if (_lightToOn is not null)
            _lightToOn.Active = on;
    }

    protected override IEnumerator IeLogic()
    {
        yield return null;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_table);
        Person.SwitchWalker(false);
        Person.Play(new AnimComputer(true));
        yield return Wait.Seconds(0.5f);

        SwithLight(true);
        yield return Wait.Seconds(TypingTime);

        // Three outcomes: no fitting chair means typing on foot; a chair whose point was taken
        // means sitting; a chair whose point can't be had is returned, and the person stays
        // standing until the last look.
        if (!TryBorrowWorkplace(out ISittingPosition? seat))
            yield return IeTypeStanding();
        else if (seat!.TryTakeCustomPoint(_table.Place, Character.CharacterType, ref _currentCustomSitPosition))
            yield return IeTypeSitting(_currentCustomSitPosition!);
        else
            _currentiSittingPosition.Return();

        // Countdown to the end: the motion is played again at 3 s left, the light goes out at 1 s,
        // and the job completes at 0.
        yield return IeWaitUntilLeft(LastLook);
        Person.Play(new AnimComputer(true));
        yield return IeWaitUntilLeft(LightsOut);
        SwithLight(false);
        yield return IeWaitForTimer();
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    /// <summary>
    /// May come at any step. Return and LeavePlace do nothing if there is no chair or point to give
    /// back.
    /// </summary>
    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        SwithLight(false); // it hums as long as it is on
        _currentiSittingPosition.Return();
        LeavePlace();
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);

    /// <summary>A chair that only stands there doesn't count: who types on it can't reach the keys.</summary>
    private bool TryBorrowWorkplace(out ISittingPosition? seat)
    {
        if (_triangleZoneVisualiser.TryToFindSittingPosition(Person, out seat))
        {
            Log.Write("TryToFindSittingPosition :: true", this);
            // The chair is taken before its custom points are looked at; if it has none, the
            // Return below gives it back. That call also covers the case where no chair was found.
            _currentiSittingPosition.Take(seat!);
            if (seat!.TryGetCustomPoints(out _))
                return true;
        }

        Log.Write("TryToFindSittingPosition :: false", this);
        _currentiSittingPosition.Return();
        return false;
    }

    private IEnumerator IeTypeStanding()
    {
        // With 9 s left, the motion starts at 9 and 5.5 and the loop ends at 2.
        while (GetLeftTime > TypingTime)
        {
            Person.Play(new AnimComputer(true));
            yield return IeWaitUntilLeft(GetLeftTime - TypingTime); // by its own time, which may be ended early
        }
    }

    private IEnumerator IeTypeSitting(SitingPosition place)
    {
        Vector2 sitPoint = place.GetPointToSit(Character.CharacterType);
        yield return Person.IeWalkTo(place.GetWayPoint());
        Movement.StopMovement();
        Person.SwitchWalker(false);
        if (place.RefreshRotationDirection)
            Movement.RefreshRotationReverse(sitPoint);
        else
            Movement.RefreshRotation(sitPoint);
        Person.Owner.Place = sitPoint;
        Person.Play(new AnimSitVariational(place.SitType));
        // Sitting stops at 10 s left. After the half second for getting up, about 6.5 s remain for
        // the way back before the last look at 3 s.
        yield return IeWaitUntilLeft(WorkEnds);

        Animations.StopLoopAction();
        yield return Wait.Seconds(0.5f);
        // The chair is free from here, while the custom point stays busy until the person is back
        // at the screen.
        _currentiSittingPosition.Return();
        yield return null;
        // The walker is needed for the way back, then goes off again, as IeLogic had it before.
        Person.SwitchWalker(true);
        yield return Person.IeWalkTo(_wayPoint.Place);
        Person.SwitchWalker(false);
        yield return null;
        LeavePlace();
    }

    /// <summary>
    /// Clearing the field makes a second call harmless, for instance an abort after the person has
    /// already left the chair.
    /// </summary>
    private void LeavePlace()
    {
        _currentCustomSitPosition?.SetBusy(false);
        _currentCustomSitPosition = null;
    }
}
