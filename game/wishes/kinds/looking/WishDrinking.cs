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
        Play(new AnimWishDrinking(true));
        SwitchWalker(false);
        yield return IeWaitForTimer();

        Play(new AnimWishDrinking(false));
        yield return Wait.EndOfFrame;
        Movement.PlaceNavOnNearest(_wayPoint.Place);
        SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortActivity() => SwitchWalker(true);
}
