/*
 * A handle to a stream that is playing, which lets go of it as soon as the stream stops. Streams
 * are used again for other sounds, so an old handle must not keep steering one. The constructor
 * hooks Release to the stop event, and Release clears the field; from then on the getters answer
 * with fixed defaults and the setters do nothing. Most members reach the stream through Check,
 * which logs such late access.
 */
namespace Leaflock.Game;

/// <summary>A sound that was started. It turns empty for good when the sound has ended; routines can wait for that.</summary>
public sealed class PlayingSound : IWaitable, IEquatable<PlayingSound>
{
    /// <summary>What an ended sound answers when asked for its time.</summary>
    internal const float Moment = 0.1f;

    public static readonly PlayingSound Empty = new(null);

    /// <summary>
    /// Stays false for a handle that never had a playing stream, such as Empty, so using one logs
    /// nothing.
    /// </summary>
    private readonly bool allowWarnings;
    private AudioStream? stream;

    public PlayingSound(AudioStream? stream)
    {
        if (!stream || !stream!.IsPlaying)
            return;

        this.stream = stream;
        allowWarnings = true;
        stream.AddOnStop(Release);
    }

    /// <summary>One refused while the scene changed is waited for until sounds may play again.</summary>
    public bool IsGoing => stream is not null || !AudioControllerBase.IsValidPlay();

    public static implicit operator float(PlayingSound sound) => sound.TimeLeft();

    /// <summary>
    /// Compares streams, not handles: two handles to one stream are equal, and so are all ended
    /// ones, Empty and null. An ended sound therefore equals null here.
    /// </summary>
    public static bool operator ==(PlayingSound? a, PlayingSound? b) => a?.stream == b?.stream;

    public static bool operator !=(PlayingSound? a, PlayingSound? b) => !(a == b);

    /// <summary>
    /// Does not go through Check, so it can be asked after the end without a log entry.
    /// </summary>
    public bool IsPlaying() => stream is { IsPlaying: true };

    public bool IsSequence() => stream?.IsSequence() ?? false;

    public bool IsPaused() => Check()?.IsPaused ?? false;

    public float Volume() => Check()?.Volume ?? 1;

    /// <summary>
    /// A negative volume means full volume: -1 sets 1.
    /// </summary>
    public void Volume(float volume) => Check()?.SetVolume(volume < 0 ? 1 : volume);

    public bool Mute() => Check()?.IsMuted ?? false;

    public void Mute(bool mute) => Check()?.SetMute(mute);

    public float Pitch() => Check()?.Pitch ?? 1;

    public void Pitch(float pitch) => Check()?.SetPitch(pitch);

    public bool Loop() => Loops() == -1;

    public void Loop(bool loop) => Loops(loop ? -1 : 0);

    /// <summary>
    /// -1 means endless and 0 means no repeat. A sequence answers with its own repeats, so with 3
    /// of them Loop() is false although it plays again.
    /// </summary>
    public int Loops()
    {
        if (Check() is not { } playing)
            return 0;
        return playing.Sequence?.repeats ?? (playing.Source.Loop ? -1 : 0);
    }

    public void Loops(int repetitions) => Check()?.SetLoops(repetitions);

    public AudioMixerGroup? MixerGroup() => Check()?.MixerGroup;

    public void MixerGroup(AudioMixerGroup? mixer_group) => Check()?.SetOutputMixerGroup(mixer_group);

    public bool IgnoreListenerPause() => Check()?.Source.IgnoresPause ?? false;

    public SoundClip? Clip() => stream?.Source.Clip;

    public float Time() => Check()?.Source.Time ?? 0;

    public void Time(float time)
    {
        if (Check() is { } playing)
            playing.Source.Time = time;
    }

    public float Length() => stream?.GetLength() ?? Moment;

    public float TimeLeft() => Check()?.GetTimeLeft() ?? Moment;

    /// <summary>Only when the sound ends by itself. For one that has ended, on the next frame.</summary>
    public void OnComplete(Action? complete_action)
    {
        if (complete_action is null)
            return;
        // A handle without a stream still calls back, even if its sound was stopped or never
        // began, so a caller waiting for it is not left hanging.
        if (Check() is { } playing)
            playing.AddOnComplete(complete_action);
        else
            NextFrameCall.Add(complete_action);
    }

    public void OnStop(Action? stop_action)
    {
        if (stop_action is null)
            return;
        if (Check() is { } playing)
            playing.AddOnStop(stop_action);
        else
            NextFrameCall.Add(stop_action);
    }

    /// <summary>
    /// On an ended sound nothing happens, and the callback is not called either.
    /// </summary>
    public void FadeVolume(float target, float duration, Action? callback = null) => Check()?.SetSmoothVolume(duration, target, callback);

    public void Stop() => stream?.Stop();

    public void Stop(float fade_duration) => stream?.Stop(fade_duration);

    public void Pause(bool paused) => Check()?.Pause(paused);

    public PlayingSound Wait() => this;

    /// <summary>Only a source of the group itself, not one that a caller lent.</summary>
    public bool TryGetSource(out SoundSource? custom_source)
    {
        custom_source = Check() is { } playing && playing.Container.Owns(playing) ? playing.Source : null;
        return custom_source is not null;
    }

    public bool Equals(PlayingSound? other) => this == other;

    public override bool Equals(object? obj) => obj is PlayingSound other && this == other;

    /// <summary>
    /// Changes to 0 when the sound ends, so do not use a handle as a key in a dictionary or hash
    /// set.
    /// </summary>
    public override int GetHashCode() => stream?.GetHashCode() ?? 0;

    private AudioStream? Check()
    {
        if (stream is null && allowWarnings)
            KelmoDebug.Audio.Log("Can not access the stream because it is already completed!");
        return stream;
    }

    private void Release()
    {
        // Has to come before the field is cleared, as the stream is needed to unsubscribe.
        stream?.RemoveOnStop(Release);
        stream = null;
    }
}
