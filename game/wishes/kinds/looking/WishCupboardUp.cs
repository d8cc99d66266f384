using System.Collections;

namespace Leaflock.Game;

/// <summary>A person reaches into the cupboard on the wall. The boys can't.</summary>
public sealed class WishCupboardUp : WishBox
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _cupboard = null!;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_cupboard);
        yield return Person.IeRepeat(() => Person.IsHero ? new AnimFail() : new AnimWishCupboardUp(true), this);

        if (!Person.IsHero)
            Person.Play(new AnimWishCupboardUp(false));
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }
}
