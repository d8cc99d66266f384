using System.Collections;

namespace Leaflock.Game;

/// <summary>A person reaches into the cupboard on the wall. The boys can't.</summary>
public sealed class WishCupboardUp : WishBox
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _cupboard = null!;

    protected override IEnumerator IeLogic()
    {
        yield return IeSetOff();
        yield return IeWalkNearOrFar(_wayPoint.Place);

        ArriveFacing(_cupboard);
        yield return IeRepeat(() => IsHero ? new AnimFail() : new AnimWishCupboardUp(true));

        if (!IsHero)
            Play(new AnimWishCupboardUp(false));
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        SwitchWalker(true);
    }
}
