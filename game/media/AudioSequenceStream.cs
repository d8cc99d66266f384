/*
 * Acts as a coroutine that CoroutineHandler steps through: each step starts a pause or a clip and
 * yields the wait for its end. After the last clip and an optional last pause it begins another
 * round or completes the stream. Begin starts the routine and End stops it; AudioStream calls
 * both, and may change repeats while it runs.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Plays clips one after another with pauses between them, once or again and again.</summary>
public sealed class AudioSequenceStream(AudioStream stream, AudioHandler handler) : IEnumerator
{
    /// <summary>
    /// Worked out once for a single round, so later changes of pitch or repeats don't alter it.
    /// </summary>
    internal readonly float length = handler.CalculateFullLength();
    /// <summary>
    /// Rounds left, with the current one included: 3 falls to 2 and then 1, and the round at 1 is
    /// the last. A negative number is never lowered.
    /// </summary>
    internal int repeats = handler.repeats;
    private readonly SoundClip?[] clips = handler.audio_clips!;
    private readonly float[]? intervals = handler.intervals;
    private int index;
    /// <summary>
    /// True while the pause before the clip at index is still due. It is raised again after each
    /// clip, so with two clips a third interval is waited for after the last one.
    /// </summary>
    private bool delayNow = true;
    private bool hasWaited;
    private Routine? _routine;

    public object? Current { get; private set; }

    public bool MoveNext()
    {
        while (true)
        {
            if (delayNow && index < (intervals?.Length ?? 0))
            {
                delayNow = false;
                return WaitFor(GetPause(intervals![index]));
            }

            if (index < clips.Length)
            {
                SoundClip? clip = clips[index++];
                delayNow = true;
                if (clip is null)
                    continue;

                stream.Source.Clip = clip;
                stream.Source.Play();
                return WaitFor(new WaitForEndAudio(stream));
            }

            if (repeats is 0 or 1)
            {
                // This leads to Stop and from there to End, so the routine is stopped from within
                // its own step.
                stream.CompleteStream();
                return false;
            }

            if (repeats > 0)
                repeats--;
            Reset();

            // With nothing to play and no pause, the rounds would never leave this frame.
            bool mustRest = !hasWaited;
            hasWaited = false;
            if (!mustRest)
                continue;

            Current = null;
            return true;
        }
    }

    public void Reset() => (index, delayNow) = (0, true);

    internal void Begin() => _routine = CoroutineHandler.Start(this);

    internal void End() => CoroutineHandler.Stop(_routine);

    internal bool Has(string clip_name)
    {
        // Looks at the whole row, including clips already played, and ignores case.
        foreach (SoundClip? clip in clips)
            if (clip is not null && clip.Name.Equals(clip_name, StringComparison.OrdinalIgnoreCase))
                return true;
        return false;
    }

    private bool WaitFor(object wait)
    {
        Current = wait;

        // A source that is switched off or gone has nothing to wait for.
        hasWaited |= wait is not IWaitable { IsGoing: false };
        return true;
    }

    /// <summary>
    /// A source that ignores the pause must count real seconds, or its gaps would follow the game's
    /// clock while its clips don't.
    /// </summary>
    private Wait GetPause(float seconds) => stream.Source.IgnoresPause ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
}
