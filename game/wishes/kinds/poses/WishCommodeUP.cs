using System.Collections;

namespace Leaflock.Game;

/// <summary>A person looks into the chest for a moment and is glad.</summary>
public sealed class WishCommodeUP : WishTreasure
{
    internal SceneObject _commodeTr = null!;

    protected override IEnumerator IeLogic()
    {
        yield return IeComeAtLeisure();
        Person.StandFacing(_commodeTr);
        yield return IeCheerOnce();
        SetCompleteWish();
    }
}
