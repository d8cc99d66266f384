/*
 * Cleans a window, by a person or automatically, with the same walk, turn and wiping animation in
 * both. With a person the dirt goes before the timer ends; automatically it goes only afterwards,
 * together with the tools.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Cleans a window, which everybody can.</summary>
public sealed class WishVariantCoverClear_Window : CoverVariation
{
    internal SceneObject? _lookAtPosition;
    internal SceneObject? _usePosition;

    /// <summary>For a window with something before it.</summary>
    internal bool _needToIncreaseByTwo;

    /// <summary>
    /// Answers without looking at the person, so this variation itself turns nobody down.
    /// </summary>
    public override bool CanBeStarted(LocationPerson locationPerson) => true;

    public override IEnumerator WithPersonLogic(LocationPerson locationPerson)
    {
        yield return IeGoTo(locationPerson, _usePosition, isFree: true);
        Face(_lookAtPosition);

        // The first wipe is always seen.
        _parentWish.KeepPerson();
        locationPerson.Play(new AnimRapairClearWindow(true));
        // The person is kept for just this half second; from the release on, the work depends on
        // the timer alone.
        yield return Wait.Seconds(0.5f);
        _parentWish.ReleasePerson();
        yield return _parentWish.IeWaitUntilLeft(1);

        // With 1 still left on the timer, the window is already clean while the rest runs out.
        _parentWish.RemoveAllDirt();
        _parentWish.EndWork(new AnimRapairClearWindow(false));
        yield return _parentWish.IeWaitForTimer();
        WishVariationEnd();
    }

    public override IEnumerator AutoWishLogic(LocationPerson locationPerson)
    {
        yield return IeGoTo(locationPerson, _usePosition, isFree: true);
        Face(_lookAtPosition);
        locationPerson.Play(new AnimRapairClearWindow(true));
        // The flag changes the tools of the automatic path only; with a person no tools are shown.
        PlayRepairToolsPfx(_needToIncreaseByTwo);
        _parentWish.ShowAutoWishViewAndStopPersonLaunchActivity(new AnimRapairClearWindow(false));
        yield return _parentWish.IeWaitForTimer();

        StopTools();
        _parentWish.RemoveAllDirt();
        WishVariationEnd();
    }
}
