namespace Leaflock.Game;

/// <summary>
/// Whoever is played by named motions: one of the family, a dolphin, a ship with its guns. Several tracks play at once; on
/// each, motions can wait for their turn.
/// </summary>
public abstract class Puppet : Component
{
    public const int TrackCount = 6;
    private const float UsualFade = 0.2f;

    private readonly Turn[] _now = new Turn[TrackCount];
    private readonly List<(int Track, string Motion, bool Loop)> _next = [];

    /// <summary>Track and motion.</summary>
    public event Action<int, string>? OnStarted;

    /// <summary>A motion came to its end. One that repeats itself, or is replaced on the way, never does.</summary>
    public event Action<int, string>? OnEnded;

    /// <summary>A name on the time line of a motion.</summary>
    public event Action<string>? OnEvent;

    /// <summary>What a track shows, also after its end.</summary>
    public string? Playing(int track) => _now[track].Motion;

    /// <summary>At once, and instead of all that waits on that track.</summary>
    public void Play(int track, string motion, bool loop = false, float fade = UsualFade)
    {
        Forget(track);
        Start(track, motion, loop, fade);
    }

    /// <summary>After what plays on that track; what repeats itself gives way at once.</summary>
    public void Queue(int track, string motion, bool loop = false)
    {
        if (_now[track] is { Motion: not null, Loop: false, IsOver: false })
            _next.Add((track, motion, loop));
        else
            Start(track, motion, loop, UsualFade);
    }

    /// <summary>Lets go of what a track moved.</summary>
    public void Clear(int track, float fade = UsualFade)
    {
        Forget(track);
        _now[track] = default;
        End(track, fade);
    }

    /// <summary>Seconds; 0 for a motion it doesn't know.</summary>
    public abstract float Duration(string motion);

    /// <summary>Jumps within the playing motion: 0 to 1 of its length.</summary>
    public abstract void Seek(int track, float share);

    public abstract void SetSpeed(int track, float speed);

    /// <summary>Puts on all of these and nothing else; later ones win.</summary>
    public abstract void SetSkin(params IEnumerable<string> skins);

    protected override void OnLateFrame()
    {
        for (int track = 0; track < TrackCount; track++)
            if (_now[track] is { Motion: { } motion, Loop: false, IsOver: false } && IsOver(track))
                GoOn(track, motion);
    }

    /// <summary>False when there is no such motion.</summary>
    protected abstract bool Begin(int track, string motion, bool loop, float fade);

    protected abstract void End(int track, float fade);

    /// <summary>Asked only for what doesn't repeat itself.</summary>
    protected abstract bool IsOver(int track);

    protected void Tell(string call) => OnEvent?.Invoke(call);

    private void Start(int track, string motion, bool loop, float fade)
    {
        if (!Begin(track, motion, loop, fade))
        {
            Log.Warn($"{Owner.Name} knows no motion {motion}", this);
            return;
        }

        _now[track] = new Turn(motion, loop, false);
        OnStarted?.Invoke(track, motion);
    }

    private void GoOn(int track, string motion)
    {
        _now[track] = new Turn(motion, false, true);
        OnEnded?.Invoke(track, motion);

        // A listener may have gone on by itself.
        int next = _now[track].IsOver ? _next.FindIndex(x => x.Track == track) : -1;
        if (next < 0)
            return;

        (_, string wanted, bool loop) = _next[next];
        _next.RemoveAt(next);
        Start(track, wanted, loop, UsualFade);
    }

    private void Forget(int track)
    {
        for (int i = _next.Count - 1; i >= 0; i--)
            if (_next[i].Track == track)
                _next.RemoveAt(i);
    }

    private readonly record struct Turn(string? Motion, bool Loop, bool IsOver);
}
