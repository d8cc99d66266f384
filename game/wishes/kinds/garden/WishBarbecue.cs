/*
 * Brings a person to a spot beside the grill, where they either grill until the timer runs out or
 * fail and abort, depending on their character type. While they grill, each BarbecuePlus event of
 * their animation lays on a fresh piece of meat, which changes its picture halfway and is then
 * taken off. _heard keeps the animations listened to and also marks that the grill is lit.
 * CoolDown undoes all this, at the regular end as well as on an abort.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person grills. Whoever isn't allowed to only comes, shrugs and goes.</summary>
public sealed class WishBarbecue : WishActivity
{
    private const float DurationOfMeatCooking = 1.05f;
    private static readonly Vector2 _sizzle = new(0.085f);

    internal SceneObject _wayPoint = null!;
    internal SceneObject _bbq = null!;
    internal SceneObject _standPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;

    /// <summary>The cold grill; below it lies the glow.</summary>
    internal Sprite _grillSprite = null!;
    internal Sprite _meat = null!;

    /// <summary>From raw to done.</summary>
    internal List<Picture> _meatSprites = [];

    /// <summary>Empty lets everybody.</summary>
    internal CharacterType[] _charactersCanUse = [];
    private CharacterAnimations? _heard;
    private Routine? _browning;
    private Tween? _sizzling;

    public bool CanUseBed(CharacterType characterType) => _charactersCanUse.Length == 0 || _charactersCanUse.Contains(characterType);

    protected override IEnumerator IeLogic() => CanUseBed(Character.CharacterType) ? IeGrill() : IeFail();

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        // An abort may come during the walk, before anything is lit. CoolDown then only takes the
        // meat off, as _heard is null.
        CoolDown();
        base.AbortWishLogic(aborter);
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        // Only IeGrill puts the person under the grill, once the walk is over. Somebody aborted on
        // the way there needs no new place.
        if (Person.Owner.Parent == _bbq)
            Movement.PlaceNavOnNearest(_wayPoint.Place);
        Person.StepDown();
    }

    private IEnumerator IeGrill()
    {
        // The timer stands still during the walk, so that a long way takes nothing from the
        // grilling.
        TimerPause();
        yield return Wait.EndOfFrame;
        Vector2 place = _standPos.Place + OffsetFor(_fixedPositionHolder);
        yield return Person.IeWalkTo(place);

        TimerUnPause();
        Person.ChangeParentToActivityTransform(_bbq);
        Person.StandFacing(_bbq);
        Person.SwitchWalker(false);
        Person.Play(new AnimWishBarbecue(true));
        // Kept in a field, because CoolDown has to unsubscribe from the very object that was
        // subscribed to here.
        _heard = Animations;
        _heard.OnAnimationEvent += HandleAnimEvents;
        Light(true);
        yield return IeWaitForTimer();

        Person.Play(new AnimWishBarbecue(false));
        yield return Wait.Seconds(0.1f);
        CoolDown();
        Movement.PlaceNavOnNearest(place);
        Person.StepDown();
        SetCompleteWish();
    }

    private IEnumerator IeFail()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_standPos.Place + OffsetFor(_fixedPositionHolder));
        Person.StandFacing(_bbq);
        yield return Wait.Seconds(0.5f);
        Person.Play(new AnimFail());
        yield return Wait.Seconds(3);
        // The refusal ends as an abort by the person themselves, so it doesn't count as a
        // completed wish.
        SetAbortWish(Person);
    }

    private void HandleAnimEvents(AnimEventType type)
    {
        if (type != AnimEventType.BarbecuePlus)
            return;

        // The last piece may still lie there when the next event comes. Its routine has to stop
        // first, or it would brown the new piece too early.
        TakeOffMeat();
        _meat.Picture = _meatSprites[0];
        _meat.Owner.Active = true;
        // The last picture comes after 1.05 / 2 = 0.525 seconds. The punch lasts the whole 1.05,
        // and its completion takes the meat off.
        _browning = Run(ChangeSprite(DurationOfMeatCooking));
        _sizzling = _meat.Owner.PunchPlace(_sizzle, DurationOfMeatCooking).OnComplete(TakeOffMeat);
    }

    private IEnumerator ChangeSprite(float time)
    {
        yield return Wait.Seconds(time / 2);
        _meat.Picture = _meatSprites[^1];
    }

    private void TakeOffMeat()
    {
        Stop(_browning);
        _sizzling.KillIfValid(complete: true);
        _meat.Owner.Active = false;
    }

    private void CoolDown()
    {
        TakeOffMeat();
        if (_heard is null)
            return;

        // Reached once for each lighting, so the closing sound isn't repeated when CoolDown is
        // called again.
        _heard.OnAnimationEvent -= HandleAnimEvents;
        _heard = null;
        Light(false);
    }

    private void Light(bool on)
    {
        _grillSprite.Enabled = !on;
        Owner.GetAbove<ThingSounds>()?.Call(on ? "open" : "close");
    }
}
