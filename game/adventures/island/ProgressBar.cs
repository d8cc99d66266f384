namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>How much of the journey lies behind the raft, and who waits on the way.</summary>
public sealed class ProgressBar : Component
{
    internal Slider slider = null!;
    internal LevelTimer _timer = null!;
    internal EventsGenerator _events = null!;

    /// <summary>One for each meeting on the way, in their order.</summary>
    internal Image[] _pins = [];

    /// <summary>By kind of meeting.</summary>
    internal Picture?[] _signs = [];

    // Each frame it goes on by a hair: there is nothing to smooth, and a quiet river leaves no garbage.
    public void UpdateProgressBar(float time) => slider.Set(time / _timer.levelTime, silently: true);

    protected override void OnFirstFrame()
    {
        _timer.onTimeChanged += UpdateProgressBar;
        UpdateProgressBar(LevelTimer.time);
        for (int i = 0; i < _pins.Length; i++)
            _pins[i].Picture = _signs[(int)_events.points[i].m_Event];
    }

    protected override void OnDestroyed() => _timer.onTimeChanged -= UpdateProgressBar;
}
