/*
 * Seats a person on the toilet with the lid held open and the fog playing, then times the paper
 * sound and the standing up by what is left on the timer. Both ends go through GetUp, where
 * _sitingOnToilet tells whether the person had got as far as sitting down.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person sits on the toilet, behind a little cloud. A tap lifts the lid, the next one flushes.</summary>
public sealed class WishToiletSit : WishBox
{
    private const float HeroClimbTime = 0.4f, StandUpTime = 0.5f, PaperTime = 2;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _toilet = null!;
    internal SceneObject _sitOnToiletPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal SittingPositionType _sitingAnimationType = SittingPositionType.Chair1;
    internal Particles _privateFog = null!;
    private bool _sitingOnToilet;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);

        HoldOpen(true);
        Person.ChangeParentToActivityTransform(_toilet);
        Movement.StopMovement();
        Movement.RefreshRotationLookAt(onRightSide: false);
        Person.Play(new AnimSitVariational(_sitingAnimationType));
        _sitingOnToilet = true;
        if (Person.IsHero)
            yield return Wait.Seconds(HeroClimbTime);

        _privateFog.Play();
        Person.SwitchWalker(false);
        Person.Owner.Place = _sitOnToiletPos.Place + OffsetFor(_fixedPositionHolder);
        // With 10 seconds on the timer, the paper is heard after 8 and the sitting animation stops
        // after 9.5, provided the person sits by then.
        yield return IeWaitUntilLeft(PaperTime);
        Owner.GetAbove<ThingSounds>()?.Call("paper");
        yield return IeWaitUntilLeft(StandUpTime);

        Animations.StopLoopAction();
        yield return IeWaitForTimer();
        GetUp();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        // Fog and lid are put right here as well, so they don't depend on what the base class does
        // in an abort.
        _privateFog.Stop();
        HoldOpen(false);
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        GetUp();
    }

    private void GetUp()
    {
        // Somebody stopped on the way there has not sat down yet, so the navigation is not put at
        // the way point.
        if (_sitingOnToilet)
            Movement.PlaceNavOnNearest(_wayPoint.Place);
        _sitingOnToilet = false;
        Person.StepDown();
        _privateFog.Stop();
        HoldOpen(false);
    }
}
