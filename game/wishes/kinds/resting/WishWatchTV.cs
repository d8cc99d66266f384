/*
 * Walks a person to the television, where it either follows the first variation that takes it or
 * dances while the light flickers. LeaveVariation ends the tie to a variation, both after a normal
 * run and in an abort. After a dance the light goes dark in a routine that outlives the wish, so a
 * tap or a new start has to stop that routine first.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The parents sit down before the television, the children dance to it. A tap lets it flicker.</summary>
public sealed class WishWatchTV : WishActivity, IClickWishLaucher
{
    private const float AfterTime = 0.3f;

    internal SceneObject _wayPoint = null!;
    internal SceneObject? _parentTr;
    internal SceneObject? _watchTVPos;
    internal bool _directionRight;
    internal LightAnimator _lightAnimator = null!;
    internal WishVariationBase[] _wishVariations = [];
    private WishVariationBase? _processVariationBase;
    private Routine? _goesDark;

    public void StartOnClick()
    {
        // Otherwise a darkening still waiting from the last dance would put out the flicker
        // started here.
        Stop(_goesDark);
        _lightAnimator.Play(on: true, looped: false);
    }

    public bool TryGetWishVariation(out WishVariationBase? variation, LocationPerson person)
    {
        // The first match wins, so the order of the array decides when several would take the
        // person.
        variation = Array.Find(_wishVariations, variation => variation.CanBeStarted(person));
        return variation is not null;
    }

    protected override IEnumerator IeLogic()
    {
        Stop(_goesDark);
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        if (TryGetWishVariation(out WishVariationBase? variation, Person))
            yield return IeWatch(variation!);
        else
            yield return IeDance();
        Character.CharacterSkinController.RemoveAllProps();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        // The handler is taken off before AbortProcess runs, so an event raised in there can't
        // abort this wish a second time.
        LeaveVariation()?.AbortProcess();
        _lightAnimator.Play(on: false, looped: false);
    }

    protected override void AbortActivity()
    {
        Movement.StopMovement();
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }

    private IEnumerator IeWatch(WishVariationBase variation)
    {
        // Set before the variation starts, so that an abort in the middle of it finds it.
        _processVariationBase = variation;
        variation.OnOtherWishStartedAbort += HandleOtherWishStarted;
        yield return variation.WithPersonLogic(Person);
        LeaveVariation();
    }

    private IEnumerator IeDance()
    {
        Movement.StopMovement();
        Movement.RefreshRotationLookAt(_directionRight);
        Person.Play(new AnimDanceLoop(true));
        float flicker = _lightAnimator.Play(on: true, looped: true);
        // Play answers a length in seconds: with a flicker of 2, the dance ends when 2 seconds are
        // left, and the wish goes on until 0.3 are left.
        yield return IeWaitUntilLeft(flicker);

        Person.Play(new AnimDanceLoop(false));
        yield return IeWaitUntilLeft(0.3f);
        Log.Write("PlayNotVariant", this);
        // Not waited for, since the wish completes right after this.
        _goesDark = Run(IeGoDark());
    }

    /// <summary>Children leave it on. It flickers for a moment longer, but not for ever.</summary>
    private IEnumerator IeGoDark()
    {
        yield return Wait.Seconds(AfterTime);
        _lightAnimator.Play(on: false, looped: false);
    }

    /// <summary>
    /// Answers the variation it let go, or null if none was running, so a second call does nothing.
    /// </summary>
    private WishVariationBase? LeaveVariation()
    {
        WishVariationBase? last = _processVariationBase;
        if (last is not null)
            last.OnOtherWishStartedAbort -= HandleOtherWishStarted;
        _processVariationBase = null;
        return last;
    }

    private void HandleOtherWishStarted() => SetAbortWish(LocationPerson);
}
