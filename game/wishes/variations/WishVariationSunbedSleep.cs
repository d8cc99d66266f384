/*
 * Runs a nap from the walk to getting up with the shared steps of SunbedVariation. Unlike the sit,
 * it takes the person off the bed shortly before the timer ends and waits out the rest beside it.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person has a nap on the sunbed.</summary>
public sealed class WishVariationSunbedSleep : SunbedVariation
{
    private const float LieDownTime = 0.4f;
    private const float WakeUpTime = 0.3f;
    private const float GetUpTime = 0.05f;

    internal SceneObject _sleepPos = null!;

    protected override SceneObject Place => _sleepPos;

    public override IEnumerator AutoWishLogic(LocationPerson locationPerson)
    {
        yield break;
    }

    public override IEnumerator WithPersonLogic(LocationPerson locationPerson)
    {
        yield return IeWalkThere(locationPerson);

        Turn(towards: _directionRight);
        locationPerson.Play(new AnimWishLie(true));
        yield return Wait.Seconds(LieDownTime);
        GetOn();

        // Waking starts at 0.3 seconds left and GetUp follows at 0.05, which gives the animation a
        // quarter of a second.
        yield return _parentWishBase.IeWaitUntilLeft(WakeUpTime);
        locationPerson.Play(new AnimWishLie(false));
        yield return _parentWishBase.IeWaitUntilLeft(GetUpTime);

        GetUp();
        yield return _parentWishBase.IeWaitForTimer();
    }
}
