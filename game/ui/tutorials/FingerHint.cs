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

    /// <summary>What it leads to.</summary>
    private protected abstract SceneObject? Goal { get; }

    public void Stop()
    {
        _paused = true;
        _finger?.Pause();
        _finger?.Hide();
        _finger?.Stop();
    }

    /// <summary>What is carried there, if anything.</summary>
    private protected virtual SceneObject? Source => null;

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
        if (CameraObserve.Instance.Alive() is { } view && Goal!.Get<Area>() is null && !view.Camera.View.Contains(Goal.Place))
        {
            Return(view);
            return;
        }

        // The player has put away what it lies in: out there the hand would take hold of nothing.
        UIPanelBase? away = Source?.GetAbove<UIPanelBase>() is { IsShown: false } panel ? panel : null;
        if (away is not null && _finger.IsPlaying)
            _finger.Stop();
        if (_timer <= IdleBeforeReplay || _finger.IsPlaying || FingerManager.IsAnyShown)
            return;

        if (away is null)
        {
            Replay();
            return;
        }

        _timer = 0;
        away.Show();
    }

    // A hand in the air would point for ever at what is gone.
    protected override void OnDestroyed() => _finger?.Stop();

    /// <summary>The player has pushed the view elsewhere, and may not find back. Meanwhile no hand comes: it would point out of the picture.</summary>
    private void Return(CameraObserve view)
    {
        if (_timer <= IdleBeforeReturn || view.Blocked)
            return;

        _timer = 0;
        view.LookAt(view.GetClampCameraPosition(Goal!.Place), Owner);
    }

    private void Check()
    {
        if (_abortOnClick && _finger is { IsPlaying: true } && IsTouched)
            _finger.Hide();
    }
}
