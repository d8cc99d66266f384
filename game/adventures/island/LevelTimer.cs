using System.Collections;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>How long the journey lasts. What has passed of it outlives a visit to the dolphins or the pirates.</summary>
public sealed class LevelTimer : Component
{
    private const float BeforeTalk = 1.5f;

    internal float levelTime = 25;

    /// <summary>Said at the beginning, and on coming back.</summary>
    internal string introSound = "";
    internal string[] continueSounds = [];

    /// <summary>Whose mouth moves, by line.</summary>
    internal Dictionary<string, Oru_Tessal.Character> _speakers = [];

    internal static float time;

    /// <summary>Points that all hits of this journey have cost.</summary>
    internal static int lostPoints;

    /// <summary>0 to 1.</summary>
    public event Action<float>? OnTick;

    /// <summary>In seconds.</summary>
    public event Action<float>? onTimeChanged;

    public event Action? OnTimerComplete;

    public bool Pause { get; set; }
    public float LevelProgress => time / levelTime;

    public static void ClearTime()
    {
        EventsGenerator.ClearProgress();
        (time, lostPoints) = (0, 0);
    }

    public void StartLevelTimer() => Run(IeCount());

    protected override void OnFirstFrame()
    {
        string line = time > 0 ? Utils.GetRandomElement(continueSounds) : introSound;
        this.Wait(BeforeTalk, () => Say(line));
        StartLevelTimer();
    }

    private void Say(string line)
    {
        if (_speakers.TryGetValue(line, out Oru_Tessal.Character? speaker))
            speaker.Talk(line, mix: true);
        else
            AudioControllerBase.Play([line]).LikeVoice().Start();
    }

    private IEnumerator IeCount()
    {
        while (time <= levelTime)
        {
            if (!Pause)
            {
                time += Clock.Delta;
                OnTick?.Invoke(LevelProgress);
                onTimeChanged?.Invoke(time);
            }

            yield return null;
        }

        OnTimerComplete?.Invoke();
        ClearTime();
    }
}
