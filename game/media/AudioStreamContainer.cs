/*
 * Holds the streams of one sound group and applies the group's volume, mute, solo and time-scale
 * settings to them. Streams enter and leave the shared list through BindStream and UnbindStream;
 * GetEmpty only hands out an idle stream or a new one. Stopping sounds and asking whether one
 * plays also involves outside listeners, who add their own sounds to a ref counter. Volume and
 * mute are read from Prefs on construction and written back only when a caller passes save_prefs.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A group of sounds with one volume: effects, voices or music. It keeps its sources and uses them again.</summary>
public sealed class AudioStreamContainer
{
    /// <summary>Who plays sounds of its own adds how many of them have that name; no name means all.</summary>
    public delegate void CounterCallback(string? snd_name, ref int counter);

    /// <summary>
    /// The group name is appended to this key and the next, so a renamed group no longer finds its
    /// saved values.
    /// </summary>
    private const string settings_volume_pref = "kelmogroupvolume";
    private const string settings_muted_pref = "kelmogroupmuted";
    private const float FadeStep = 0.2f;

    private readonly string stream_type_name;
    private readonly AudioGroupSettings group_settings;
    private readonly SceneObject src_parent;
    private readonly List<AudioStream> elements = [];
    private float volume;
    private bool handle_time_scale;
    private bool mute;
    private bool solo_playing;
    private Routine? fadeVolumeAction;
    private SafeEvent<Action<bool>>? groupMuted;

    public AudioStreamContainer(AudioGroupSettings settings, string name)
    {
        stream_type_name = name;
        group_settings = settings;
        solo_playing = settings.isSoloGroup;
        volume = Prefs.GetFloat(settings_volume_pref + name, 1);
        mute = Prefs.GetInt(settings_muted_pref + name) == 1;
        src_parent = new SceneObject($"[{name}] AudioSources");
        Stage.Current.Kept.Children.Add(src_parent);
    }

    public event CounterCallback? OnSoundPlayingRequest;
    public event CounterCallback? OnStopSound;
    /// <summary>
    /// Carries the volume already multiplied by volume_multiplier, not the plain Volume.
    /// </summary>
    public event Action<float>? OnGroupVolumeChanged;

    public event Action<bool> OnGroupMuted
    {
        add => groupMuted += value;
        remove => groupMuted -= value;
    }

    public float Volume { get => volume; set => SetVolume(value, false); }

    /// <summary>A new sound stops the others.</summary>
    public bool Solo { get => solo_playing; set => solo_playing = value; }

    /// <summary>Sounds slow down and speed up with the game.</summary>
    public bool HandleTimeScale
    {
        get => handle_time_scale;
        set
        {
            // Set before the loop, so that a stream reading it while it resets its pitch gets the
            // new value.
            handle_time_scale = value;
            foreach (AudioStream stream in elements)
                stream.ResetPitch();
        }
    }

    /// <summary>
    /// A stream is reused only if it is idle and its source sits under src_parent, so a stream on a
    /// source lent by a caller is not handed out.
    /// </summary>
    public AudioStream GetEmpty()
    {
        foreach (AudioStream stream in elements)
            if (!stream.IsPlaying && stream.IsAttachedTo(src_parent))
                return stream;

        KelmoDebug.Audio.Log("Creating new stream on group " + stream_type_name);
        return new AudioStream(src_parent.Add(new SoundSource()), this);
    }

    public void OnPrepareNewSound()
    {
        if (!solo_playing)
            return;

        int stopped = 0;
        // Loops over a copy, because a stream that unbinds itself while stopping would change the
        // list and break the enumeration.
        foreach (AudioStream stream in elements.ToArray())
        {
            // A sound somebody waits on through OnComplete plays on beside the new one, and is not
            // counted as stopped.
            if (stream.HasOnComplete)
            {
                KelmoDebug.Audio.Error($"[{stream_type_name}] Sound {stream.GetClipName()} cannot be stopped due to SOLO playback, as it has listeners for OnComplete.");
                continue;
            }

            stream.Stop(0);
            stopped++;
        }

        TellStopped(null, ref stopped);
    }

    public PlayingSound? GetPlaying(string? snd_name)
    {
        if (string.IsNullOrEmpty(snd_name))
            return null;

        foreach (AudioStream stream in elements)
            if (stream.IsPlayingClip(snd_name, searchInWholeSequence: true))
                return new PlayingSound(stream);
        return null;
    }

    /// <summary>
    /// Evaluated lazily over the live list: copy the result first if streams may be bound or
    /// unbound while you walk it.
    /// </summary>
    public IEnumerable<PlayingSound> GetAllPlaying() =>
        elements.Where(static stream => stream.IsPlaying).Select(static stream => new PlayingSound(stream));

    /// <summary>
    /// Returns the streams stopped here plus whatever the OnStopSound listeners added; 2 here and 1
    /// from a listener give 3. An empty name stops nothing, since listeners would take no name to
    /// mean all sounds.
    /// </summary>
    public int StopSound(string? snd_name, float fade_duration = 0)
    {
        if (string.IsNullOrEmpty(snd_name))
            return 0;

        KelmoDebug.Audio.Log(FormattableString.Invariant($"StopSound {snd_name} with fade {fade_duration}"));
        int stopped = 0;
        foreach (AudioStream stream in elements.ToArray())
        {
            if (!stream.IsPlayingClip(snd_name, searchInWholeSequence: true))
                continue;

            stream.Stop(fade_duration);
            stopped++;
        }

        TellStopped(snd_name, ref stopped);
        return stopped;
    }

    public void StopSounds(float fade_duration = 0)
    {
        // Counted before stopping, since streams may leave the list meanwhile. Idle streams are
        // included.
        int count = elements.Count;
        foreach (AudioStream stream in elements.ToArray())
            stream.Stop(fade_duration);
        TellStopped(null, ref count);
    }

    /// <summary>The same as <see cref="StopSounds"/> at once.</summary>
    public void Release() => StopSounds(0);

    public bool IsSoundPlaying(string? snd_name, bool searchInWholeSequence = false)
    {
        if (string.IsNullOrEmpty(snd_name))
            return false;

        foreach (AudioStream stream in elements)
            if (stream.IsPlayingClip(snd_name, searchInWholeSequence))
                return true;
        // Listeners are asked only when no stream of the group itself matches.
        return AskOthers(snd_name);
    }

    public bool IsSoundPlayingAny()
    {
        foreach (AudioStream stream in elements)
            if (stream.IsPlaying)
                return true;
        return AskOthers(null);
    }

    public void Mute(bool param, bool save_prefs = false)
    {
        mute = param;
        if (save_prefs)
        {
            Prefs.SetInt(settings_muted_pref + stream_type_name, param ? 1 : 0);
            NextFrameCall.SavePrefs();
        }

        foreach (AudioStream stream in elements)
            stream.OnGroupMute();
        groupMuted?.Invoke(param);
    }

    public bool IsMuted() => mute;

    public bool IsMusicLike() => group_settings.isMusicLike;

    public void SetVolume(float volume, bool save_prefs = false)
    {
        if (save_prefs)
            SaveVolume(volume);
        // Streams and listeners are told before the field changes, so a handler that reads Volume
        // here still sees the old value. The factor passed to them is the new one.
        TellVolume(volume);
        this.volume = volume;
    }

    /// <summary>
    /// With save_prefs the target is stored at once, not when the fade ends. A running fade is
    /// stopped first, so two routines do not pull the volume in different directions.
    /// </summary>
    public void SetVolume(float volume, float duration, bool save_prefs = false)
    {
        if (duration <= 0)
        {
            SetVolume(volume, save_prefs);
            return;
        }

        if (save_prefs)
            SaveVolume(volume);
        CoroutineHandler.Stop(fadeVolumeAction);
        fadeVolumeAction = CoroutineHandler.Start(FadeGropupVolume(volume, duration));
    }

    /// <summary>
    /// With a volume of 0.5 and a multiplier of 0.8 this gives 0.4. Mute is not part of it and has
    /// to be checked separately through IsMuted.
    /// </summary>
    public float VolumeMultiplierForStreams() => volume * group_settings.volume_multiplier;

    public void BindStream(AudioStream stream) => elements.Add(stream);

    public void UnbindStream(AudioStream stream) => elements.Remove(stream);

    internal bool Owns(AudioStream stream) => stream.IsAttachedTo(src_parent);

    private void SaveVolume(float volume)
    {
        Prefs.SetFloat(settings_volume_pref + stream_type_name, volume);
        NextFrameCall.SavePrefs();
    }

    /// <summary>Five steps a second are smooth enough for a whole group.</summary>
    private IEnumerator FadeGropupVolume(float target, float duration)
    {
        target = Math.Clamp(target, 0, 1);
        // The distance is spread over the duration in slices of FadeStep: from 1 to 0 in 2
        // seconds, each step is 0.1. The first step is taken at once, before the first wait.
        float step = Math.Abs(volume - target) / duration * FadeStep;
        // Ends only on exact equality, so it relies on MoveTowards landing on the target instead
        // of passing it.
        while (volume != target)
        {
            volume = Utils.MoveTowards(volume, target, step);
            TellVolume(volume);
            yield return Wait.RealSeconds(FadeStep);
        }

        fadeVolumeAction = null;
    }

    private void TellVolume(float volume)
    {
        float factor = group_settings.volume_multiplier * volume;
        foreach (AudioStream stream in elements)
            stream.OnGroupVolume(factor);
        Guard(() => OnGroupVolumeChanged?.Invoke(factor));
    }

    private void TellStopped(string? snd_name, ref int count)
    {
        // A lambda cannot capture a ref parameter, so the listeners work on a local that is copied
        // back. If one throws, what was added before it still counts.
        int counter = count;
        Guard(() => OnStopSound?.Invoke(snd_name, ref counter));
        count = counter;
    }

    private bool AskOthers(string? snd_name)
    {
        // Asked every frame about the music, so nothing is made when nobody listens.
        if (OnSoundPlayingRequest is null)
            return false;
        return CountOthers(snd_name) > 0;
    }

    /// <summary>
    /// Kept apart from AskOthers because the lambda captures the name and the counter. Written
    /// there, its closure would be made on entry, even with no listener.
    /// </summary>
    private int CountOthers(string? snd_name)
    {
        int counter = 0;
        Guard(() => OnSoundPlayingRequest?.Invoke(snd_name, ref counter));
        return counter;
    }

    /// <summary>
    /// Keeps a failing listener from breaking the group's own work. The exception is logged, but
    /// listeners after it in the same event are not called that time.
    /// </summary>
    private void Guard(Action tell)
    {
        try
        {
            tell();
        }
        catch (Exception error)
        {
            Utils.LogException(error, "Audio group " + stream_type_name);
        }
    }
}
