/*
 * Lets a person hoover: walk up, switch on, raise dust, and stop shortly before the timer ends.
 * Sound and dust are for parents only, while the animation plays for anyone. StopActivity serves
 * both the regular end and StopEffects, and the automatic path does nothing.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Hoovers. Not for a job that goes on by itself: nobody would hold the hoover.</summary>
public sealed class WishVariantCoverClear_Hoover : CoverVariation
{
    private const float SwitchOnTime = 1.3f;

    internal SceneObject _lookAtPosition = null!;
    private readonly Hoover _hoover = new();

    public override IEnumerator AutoWishLogic(LocationPerson locationPerson)
    {
        yield break;
    }

    public override IEnumerator WithPersonLogic(LocationPerson locationPerson)
    {
        yield return IeGoTo(locationPerson, null, isFree: false);
        // The walk to the spot beside the target mustn't use up working time, so the timer rests
        // until the person is there.
        _parentWish.TimerPause();
        yield return locationPerson.IeWalkTo(_lookAtPosition.Place + Vector2.UnitX);
        _parentWish.TimerUnPause();

        Face(_lookAtPosition);
        locationPerson.Play(new AnimWishHoover(true));
        if (IsAdultPerson())
            _hoover.StartSound();
        yield return Wait.Seconds(SwitchOnTime);
        if (IsAdultPerson())
            _hoover.StartDust(locationPerson);
        yield return _parentWish.IeWaitUntilLeft(0.3f);

        _parentWish.KeepPerson();
        _parentWish.EndWork(new AnimWishHoover(false));
        // Called for children too, so Stop has to cope with a hoover that was never started.
        StopActivity();
        yield return _parentWishBase.IeWaitForTimer();
        _parentWish.RemoveAllDirt();
        _parentWish.ReleasePerson();
        WishVariationEnd();
    }

    public bool IsAdultPerson() => _locationPerson is { IsParent: true };

    public void StopActivity() => _hoover.Stop(_locationPerson);

    protected override void StopEffects()
    {
        base.StopEffects();
        StopActivity();
    }
}
