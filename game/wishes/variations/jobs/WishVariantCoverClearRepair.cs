/*
 * Runs a repair whose stages hang on the time left on the job's timer. Both paths begin with
 * IeDrill; with a person the drill gives way to work by hand, while the automatic path keeps its
 * tools until the timer ends. StopEffects also stops the scene's own particles when the base class
 * asks for it.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Repairs something in the kitchen: first with the drill, then by hand.</summary>
public sealed class WishVariantCoverClearRepair : CoverVariation
{
    internal SceneObject? _lookAtPosition;
    internal SceneObject _usePosition = null!;

    // Effects of the scene that go with the damage.
    internal Particles? _pFXClean;
    internal Particles? _pFXRapair;

    public override IEnumerator WithPersonLogic(LocationPerson locationPerson)
    {
        yield return IeDrill(locationPerson);
        PlayToolsBehindPerson(Vector3.UnitY);
        yield return _parentWish.IeWaitUntilLeft(2);

        StopTools();
        locationPerson.Play(new AnimRapairDirtKitchenDril(false));
        yield return _parentWish.IeWaitUntilLeft(1.5f);
        // With 0.1 or less left, say 0.05, the work by hand is left out, as it would be ended
        // almost as soon as it began.
        if (_parentWish.GetLeftTime > 0.1f)
            locationPerson.Play(new AnimRapairDirtKitchen(true));
        yield return _parentWish.IeWaitUntilLeft(0.7f);

        _parentWish.KeepPerson();
        _parentWish.EndWork(new AnimRapairDirtKitchen(false));
        _parentWish.RemoveAllDirt();
        yield return _parentWish.IeWaitForTimer();
        _parentWish.ReleasePerson();
        WishVariationEnd();
    }

    public override IEnumerator AutoWishLogic(LocationPerson locationPerson)
    {
        yield return IeDrill(locationPerson);
        PlayRepairToolsPfx();
        _parentWish.ShowAutoWishViewAndStopPersonLaunchActivity(new AnimRapairDirtKitchenDril(false));
        yield return _parentWish.IeWaitForTimer();

        StopTools();
        _parentWish.RemoveAllDirt();
        StopParticles();
        WishVariationEnd();
    }

    /// <summary>
    /// Called at the end of the automatic path and from StopEffects; either effect may be missing.
    /// </summary>
    public void StopParticles()
    {
        _pFXRapair?.Stop();
        _pFXClean?.Stop();
    }

    protected override void StopEffects()
    {
        base.StopEffects();
        StopParticles();
    }

    /// <summary>
    /// Returns 0.3 seconds after the drill animation has begun, so callers show their tools only
    /// then.
    /// </summary>
    private IEnumerator IeDrill(LocationPerson person)
    {
        yield return IeGoTo(person, _usePosition, isFree: true);
        Face(_lookAtPosition);
        person.Play(new AnimRapairDirtKitchenDril(true));
        yield return Wait.Seconds(0.3f);
    }
}
