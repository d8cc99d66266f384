using System.Collections;

namespace Leaflock.Game;

/// <summary>A person reaches into the cupboard on the wall. The boys can't.</summary>
public sealed class WishCupboardUp : WishActivity, IClickWishLaucher
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _cupboard = null!;
    internal SceneObject? _boxOpenGO;
    internal SceneObject? _boxClosedGO;
    private bool _boxIsOpen;

    public void StartOnClick() => OpenBox(!_boxIsOpen);

    public void OpenBox(bool on) => _boxIsOpen = TwoLooks.Show(on, _boxOpenGO, _boxClosedGO);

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
