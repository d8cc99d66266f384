using System.Collections;

namespace Leaflock.Game;

/// <summary>A person dries its hands.</summary>
public sealed class WishDryHandsWithTowel : WishActivity
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _towel = null!;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_towel);
        Person.SwitchWalker(false);
        Person.Play(new AnimWishTowelWipeHandsLoop(true));
        yield return IeWaitForTimer();

        Person.Play(new AnimWishTowelWipeHandsLoop(false));
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }
}
