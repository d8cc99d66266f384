using System.Collections;

namespace Leaflock.Game;

/// <summary>A person has a drink at the bar.</summary>
public sealed class WishDrinking : WishActivity
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _table = null!;

    protected override IEnumerator IeLogic()
    {
        yield return IeSetOff();
        yield return IeWalkNearOrFar(_wayPoint.Place);

        ArriveFacing(_table);
        SwitchWalker(false);
        yield return IeRepeat(static () => new AnimWishDrinking(true));

        Play(new AnimWishDrinking(false));
        yield return Wait.EndOfFrame;
        Movement.PlaceNavOnNearest(_wayPoint.Place);
        SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortActivity() => SwitchWalker(true);
}
