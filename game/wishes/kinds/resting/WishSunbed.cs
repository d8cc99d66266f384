/*
 * Lets a person rest in one of several variations, or shrug until the timer has run out if none
 * takes it. IeLogic makes that choice and hands back the matching routine, and the chosen
 * variation is kept in a field so that an abort can reach it. The shrugging starts a second
 * routine, which has to be stopped separately.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person sits or lies down on a bed, just as it likes. Whom it doesn't suit shrugs.</summary>
public sealed class WishSunbed : WishActivity
{
    internal SceneObject _wayPoint = null!;
    internal bool _directionRight;
    internal SceneObject? _sunbed;
    internal SceneObject? _sleepPos;
    internal WishVariationBase[] _wishVariations = [];
    internal int _defSortingOrder;
    private WishVariationBase? _processVariationBase;
    private Routine? _waiting;

    public bool TryGetWishVariation(out WishVariationBase? variation, LocationPerson person) => _wishVariations.TryPickFor(person, out variation);

    /// <summary>
    /// Only asks whether some variation would take the person, without choosing one. With no
    /// variations it suits nobody.
    /// </summary>
    internal override bool Suits(LocationPerson person)
    {
        foreach (WishVariationBase variation in _wishVariations)
            if (variation.CanBeStarted(person))
                return true;
        return false;
    }

    /// <summary>
    /// Has no yield of its own, so the choice is made as soon as it is called, before the returned
    /// routine waits for the end of the frame.
    /// </summary>
    protected override IEnumerator IeLogic()
    {
        if (!TryGetWishVariation(out WishVariationBase? variation, Person))
            return IeFail();

        _processVariationBase = variation;
        return IeRest(variation!);
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        Stop(_waiting);
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        _processVariationBase?.AbortProcess(); // while it still sees the person on its bed
        _processVariationBase = null;
        Person.StepDown();
    }

    private IEnumerator IeRest(WishVariationBase variation)
    {
        yield return Wait.EndOfFrame;
        yield return variation.WithPersonLogic(Person);
        SetCompleteWish();
    }

    private IEnumerator IeFail()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);

        Person.Play(new AnimFail());
        Movement.StopMovement();
        Person.SwitchWalker(false);
        // Runs beside the timer and doesn't end with it, so it is stopped below, or in
        // AbortWishLogic if the wish is cut short.
        _waiting = Run(Person.IePassTime());
        yield return IeWaitForTimer();
        Stop(_waiting);

        Person.SwitchWalker(true);
        SetCompleteInVain();
    }
}
