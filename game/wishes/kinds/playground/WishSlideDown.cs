/*
 * Runs a climb-and-slide loop beside a timer. IeLogic starts Activity as a second routine, waits
 * for the timer and for a descent in progress, then stops the loop and leaves the person at the
 * foot. Whoever is not a hero only walks to the ladder and gives up. Subclasses supply the ladder,
 * the foot, the masks and one descent.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A boy climbs up and slides down, again and again.</summary>
public abstract class WishSlideDown : WishPlay
{
    private Routine? _awaiter;
    private bool _isSliding;

    /// <summary>Where it begins to climb.</summary>
    protected abstract SceneObject Ladder { get; }

    protected abstract Vector2 Foot { get; }

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        if (!Person.IsHero)
        {
            yield return Person.IeWalkTo(Ladder.Place + OffsetFor(_fixedPositionHolder));
            Person.StandFacing(_goParent);
            yield return IeGiveUp(new AnimWishSpringSwing(true));
            yield break;
        }

        EnableMasks();
        _awaiter = Run(Activity());
        yield return IeWaitForTimer();

        // Nobody vanishes half-way down.
        yield return Wait.While(() => _isSliding);
        Stop(_awaiter);
        Movement.StopMovement();
        DisableMasks();
        LeaveSlide();
        SetCompleteWish();
    }

    protected override void AbortActivity() => LeaveSlide();

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        Stop(_awaiter);
        // The stopped routine can no longer reach the line that clears the flag.
        _isSliding = false;
        base.AbortWishLogic(aborter);
        DisableMasks();
    }

    protected abstract void EnableMasks();

    protected abstract void DisableMasks();

    /// <summary>One way down, with whatever the slide does meanwhile.</summary>
    protected abstract IEnumerator IeSlide();

    /// <summary>It stands at the foot, also when its time ends half-way.</summary>
    private void LeaveSlide()
    {
        Animations.ResetToIdleImmediate();
        Character.CharacterMask?.SetMaskInteraction(MaskUse.None);
        // Somebody aborted on the first walk to the ladder isn't attached yet, and so isn't moved
        // to the foot.
        if (Person.Owner.Parent == _goParent)
            Movement.PlaceNavOnNearest(Foot);
        Person.StepDown();
    }

    private IEnumerator Activity()
    {
        while (true)
        {
            yield return Person.IeWalkTo(Ladder.Place);
            // The first walk doesn't count as play time: the timer, paused in IeLogic, is released
            // only at the ladder.
            TimerUnPause();
            SetCharInParent();
            Character.CharacterMask?.SetMaskInteraction(MaskUse.Outside);
            Person.Owner.Place = PlayPlace;
            _isSliding = true;
            yield return IeSlide();
            _isSliding = false;
            LeaveSlide();
        }
    }
}
