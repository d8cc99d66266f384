/*
 * Plays the bath as a cleaning job in two coroutines, one for a person at work and one for the
 * automatic job. Both begin with IeGetIn, then follow the job's timer to start the effect, remove
 * the dirt and end the variation. The automatic one also shows tools, which it has to stop itself.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Scrubs a bathtub by taking a bath in it.</summary>
public sealed class WishVariantCoverClearBathtub : CoverVariation
{
    internal SceneObject? _lookAtPosition;
    internal SceneObject _wishPosition = null!;

    /// <summary>Shortly before the tub is clean.</summary>
    internal Particles? _particleFX;

    public override IEnumerator WithPersonLogic(LocationPerson locationPerson)
    {
        yield return IeGetIn(locationPerson);
        yield return _parentWish.IeWaitUntilLeft(1.2f);
        _particleFX?.Play();
        // The effect starts with 1.2 left and the dirt goes at 0.9, so the effect already runs for
        // 0.3 when the tub changes.
        yield return _parentWish.IeWaitUntilLeft(0.9f);

        _parentWish.RemoveAllDirt();
        _parentWish.KeepPerson();
        _parentWish.EndWork(new AnimWishTakeBath(false));
        yield return _parentWish.IeWaitForTimer();
        _parentWish.ReleasePerson();
        WishVariationEnd();
    }

    public override IEnumerator AutoWishLogic(LocationPerson locationPerson)
    {
        yield return IeGetIn(locationPerson);
        PlayRepairToolsPfx();
        _parentWish.ShowAutoWishViewAndStopPersonLaunchActivity(new AnimWishTakeBath(false));
        yield return _parentWish.IeWaitUntilLeft(1.2f);
        StopTools();
        _particleFX?.Play();
        yield return _parentWish.IeWaitUntilLeft(0.9f);

        _parentWish.RemoveAllDirt();
        yield return _parentWish.IeWaitForTimer();
        WishVariationEnd();
    }

    /// <summary>
    /// Leaves the bath animation running; each caller hands on AnimWishTakeBath(false) to end it.
    /// </summary>
    private IEnumerator IeGetIn(LocationPerson person)
    {
        yield return IeGoTo(person, _wishPosition, isFree: false);
        Face(_lookAtPosition);
        yield return Wait.EndOfFrame;
        person.Play(new AnimWishTakeBath(true));
    }
}
