/*
 * Gathers the settings of a sound in chained calls until Start passes them to an AudioStream.
 * IsStarted then decides where a setter goes. While the sound plays, volume, pitch, loops, mixer
 * group and listeners are handed to the running PlayingSound, but group, duplicates, pause
 * handling, intervals and start time are refused with an error. Before the start, and again after
 * the sound has ended, setters write to the fields here, which the next Start reads.
 */
namespace Leaflock.Game;

/// <summary>A wish for a sound: say how it shall play, then start it. Kept, it still changes the running sound.</summary>
public sealed partial class AudioHandler
{
    /// <summary>
    /// Kept in step with repeats by Loop and Loops: true goes with a negative count. A single clip
    /// reads this field, a sequence reads repeats.
    /// </summary>
    internal bool loop;
    internal float volume = 1;
    internal int stream_group_id;
    internal bool duplicates_allowed = true;
    internal bool ignore_pause;
    /// <summary>
    /// When false, a single clip gets no end monitor from PlaySingle, so reaching its end doesn't
    /// complete it. Sequences don't read it.
    /// </summary>
    internal bool managed_call_stop = true;
    /// <summary>
    /// 0 and 1 both mean one round.
    /// </summary>
    internal int repeats;
    internal float pitch = 1;
    /// <summary>
    /// Used for a single clip only, and wrapped by its length.
    /// </summary>
    internal float start_time;
    internal float[]? intervals;
    internal AudioMixerGroup? mixer_group;
    internal Action? complete_action;
    internal Action? stop_action;
    /// <summary>
    /// Places may be null; a sequence passes over them.
    /// </summary>
    internal SoundClip?[]? audio_clips;
    private PlayingSound? playingSound;

    public AudioHandler() { }

    public AudioHandler(SoundClip?[]? clips) => audio_clips = clips;

    /// <summary>
    /// Falls back to false when the sound ends, so the request can then be changed and started
    /// again.
    /// </summary>
    private bool IsStarted => playingSound is { } sound && sound.IsPlaying();

    /// <summary>Seconds left; starts the sound when nobody has yet.</summary>
    public static implicit operator float(AudioHandler request) =>
        request.IsStarted ? request.playingSound!.TimeLeft() : request.Start().Length();

    public AudioHandler Group(int index)
    {
        // The stream belongs to the group it was started in, so a running sound can't move to
        // another.
        if (MayChange("Group"))
            stream_group_id = index;
        return this;
    }

    public AudioHandler LikeVoice() => Group(AudioGroupSettings.VOICE);

    public AudioHandler LikeMusic() => Group(AudioGroupSettings.MUSIC);

    /// <summary>Not allowed, a sound that plays already is taken over instead of started again.</summary>
    public AudioHandler AllowDuplicate(bool duplicates_allowed)
    {
        if (MayChange("AllowDuplicate"))
            this.duplicates_allowed = duplicates_allowed;
        return this;
    }

    public AudioHandler IgnorePause(bool ignore_pause)
    {
        // AudioStream.Play copies this to the source once, so a later change here wouldn't reach
        // the running sound.
        if (MayChange("Ignore Pause"))
            this.ignore_pause = ignore_pause;
        return this;
    }

    /// <summary>Seconds before each clip; one more is a pause at the end.</summary>
    public AudioHandler Intervals(float[]? intervals)
    {
        // The array is kept, not copied, and AddIntervals adds into it.
        if (MayChange("Intervals"))
            this.intervals = intervals;
        return this;
    }

    public AudioHandler AddIntervals(float[]? intervals)
    {
        if (!MayChange("Intervals") || intervals is null or { Length: 0 })
            return this;

        // Without intervals so far, the given array is taken as it is. Otherwise the pauses are
        // added place by place within the present length: 0, 0.5 plus 1, 1 gives 1, 1.5.
        if (this.intervals is null or { Length: 0 })
            this.intervals = intervals;
        else
            for (int i = 0; i < intervals.Length && i < this.intervals.Length; i++)
                this.intervals[i] += intervals[i];
        return this;
    }

    public AudioHandler StartTime(float start_time)
    {
        if (MayChange("StartTime"))
            this.start_time = start_time;
        return this;
    }

    /// <summary>
    /// The volume wished for before the start; changes to the running sound are not written back
    /// here.
    /// </summary>
    public float Volume() => volume;

    public AudioHandler Volume(float volume)
    {
        // Before the start a negative number stands for full volume: -1 becomes 1, while 0.3 stays
        // 0.3. A running sound is handed the number unchanged.
        if (IsStarted)
            playingSound!.Volume(volume);
        else
            this.volume = volume < 0 ? 1 : volume;
        return this;
    }

    public float Pitch() => pitch;

    public AudioHandler Pitch(float pitch)
    {
        if (IsStarted)
            playingSound!.Pitch(pitch);
        else
            this.pitch = pitch;
        return this;
    }

    public bool Loop() => loop;

    public AudioHandler Loop(bool loop)
    {
        // Before the start, true becomes a repeat count of -1 and false becomes 0, so sequences
        // obey this call as well.
        if (IsStarted)
            playingSound!.Loop(loop);
        else
            (this.loop, repeats) = (loop, loop ? -1 : 0);
        return this;
    }

    /// <summary>How often all clips are played; a negative number never ends.</summary>
    public AudioHandler Loops(int repetitions)
    {
        // Loops(3) stores 3 and no loop, which makes Start choose a sequence even for one clip;
        // Loops(-1) stores an endless loop that the source can do itself.
        if (IsStarted)
            playingSound!.Loops(repetitions);
        else
            (repeats, loop) = (repetitions, repetitions < 0);
        return this;
    }

    public AudioHandler MixerGroup(AudioMixerGroup? mixer_group)
    {
        if (IsStarted)
            playingSound!.MixerGroup(mixer_group);
        else
            this.mixer_group = mixer_group;
        return this;
    }

    /// <summary>When it ends by itself.</summary>
    public AudioHandler OnComplete(Action? complete_action)
    {
        // Listeners add up rather than replace each other, and null adds none.
        if (IsStarted)
            playingSound!.OnComplete(complete_action);
        else
            this.complete_action += complete_action;
        return this;
    }

    /// <summary>When it ends in whatever way.</summary>
    public AudioHandler OnStop(Action? stop_action)
    {
        if (IsStarted)
            playingSound!.OnStop(stop_action);
        else
            this.stop_action += stop_action;
        return this;
    }

    /// <summary>Does nothing: a source is given to <see cref="Start(SoundSource)"/>.</summary>
    public AudioHandler Source(SoundSource? custom_source) => this;

    public AudioHandler DisableManagedStopCall()
    {
        // PlaySingle reads this at the start, so call it before Start.
        managed_call_stop = false;
        return this;
    }

    public AudioHandler DisableWarning() => this;

    public AudioHandler SetVolume(float volume = 1) => Volume(volume);

    public AudioHandler SetLoop(bool loop = false) => Loop(loop);

    public AudioHandler SetPitch(float pitch = 1) => Pitch(pitch);

    public AudioHandler SetIgnorePause(bool ignore_pause = false) => IgnorePause(ignore_pause);

    public AudioHandler SetIntervals(float[]? intervals) => Intervals(intervals);

    public AudioHandler SetMixerGroup(AudioMixerGroup? mixer_group) => MixerGroup(mixer_group);

    /// <summary>
    /// A refused change is logged and leaves the value as it was, and the chain of calls goes on.
    /// </summary>
    private bool MayChange(string label)
    {
        if (IsStarted)
            KelmoDebug.Audio.Error($"Can't be changed {label} after start");
        return !IsStarted;
    }
}
