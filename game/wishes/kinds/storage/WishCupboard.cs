using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person opens the cupboard, looks for something and closes it again. A tap opens and closes it too.</summary>
public sealed class WishCupboard : WishDoor
{
    private const float HandleTime = 0.3f;
    private const float OpeningTime = 1;

    internal SceneObject _cupboard = null!;
    internal SceneObject _useCupboardPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;

    /// <summary>The boys have to reach up for it.</summary>
    internal bool _highDrawer;

    /// <summary>A door always does the opposite of what it did last; while it swings nothing else happens.</summary>
    public override void OpenBox(bool on)
    {
        if (_inDoorAnimation)
            return;

        base.OpenBox(on);
        if (_animatedDoor is not null)
            PlayAnimatedDoor();
    }

    protected override IEnumerator IeLogic()
    {
        Close();
        Vector2 place = _useCupboardPos.Place + OffsetFor(_fixedPositionHolder);
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(place);

        Person.StandFacing(_cupboard);
        Person.Owner.Place = place;
        if (Person.IsHero)
            yield return IeSearch();
        else
            yield return IeTidy();

        Close();
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        Close();
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }

    private IEnumerator IeSearch()
    {
        Person.Play(new AnimOpen());
        yield return Wait.Seconds(HandleTime);
        OpenBox(true);
        yield return Wait.Seconds(OpeningTime);

        Person.Play(_highDrawer ? new AnimSearchInTheBoxUpLoop(true) : new AnimSearchInTheBoxLoop(true));
        yield return IeWaitForTimer();

        Person.Play(new AnimClose());
        yield return Wait.Seconds(HandleTime);
    }

    private IEnumerator IeTidy()
    {
        Person.TidyDrawer(true);
        yield return Wait.Seconds(HandleTime);
        OpenBox(true);
        yield return IeWaitUntilLeft(HandleTime);

        Person.TidyDrawer(false);
        yield return IeWaitForTimer();
    }

    /// <summary>A child may have shut it meanwhile, and what is shut stays so.</summary>
    private void Close()
    {
        if (_inDoorAnimation)
            ShutDoor();
        if (_animatedDoorIsOpen)
            OpenBox(false);
        else
            base.OpenBox(false);
    }
}
