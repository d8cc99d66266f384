using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>A hint that goes when the player touches the screen, and comes again when he doesn't know how to go on.</summary>
public abstract class FingerHint : Component
{
    private const float IdleBeforeReplay = 2, IdleBeforeReturn = 6;

    internal bool _abortOnClick;
    private protected FingerTutorial? _finger;
    private protected bool _paused;
    private float _timer;

    public FingerTutorial? FingerTutorial => _finger;

    private static bool IsTouched => Stage.Current.Input is { MouseDown: true } or { Touches.Count: > 0 };

    /// <summary>Whether the things of the last hint are still there.</summary>
    private protected abstract bool CanReplay { get; }

    /// <summary>Where the finger begins.</summary>
    private protected abstract SceneObject? Start { get; }

    /// <summary>What it leads to.</summary>
    private protected abstract SceneObject? Goal { get; }

    public void Stop()
    {
        _paused = true;
        _finger?.Pause();
        _finger?.Hide();
        _finger?.Stop();
    }

    private protected abstract void Replay();

    private protected FingerTutorial Prepare(params TutorialPrimitiveBase[] steps)
    {
        // The hand of the last hint, even a hidden one, must be free for this one.
        _finger?.Stop();
        _paused = false;
        return _finger = new FingerTutorial(steps).OnUpdate(Check);
    }

    // After the tweens: a hand that has just finished begins anew within the same picture.
    protected override void OnLateFrame()
    {
        if (_finger is null || _paused || !CanReplay)
            return;

        if (IsTouched)
        {
            _timer = 0;
            return;
        }

        _timer += Clock.Delta;
        if (!TryBringBack() && _timer > IdleBeforeReplay && !_finger.IsPlaying && !FingerManager.IsAnyShown)
            Replay();
    }

    // A hand in the air would point for ever at what is gone.
    protected override void OnDestroyed() => _finger?.Stop();

    /// <summary>
    /// The player may have put the panel away or pushed the view elsewhere, and not find back. Meanwhile no hand comes: it
    /// would point out of the picture.
    /// </summary>
    private bool TryBringBack()
    {
        CameraObserve? view = CameraObserve.Instance.Alive();
        UIPanelBase? hidden = Start!.GetAbove<UIPanelBase>() is { IsShown: false } panel ? panel : null;
        if (hidden is not null && _finger!.IsPlaying)
            _finger.Hide();
        if (hidden is null && (view is null || Goal!.Get<Area>() is not null || view.Camera.View.Contains(Goal.Place)))
            return false;
        if (_timer <= IdleBeforeReturn || view is { Blocked: true })
            return true;

        _timer = 0;
        if (hidden is not null || view is null)
            hidden?.Show();
        else
            view.LookAt(view.GetClampCameraPosition(Goal!.Place), Owner);
        return true;
    }

    private void Check()
    {
        if (_abortOnClick && _finger is { IsPlaying: true } && IsTouched)
            _finger.Hide();
    }
}
