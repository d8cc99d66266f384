using System.Collections;

namespace Leaflock.Game;

/// <summary>A person looks into the chest for a moment and is glad.</summary>
public sealed class WishCommodeUP : WishBox
{
    private const float JoyTime = 1.5f;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _commodeTr = null!;

    public void UseCommode(bool on) => HoldOpen(on);

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);

        TimerUnPause();
        Person.StandFacing(_commodeTr);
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
