/*
 * Lays a person on the sunbed for the whole timer: walk up, GetOn, wait, GetOff. Both the normal
 * end and the abort leave through GetOff with the same sunbed and way point.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person lies in the sun with a cold drink.</summary>
public sealed class WishSunbedCocktail : WishActivity
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _sunbed = null!;
    internal SceneObject _liePos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal bool _directionRight;

    protected override IEnumerator IeLogic()
    {
        yield return null;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.GetOn(_sunbed, _liePos.Place + OffsetFor(_fixedPositionHolder), new AnimWishSunbedCocktail(true), _directionRight);
        yield return IeWaitForTimer();

        Person.Play(new AnimWishSunbedCocktail(false));
        Person.GetOff(_sunbed, _wayPoint);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        // An abort skips the closing cocktail animation, so whatever props the person holds are
        // removed directly.
        Character.CharacterSkinController.RemoveAllProps();
        Person.GetOff(_sunbed, _wayPoint);
    }
}
