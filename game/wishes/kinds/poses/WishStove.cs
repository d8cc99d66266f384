using System.Collections;

namespace Leaflock.Game;

/// <summary>A person sees the toy stove steam and is glad.</summary>
public sealed class WishStove : WishTreasure
{
    internal SceneObject _stoveTr = null!;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_stoveTr);
        yield return IeCheerOnce();
        SetCompleteWish();
    }
}
