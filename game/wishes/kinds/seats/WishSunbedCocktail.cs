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

        Person.ChangeParentToActivityTransform(_sunbed);
        Movement.StopMovement();
        Movement.RefreshRotationLookAt(_directionRight);
        Person.SwitchWalker(false);
        Person.Owner.Place = _liePos.Place + OffsetFor(_fixedPositionHolder);
        Person.Play(new AnimWishSunbedCocktail(true));
        yield return IeWaitForTimer();

        Person.Play(new AnimWishSunbedCocktail(false));
        Person.StepDown();
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        if (Person.Owner.Parent != _sunbed)
            return;

        Movement.PlaceNavOnNearest(_wayPoint.Place);
        Person.StepDown();
    }
}
