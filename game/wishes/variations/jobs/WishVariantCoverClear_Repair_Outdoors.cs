/*
 * Runs the garden repair with the drill, either by a person or automatically. IeDrill brings the
 * person to the place and starts the animation for both paths; each then waits 0.3 seconds before
 * showing its tools, and stops them before the dirt goes.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Repairs something in the garden.</summary>
public sealed class WishVariantCoverClear_Repair_Outdoors : CoverVariation
{
    internal SceneObject? _lookAtPosition;
    internal SceneObject? _wishUsePosition;

    /// <summary>An effect of the scene that goes when the work is broken off.</summary>
    internal Particles? _pFXRepair;

    public override IEnumerator WithPersonLogic(LocationPerson locationPerson)
    {
        yield return IeDrill(locationPerson);
        yield return Wait.Seconds(0.3f);
        PlayToolsBehindPerson(_parentWish.OffsetForParticle);
        yield return _parentWish.IeWaitUntilLeft(0.2f);

        _parentWish.KeepPerson();
        // The work ends with 0.2 left, but the person is kept until the timer has run out and only
        // then released.
        _parentWish.EndWork(new AnimRapairDirtKitchenDril(false));
        StopTools();
        _parentWish.RemoveAllDirt();
        yield return _parentWish.IeWaitForTimer();
        _parentWish.ReleasePerson();
        WishVariationEnd();
    }

    public override IEnumerator AutoWishLogic(LocationPerson locationPerson)
    {
        yield return IeDrill(locationPerson);
        // The closing animation is handed over before the tools appear, so the tools' 0.3 seconds
        // run after the view is shown.
        _parentWish.ShowAutoWishViewAndStopPersonLaunchActivity(new AnimRapairDirtKitchenDril(false));
        yield return Wait.Seconds(0.3f);
        PlayRepairToolsPfx();
        yield return _parentWish.IeWaitForTimer();

        StopTools();
        _parentWish.RemoveAllDirt();
        WishVariationEnd();
    }

    /// <summary>
    /// The regular ends stop only the tools; the scene's effect is stopped here.
    /// </summary>
    protected override void StopEffects()
    {
        base.StopEffects();
        _pFXRepair?.Stop();
    }

    private IEnumerator IeDrill(LocationPerson person)
    {
        yield return IeGoTo(person, _wishUsePosition, isFree: false);
        Face(_lookAtPosition);
        person.Play(new AnimRapairDirtKitchenDril(true));
    }
}
