using System.Collections;

namespace Leaflock.Game;

/// <summary>A person sees the toy stove steam and is glad.</summary>
public sealed class WishStove : WishBox
{
    private const float JoyTime = 1.5f;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _stoveTr = null!;

    public void UseCommode(bool on) => HoldOpen(on);

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_stoveTr);
        UseCommode(true);
        Animations.JoyRandom();
        yield return Wait.Seconds(JoyTime);

        UseCommode(false);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        UseCommode(false);
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }
}
