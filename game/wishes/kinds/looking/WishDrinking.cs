using System.Collections;

namespace Leaflock.Game;

/// <summary>A person has a drink at the bar.</summary>
public sealed class WishDrinking : WishActivity
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _table = null!;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_table);
        Person.SwitchWalker(false);
        yield return Person.IeRepeat(static () => new AnimWishDrinking(true), this);

        Person.EndRepeated(new AnimWishDrinking(false));
        yield return Wait.EndOfFrame;
        Movement.PlaceNavOnNearest(_wayPoint.Place);
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);
}
