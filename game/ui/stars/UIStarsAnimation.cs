/*
 * SetProgress compares each group's threshold with the progress and lets the group play or hide. A
 * group remembers whether it is shown, so its stars are told only when the threshold is crossed,
 * upwards or back down. A repeated value is ignored, and as the last one begins at 0, so is a
 * first call with 0.
 */
namespace Leaflock.Game;

/// <summary>Stars that light up as a progress passes them.</summary>
public sealed class UIStarsAnimation : Component
{
    internal StarsSetings[] _stars = [];
    private float _lastProgress;

    public void SetProgress(float progress)
    {
        if (progress == _lastProgress)
            return;

        _lastProgress = progress;
        // The threshold must be passed, not just reached: with progressToOpen at 0.5, a progress
        // of 0.5 still hides and 0.6 lights up.
        foreach (StarsSetings stars in _stars)
            if (stars.progressToOpen < progress)
                stars.Play();
            else
                stars.Hide();
    }

    protected override void OnDisabled() => StopAll();

    /// <summary>Stars that light up together.</summary>
    public sealed class StarsSetings
    {
        public float progressToOpen;
        public UIOneStarAnimation[] stars = [];
        private bool _showed;

        public void Play()
        {
            if (_showed)
                return;

            _showed = true;
            foreach (UIOneStarAnimation star in stars)
                star.Play();
        }

        public void Hide()
        {
            if (!_showed)
                return;

            _showed = false;
            foreach (UIOneStarAnimation star in stars)
                star.Hide();
        }
    }
}
