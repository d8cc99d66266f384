/*
 * Runs a sit from the walk to standing up with the shared steps of SunbedVariation, timed by the
 * parent wish.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person sits on the edge of the sunbed.</summary>
public sealed class WishVariationSunbedSit : SunbedVariation
{
    private const float HeroClimbTime = 0.4f;
    private const float StandUpTime = 0.5f;

    internal SceneObject _sitPos = null!;
    internal SittingPositionType _sittingPositionType = SittingPositionType.Chair;

    protected override SceneObject Place => _sitPos;

    public override IEnumerator AutoWishLogic(LocationPerson locationPerson) => throw new NotImplementedException("A sunbed isn't used without anybody on it");

    public override IEnumerator WithPersonLogic(LocationPerson locationPerson)
    {
        yield return IeWalkThere(locationPerson);

        // Set before the climb, so a break-off during it already counts as being on the bed and
        // gets the person up.
        locationPerson.ChangeParentToActivityTransform(_sunbed);
        Turn(towards: !_directionRight);
        locationPerson.Play(new AnimSitVariational(_sittingPositionType));
        // A hero has 0.4 seconds to climb before being put in place; anybody else is put there at
        // once.
        if (locationPerson.IsHero)
            yield return Wait.Seconds(HeroClimbTime);
        GetOn();

        // The pose ends with half a second left, which is the time for standing up before GetUp
        // moves the person.
        yield return _parentWishBase.IeWaitUntilLeft(StandUpTime);
        locationPerson.Character.CharacterAnimations.StopLoopAction();
        yield return _parentWishBase.IeWaitForTimer();

        GetUp();
        yield return null;
    }
}
