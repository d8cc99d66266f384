/*
 * Seats a person in the car and keeps the pedals active until the timer has run out. Both ends go
 * through GetOut, while a tap only calls the sound and leaves the ride alone.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person drives the pedal car on the spot. Tapped, it hoots.</summary>
public sealed class WishSitInCar : WishActivity, IClickWishLaucher
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _pointInCar = null!;
    internal SceneObject _lookPoint = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;

    /// <summary>Shown and heard while somebody pedals.</summary>
    internal SceneObject _pedals = null!;

    public void StartOnClick() => Owner.GetAbove<ThingSounds>()?.Call("play");

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_lookPoint);
        Person.GetOn(_pointInCar, _pointInCar.Place + OffsetFor(_fixedPositionHolder), new AnimWishSit(true));
        // Getting in uses the tap's own method, so a change to what a tap does is also heard here.
        StartOnClick();
        _pedals.Active = true;
        yield return IeWaitForTimer();

        Animations.ResetToIdleImmediate();
        GetOut();
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        GetOut();
    }

    /// <summary>
    /// Pedals go off before the person leaves. An abort on the way there comes through here too,
    /// when they were not yet switched on.
    /// </summary>
    private void GetOut()
    {
        _pedals.Active = false;
        Person.GetOff(_pointInCar, _wayPoint);
    }
}
