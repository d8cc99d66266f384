using System.Collections;

namespace Leaflock.Game;

/// <summary>The baby is put into its cot and stays there. Everybody else plays with it, or finds the cot empty.</summary>
public sealed class WishBabyOnBed : WishActivity, IClickWishLaucher
{
    private const float BeforeLastJoy = 2, LastJoy = 3;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _wishTr = null!;
    internal BabyOnBedHolder _babyOnBedHolder = null!;

    /// <summary>Hang over the bed; a tap sets them going.</summary>
    internal SimpleItemAnimator?[] _toyAnimator = [];

    public void StartOnClick()
    {
        foreach (SimpleItemAnimator? toy in _toyAnimator)
            toy?.Play();
        Owner.GetAbove<ThingSounds>()?.Call("play");
    }

    public bool TryInteractWithBaby(out LocationPerson? baby)
    {
        baby = _babyOnBedHolder.LocationPerson;
        return _babyOnBedHolder.HasBaby;
    }

    internal override bool Suits(LocationPerson person) => _babyOnBedHolder.HasBaby || _babyOnBedHolder.CanSetInBed(person.Character.CharacterType);

    protected override IEnumerator IeLogic() => _babyOnBedHolder.CanSetInBed(Character.CharacterType) ? IeLogicBaby() : IeLogicVisitor();

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();

        // Tapped, it stays where it is: only who lifts it takes it out.
        if (_babyOnBedHolder.LocationPerson == Person)
            Person.Play(new AnimWishSit(true));
        else
            Person.SwitchWalker(true);
    }

    private IEnumerator IeLogicBaby()
    {
        yield return IeCome();
        _babyOnBedHolder.SetOnBedBaby(Person);
        yield return IeWaitForTimer();
        SetCompleteWish();
    }

    private IEnumerator IeLogicVisitor()
    {
        yield return IeCome();
        if (!TryInteractWithBaby(out _))
        {
            yield return IeRefuse();
            yield break;
        }

        yield return Person.IeRepeat(PlayWithBaby, this);
        yield return Wait.Seconds(BeforeLastJoy);
        _babyOnBedHolder.PlayJoy();
        yield return Wait.Seconds(LastJoy);
        SetCompleteWish();
    }

    private Anim PlayWithBaby()
    {
        _babyOnBedHolder.PlayJoy();
        return new AnimDraff();
    }

    private IEnumerator IeCome()
    {
        TimerPause();
        yield return Person.IeWalkTo(_wayPoint.Place);
        TimerUnPause();
        Person.StandFacing(_wishTr);
    }
}
