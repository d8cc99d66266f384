/*
 * Runs one SoundSource for a group. Play copies the settings of an AudioHandler to the source and
 * then starts either a single clip or an AudioSequenceStream. A natural end is noticed by the stop
 * monitor or by the sequence, and both call CompleteStream. That calls Stop, the one place where
 * the state is cleared and stop listeners are told, and only then tells the completion listeners.
 * The playing flag guards these paths, so an end is reported once.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A source at work: it plays a clip or a row of clips, fades, pauses, and tells when it has ended.</summary>
public sealed class AudioStream
{
    private readonly SoundSource src;
    private readonly AudioStreamContainer container;
    private bool playing;
    private bool paused;
    /// <summary>
    /// The source is silent when this or the mute of the group is set; the two are kept apart so
    /// that lifting one doesn't lift the other.
    /// </summary>
    private bool mute_self;
    /// <summary>
    /// Before the group's multiplier: 0.5 here and 0.8 from the group give 0.4 at the source.
    /// </summary>
    private float volume_self = 1;
    /// <summary>
    /// Before the time scale: 1.2 at half speed gives 0.6 at the source.
    /// </summary>
    private float pitch_self = 1;
    private Action? OnComplete;
    private SafeEvent<Action>? OnStop;
    /// <summary>
    /// Null while a single clip plays; loops, length and clip search depend on which of the two it
    /// is.
    /// </summary>
    private AudioSequenceStream? sequence_playing;
    private Routine? sound_stop_monitor;
    /// <summary>
    /// At most one fade runs; a new one replaces it.
    /// </summary>
    private Routine? smooth_volume_change_action;

    public AudioStream(SoundSource src, AudioStreamContainer container)
    {
        this.src = src;
        this.container = container;
        container.BindStream(this);
    }

    public bool IsPlaying => playing;
    public bool IsPaused => paused;

    internal bool HasOnComplete => OnComplete is not null;
    internal AudioSequenceStream? Sequence => sequence_playing;
    internal AudioStreamContainer Container => container;
    internal SoundSource Source => src;
    internal AudioMixerGroup? MixerGroup { get; private set; }
    internal float Volume => volume_self;
    internal float Pitch => pitch_self;
    internal bool IsMuted => mute_self;
    private bool FollowsTimeScale => container.HandleTimeScale && !src.IgnoresPause;

    /// <summary>
    /// Lets the code ask "if (this)" whether the source still exists, as it can vanish while the
    /// stream is kept.
    /// </summary>
    public static implicit operator bool(AudioStream? stream) => stream is not null && stream.src.IsAlive();

    /// <param name="firstOnly">Only the first clip, which the source itself can repeat.</param>
    public PlayingSound Play(AudioHandler handler, bool firstOnly)
    {
        if (!this)
        {
            KelmoDebug.Audio.Error("Play is called on null AudioSource");
            return PlayingSound.Empty;
        }

        // Listeners are replaced, not added, so none from an earlier sound on this source remain.
        OnComplete = handler.complete_action;
        OnStop = handler.stop_action is { } stopped ? new SafeEvent<Action>(stopped) : null;
        // Must come before SetPitch, which checks it to decide whether the time scale applies.
        src.IgnoresPause = handler.ignore_pause;
        SetOutputMixerGroup(handler.mixer_group);
        SetPitch(handler.pitch);
        (playing, paused, mute_self) = (true, false, false);
        src.Mute = container.IsMuted();
        SetVolume(handler.volume);

        if (firstOnly)
            PlaySingle(handler);
        else
            PlaySequence(handler);
        return new PlayingSound(this);
    }

    public void Stop(float fade_duration)
    {
        // A fade of nothing would silence the next sound that gets this source.
        if (!playing)
            return;

        if (!this)
        {
            // There is nothing left to fade, but the stop listeners must still be told.
            Stop();
            return;
        }

        // A clip that ends by itself can't fade for longer than it has left: with 0.5 seconds to
        // go, a fade of 2 becomes 0.5.
        if (!src.Loop)
            fade_duration = Math.Min(fade_duration, GetTimeLeft());
        SetSmoothVolume(fade_duration, 0, Stop);
    }

    public void Stop()
    {
        // Makes a second call harmless, also one that comes from a stop listener.
        if (!playing)
            return;

        // A fade left running would go on changing the volume of the next sound on this source.
        CoroutineHandler.Stop(smooth_volume_change_action);
        smooth_volume_change_action = null;
        sequence_playing?.End();
        sequence_playing = null;
        // The constructor bound this stream to the group; one that the group doesn't own is
        // released again here.
        if (!container.Owns(this))
            container.UnbindStream(this);
        KillSoundStopMonitor();
        (playing, paused) = (false, false);

        if (this)
        {
            // Logged before the clip is cleared, because the line contains its name.
            LogClip("Stopped");
            src.Stop();
            src.Clip = null;
        }
        else
        {
            KelmoDebug.Audio.Log("Stop is called on null AudioSource");
        }

        // A plain stop is no completion, so those listeners are dropped untold. This is done
        // before the stop listeners run, since one of them may start a new sound on this stream.
        OnComplete = null;
        OnStop?.InvokeAndClear();
    }

    public void Pause(bool pause)
    {
        if (!this)
            KelmoDebug.Audio.Error("Pause is called on null AudioSource");
        else if (!playing)
            KelmoDebug.Audio.Error("Pause is called on non-playing AudioStream");
        else if (paused != pause)
        {
            paused = pause;
            if (pause)
                src.Pause();
            else
                src.Resume();
        }
    }

    public void SetVolume(float volume)
    {
        volume_self = volume;
        src.Volume = container.VolumeMultiplierForStreams() * volume;
    }

    public void SetMute(bool mute)
    {
        mute_self = mute;
        src.Mute = mute || container.IsMuted();
    }

    public void SetPitch(float pitch)
    {
        pitch_self = pitch;
        // Takes the time scale of this moment; FollowTimeScale has to be called when the scale
        // changes.
        src.Pitch = FollowsTimeScale ? pitch * Stage.Current.Clock.Scale : pitch;
    }

    /// <summary>A negative number repeats without end.</summary>
    public void SetLoops(int repetitions)
    {
        if (sequence_playing is not null)
        {
            // The sequence counts the rounds itself and waits for each clip to end, which a
            // looping source wouldn't do.
            src.Loop = false;
            sequence_playing.repeats = repetitions;
            return;
        }

        // A single source can only loop for ever or not at all. Endless play needs no monitor, 0
        // or 1 lets the current pass finish and complete, and 2 or more is only logged as an
        // error.
        src.Loop = repetitions < 0;
        if (repetitions < 0)
            KillSoundStopMonitor();
        else if (repetitions < 2)
            StartSoundStopMonitor();
        else
            LogClip("Set repetitions not supported for started single play. Try set number of repetitions before Start playback.", error: true);
    }

    public void SetOutputMixerGroup(AudioMixerGroup? group) => MixerGroup = group;

    public float GetTimeLeft()
    {
        if (!playing)
            return PlayingSound.Moment;
        return sequence_playing?.length ?? (src.Clip?.Seconds ?? 0) / pitch_self - src.Time;
    }

    /// <summary>
    /// A clip of 3 seconds at pitch 1.5 lasts 2. The sign of the pitch is ignored, and a sequence
    /// gives the length of one round.
    /// </summary>
    public float GetLength() => sequence_playing?.length ?? (src.Clip is { } clip ? clip.Seconds / Math.Abs(pitch_self) : 0);

    public bool IsSequence() => sequence_playing is not null;

    public bool IsPlayingClip(string clip_name, bool searchInWholeSequence)
    {
        if (!playing)
            return false;
        // Without the wide search, only the clip now in the source counts, even in a sequence.
        if (searchInWholeSequence && sequence_playing is { } sequence && sequence.Has(clip_name))
            return true;
        return src.Clip is { } clip && clip.Name.Equals(clip_name, StringComparison.OrdinalIgnoreCase);
    }

    public string GetClipName() => src.Clip?.Name ?? "";

    public bool IsAttachedTo(SceneObject owner) => this && src.Owner == owner;

    public void OnGroupVolume(float volume) => src.Volume = volume_self * volume;

    public void SetSmoothVolume(float duration, float target, Action? callback)
    {
        // The callback of a replaced fade is never called, so a new fade during a fading Stop also
        // cancels that stop.
        CoroutineHandler.Stop(smooth_volume_change_action);
        smooth_volume_change_action = null;
        if (duration > 0)
        {
            smooth_volume_change_action = CoroutineHandler.Start(IeFade(duration, Math.Clamp(target, 0, 1), callback));
            return;
        }

        // Without a duration the target is set and the callback runs before this method returns.
        SetVolume(target);
        callback?.Invoke();
    }

    public void StartSoundStopMonitor()
    {
        // One that ended while it was being started is still here.
        if (sound_stop_monitor is not { IsGoing: true })
            sound_stop_monitor = CoroutineHandler.Start(new WaitForEndAudio(this), CompleteStream, bindOnScene: false);
    }

    public void KillSoundStopMonitor()
    {
        CoroutineHandler.Stop(sound_stop_monitor);
        sound_stop_monitor = null;
    }

    /// <summary>The sound has ended by itself. First those hear of it who wait for any end.</summary>
    public void CompleteStream()
    {
        if (!playing)
            return;

        // Kept aside because Stop clears the field.
        Action? completed = OnComplete;
        LogClip("Completed");
        Stop();
        try
        {
            // By now the stream is stopped, so a listener can start the next sound. An exception
            // is logged and doesn't reach the routine that noticed the end.
            completed?.Invoke();
        }
        catch (Exception error)
        {
            Utils.LogException(error, "Audio On Complete");
        }
    }

    internal void AddOnComplete(Action? listener) => OnComplete += listener;

    internal void AddOnStop(Action? listener) => OnStop += listener;

    internal void RemoveOnStop(Action listener) => OnStop -= listener;

    internal void OnGroupMute()
    {
        // A stream muted by itself stays mute whatever the group does.
        if (!mute_self)
            src.Mute = container.IsMuted();
    }

    internal void ResetPitch()
    {
        // Goes back to the sound's own pitch, without the time scale.
        if (this)
            src.Pitch = pitch_self;
    }

    internal void FollowTimeScale()
    {
        if (FollowsTimeScale)
            src.Pitch = pitch_self * Stage.Current.Clock.Scale;
    }

    private void PlaySingle(AudioHandler handler)
    {
        // Expects a first clip that isn't null.
        SoundClip clip = handler.audio_clips![0]!;
        src.Loop = handler.loop;
        src.Clip = clip;
        src.Play();
        // The start wraps around: 7 seconds into a clip of 3 begins at 1. The length check keeps a
        // clip of zero seconds out of the division.
        if (handler.start_time > 0 && clip.Seconds > 0)
            src.Time = handler.start_time % clip.Seconds;
        // A looping clip has no end to watch for.
        if (!handler.loop && handler.managed_call_stop)
            StartSoundStopMonitor();
        LogClip("Play");
    }

    private void PlaySequence(AudioHandler handler)
    {
        // The source may still loop from an earlier sound, and then the wait for the first clip
        // would not end.
        src.Loop = false;
        if (KelmoDebug.Audio.IsEnabled())
            KelmoDebug.Audio.Log("Playing sequence " + string.Join(", ", handler.audio_clips!.Select(static clip => clip?.Name)));
        // Stored before Begin, so that a stop during the first step finds the sequence and can end
        // it.
        sequence_playing = new AudioSequenceStream(this, handler);
        sequence_playing.Begin();
    }

    private IEnumerator IeFade(float duration, float target, Action? callback)
    {
        // Volume per second: from 1 to 0 in 2 seconds is 0.5, so a frame of 0.1 seconds moves it
        // by 0.05. If the volume is already at the target, the callback comes without waiting.
        float rate = Math.Abs(volume_self - target) / duration;
        while (volume_self != target)
        {
            Clock clock = Stage.Current.Clock;
            // The loop ends only because the last step lands exactly on the target. Sounds that
            // ignore the pause fade in real time.
            SetVolume(Utils.MoveTowards(volume_self, target, (src.IgnoresPause ? clock.RealDelta : clock.Delta) * rate));
            yield return null;
        }

        // Cleared before the callback, which may be Stop: it then doesn't stop the routine it is
        // called from, and a fade begun by the callback keeps its entry.
        smooth_volume_change_action = null;
        callback?.Invoke();
    }

    private void LogClip(string msg, bool error = false)
    {
        // Errors are written in any case, other messages only with the debug setting.
        if (!error && !KelmoSettings.settings.audio_controller_debug)
            return;

        string line = $"Audio: {(this ? src.Owner.Name : "source is missing")} [{GetClipName()}] {msg}";
        if (error)
            Log.Error(line);
        else
            Log.Write(line);
    }
}

/// <summary>Where a mixer would lead a sound. The game names them; all end in the same loudspeaker.</summary>
public sealed record AudioMixerGroup(string Name);
