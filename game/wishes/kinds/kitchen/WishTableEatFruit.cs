/*
 * Walks a person to the fruit stand, loops the eating motion until the timer is over, then gives
 * the walker back and completes.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person eats fruit at the stand.</summary>
public sealed class WishTableEatFruit : WishActivity
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _table = null!;

    protected override IEnumerator IeLogic()
    {
        yield return null;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_table);
        Person.SwitchWalker(false);
        Person.Play(new AnimWishTableEatFruitLoop(true));
        yield return IeWaitForTimer();

        Person.Play(new AnimWishTableEatFruitLoop(false));
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    /// <summary>
    /// An abort cuts off IeLogic before its own switch, so the walker comes back on here.
    /// </summary>
    protected override void AbortActivity() => Person.SwitchWalker(true);
}
