using System.Collections;

namespace Leaflock.Game;

/// <summary>A person takes a shower behind glass. A tap turns the water on and off.</summary>
public sealed class WishTakeShower : WishActivity, IClickWishLaucher
{
    private const string SFX_SHOWER = "SFX_shower_water_Loop";
    private const float StepTime = 0.75f;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _shower = null!;
    internal SceneObject _takeShowerPos = null!;
    internal SceneObject _showerPFX = null!;
    internal WindowAnimator? _doorAnimator;
    private bool _particleOn;
    private bool _isInside;

    public void StartOnClick()
    {
        PlayParticle(!_particleOn);
        Owner.GetAbove<ThingSounds>()?.Call(_particleOn ? "open" : "close");
    }

    public void PlayParticle(bool play)
    {
        _showerPFX.Active = false; // one that was only stopped begins anew
        _showerPFX.Active = play;
        _particleOn = play;
    }

    /// <summary>The last drops still fall.</summary>
    public void StopParticle()
    {
        foreach (Particles water in _showerPFX.GetAllBelow<Particles>(alsoInactive: true))
            water.Stop();
        _particleOn = false;
    }

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        float doorTime = 0;
        yield return Person.IeWalkTo(_wayPoint.Place);

        Person.StandFacing(_takeShowerPos);
        Person.Play(new AnimOpen());
        yield return Wait.Seconds(0.2f);

        _showerPFX.Active = false;
        _showerPFX.Active = true;
        if (_doorAnimator is not null)
            yield return Wait.Seconds(_doorAnimator.Play(true));
        AudioController.PlaySound(SFX_SHOWER, StreamGroup.FX, 0.5f, loop: true);
        yield return Wait.Seconds(0.5f);

        // Part of the cabin from the first step, or its back hides whoever walks in.
        Person.SwitchWalker(false);
        Person.ChangeParentToActivityTransform(_shower);
        Character.SetSortingOrder(0);
        _isInside = true;
        Movement.MoveTo(_takeShowerPos.Place, StepTime);
        yield return Wait.Seconds(StepTime);

        TimerUnPause();
        Person.Play(new AnimShowerLoop(true));
        if (_doorAnimator is not null)
            doorTime = _doorAnimator.Play(false) + 0.2f;
        yield return IeWaitUntilLeft(2 * doorTime + 1.5f);

        yield return IeShowerExitProcess1(doorTime);
        yield return IeShowerExitProcess2(doorTime);
        yield return IeShowerExitProcess3(doorTime);
        yield return IeShowerExitProcess4(doorTime);
        yield return IeShowerExitProcess5(doorTime);
        FastExit();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        CloseUp();
    }

    protected override void AbortActivity() => FastExit();

    // Whoever is told to hurry finds nothing of all this worth the time.

    private IEnumerator IeShowerExitProcess1(float doorTime)
    {
        if (IsTimerFinished)
            yield break;

        Person.Play(new AnimShowerLoop(false));
        _doorAnimator?.Play(true);
        yield return IeWaitUntilLeft(doorTime + 1.5f);
    }

    private IEnumerator IeShowerExitProcess2(float doorTime)
    {
        if (IsTimerFinished)
            yield break;

        AudioControllerBase.StopSound(SFX_SHOWER);
        yield return IeWaitUntilLeft(doorTime + 1.25f);
    }

    private IEnumerator IeShowerExitProcess3(float doorTime)
    {
        if (IsTimerFinished)
            yield break;

        StopParticle();
        Movement.RefreshRotation(_wayPoint.Place);
        Movement.MoveTo(_wayPoint.Place, StepTime);
        yield return IeWaitUntilLeft(doorTime + 0.5f);
    }

    private IEnumerator IeShowerExitProcess4(float doorTime)
    {
        if (IsTimerFinished)
            yield break;

        Person.ChangeParentToActivityTransform(null);
        yield return IeWaitUntilLeft(doorTime);
    }

    private IEnumerator IeShowerExitProcess5(float doorTime)
    {
        if (IsTimerFinished)
            yield break;

        Movement.RefreshRotation(_takeShowerPos.Place);
        Person.Play(new AnimClose());
        _doorAnimator?.Play(false);
        yield return IeWaitForTimer();
    }

    /// <summary>Out of the cabin, wherever in it the person is.</summary>
    private void FastExit()
    {
        Movement.StopMovement(); // the last step goes where there is no floor
        Animations.ResetToIdleImmediate();
        Character.CharacterSkinController.RemoveAllProps();
        if (Person.Owner.Parent == _shower)
            Person.ChangeParentToActivityTransform(null);
        if (_isInside)
            Movement.PlaceNavOnNearest(_wayPoint.Place);
        _isInside = false;
        Person.SwitchWalker(true);
        CloseUp();
    }

    /// <summary>The door too: whoever was told to hurry left it on its way.</summary>
    private void CloseUp()
    {
        _doorAnimator?.BreakAnimation();
        PlayParticle(false);
        AudioControllerBase.StopSound(SFX_SHOWER);
    }
}
