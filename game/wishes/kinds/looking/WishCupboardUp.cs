using System.Collections;

namespace Leaflock.Game;

/// <summary>A person reaches into the cupboard on the wall. The boys see at once that they can't; the smallest try all the same.</summary>
public sealed class WishCupboardUp : WishBox
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _cupboard = null!;
    private Routine? _calls;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_cupboard);
        if (Person.IsHero)
        {
            Person.Play(new AnimFail());
            _calls = Run(Person.IePassTime()); // perhaps somebody taller comes
            yield return IeWaitForTimer();
            Stop(_calls);
            SetCompleteInVain();
            yield break;
        }

        HoldOpen(Character.CharacterType is CharacterType.Mama or CharacterType.Papa);
        yield return Person.IeRepeat(static () => new AnimWishCupboardUp(true), this);
        Person.EndRepeated(new AnimWishCupboardUp(false));
        HoldOpen(false);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        Stop(_calls);
        HoldOpen(false);
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }
}
