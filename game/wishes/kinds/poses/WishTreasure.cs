using System.Collections;

namespace Leaflock.Game;

/// <summary>Something that is open as long as somebody is glad of what is in it.</summary>
public abstract class WishTreasure : WishBox
{
    private const float JoyTime = 1.5f;

    internal SceneObject _wayPoint = null!;

    public void UseCommode(bool on) => HoldOpen(on);

    protected override void AbortActivity()
    {
        UseCommode(false);
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }

    /// <summary>A long way there costs no time.</summary>
    protected IEnumerator IeComeAtLeisure()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);
        TimerUnPause();
    }

    protected IEnumerator IeCheerOnce()
    {
        UseCommode(true);
        Animations.JoyRandom();
        yield return Wait.Seconds(JoyTime);
        UseCommode(false);
    }
}
