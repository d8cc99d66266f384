using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The mother puts on make-up at the dressing table; everybody else just looks into its mirror.</summary>
public sealed class WishLookInToiletTable : WishBox
{
    private const float PutAwayTime = 0.5f;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _mirror = null!;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        Vector2 wayPoint = _wayPoint.Place;
        yield return Person.IeWalkTo(wayPoint);

        Person.StandFacing(_mirror);
        HoldOpen(true);
        PlayAnimation(Character.CharacterType, true);
        yield return IeWaitForTimer();

        PlayAnimation(Character.CharacterType, false);
        HoldOpen(false);
        yield return Wait.Seconds(PutAwayTime);
        Movement.PlaceNavOnNearest(wayPoint);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        HoldOpen(false);
        Character.CharacterSkinController.RemoveAllProps();
    }

    private void PlayAnimation(CharacterType person, bool on) =>
        Person.Play(person == CharacterType.Mama ? new AnimWishDoMakeup(on) : new AnimWishLookInMirror(on));
}
