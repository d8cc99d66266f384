namespace Leaflock.Game;

/// <summary>How a wish for a sound becomes one.</summary>
public sealed partial class AudioHandler
{
    private const float RefusalDelay = 1;

    public PlayingSound Start() => Start(null);

    public PlayingSound Play() => Start(null);

    public PlayingSound Play(SoundSource? source) => Start(source);

    /// <param name="source">A source of the caller, who stops the sound before it goes.</param>
    public PlayingSound Start(SoundSource? source)
    {
        if (audio_clips is null or { Length: 0 })
        {
            CallNextFrame(complete_action);
            CallNextFrame(stop_action);
            return playingSound = PlayingSound.Empty;
        }

        if (!AudioControllerBase.IsValidPlay())
        {
            // Not bound to the scene, which is just about to go.
            if (stop_action is not null)
                DelayedCallHandler.DelayedCallScaled(stop_action, RefusalDelay);
            return playingSound = PlayingSound.Empty;
        }

        AudioStreamContainer group = AudioControllerBase.GetGroup(stream_group_id);
        if (!duplicates_allowed && group.GetPlaying(audio_clips[0]?.Name) is { } running)
            return playingSound = TakeOver(running);

        group.OnPrepareNewSound();
        AudioStream stream = source is null ? group.GetEmpty() : new AudioStream(source, group);
        bool isSingle = audio_clips.Length == 1 && repeats <= 1 && intervals is null or { Length: 0 };
        playingSound = stream.Play(this, isSingle);
        complete_action = null;
        return playingSound;
    }

    /// <summary>The running sound; starts it when it doesn't play.</summary>
    public PlayingSound Playing() => IsStarted ? playingSound! : Start();

    public PlayingSound Wait() => Playing();

    /// <summary>A line that somebody speaks: the action is told true now, and false when the sound ends.</summary>
    public PlayingSound? StartPhrase(Action<bool>? animation_action)
    {
        if (!IsStarted)
            LikeVoice();
        if (AudioControllerBase.GetGroup(stream_group_id).IsMuted())
            return null;

        if (animation_action is not null)
        {
            animation_action(true);

            // Not "complete": a line that is cut off would leave the mouth moving.
            OnStop(() => animation_action(false));
        }

        return Playing();
    }

    public float CalculateFullLength()
    {
        float length = PlayingSound.Moment, pause = 0;
        for (int i = 0; i < (audio_clips?.Length ?? 0); i++)
        {
            if (i < (intervals?.Length ?? 0))
                pause += intervals![i];
            if (audio_clips![i] is not { } clip)
                continue;

            length += pause + clip.Seconds / Math.Abs(pitch) + Stage.Current.Clock.Delta;
            pause = 0;
        }

        return length + pause;
    }

    private static void CallNextFrame(Action? callback)
    {
        if (callback is not null)
            NextFrameCall.Add(callback);
    }

    private PlayingSound TakeOver(PlayingSound running)
    {
        running.OnComplete(complete_action);
        running.OnStop(stop_action);
        running.Volume(volume);
        running.Pitch(pitch);
        running.MixerGroup(mixer_group);
        if (running.IsSequence())
            running.Loops(repeats);
        else
            running.Loop(loop);
        return running;
    }
}
