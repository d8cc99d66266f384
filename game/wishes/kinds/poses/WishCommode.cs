using System.Collections;

namespace Leaflock.Game;

/// <summary>A person finds treasures in a chest, and is glad of each.</summary>
public sealed class WishCommode : WishBox
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _commodeTr = null!;
    private bool _hasFound;

    public void UseCommode(bool on) => HoldOpen(on);

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);

        TimerUnPause();
        Person.StandFacing(_commodeTr);
        UseCommode(true);
        _hasFound = false;
        yield return Person.IeRepeat(FindSomething, this);

        UseCommode(false);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        UseCommode(false);
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }

    private Anim FindSomething()
    {
        _hasFound = !_hasFound;
        if (_hasFound)
            return new AnimRandomJoy();

        Owner.GetAbove<ThingSounds>()?.Call("play");
        return new AnimSearchInTheBox();
    }
}
