using System.Collections;

namespace Leaflock.Game;

/// <summary>A person finds one treasure after the other in a chest, and is glad of each.</summary>
public sealed class WishCommode : WishTreasure
{
    internal SceneObject _commodeTr = null!;
    private bool _hasFound;

    protected override IEnumerator IeLogic()
    {
        yield return IeComeAtLeisure();
        Person.StandFacing(_commodeTr);
        UseCommode(true);
        _hasFound = false;
        yield return Person.IeRepeat(FindSomething, this);

        UseCommode(false);
        SetCompleteWish();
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
