/*
 * Turns names or clips into an AudioHandler, a request that the caller shapes and then starts.
 * Play and PlayRandom only build the request, while PlayMusic and PlayVoice also start it through
 * PlaySingle. Names are looked up with GetSound, and several names go to PlayQueue, which splits
 * them into clips and pauses. Bad input gives a request without clips, whose Start returns
 * PlayingSound.Empty, so a chain of calls needs no null check.
 */
using System.Globalization;

namespace Leaflock.Game;

/// <summary>The ways to ask for a sound.</summary>
public partial class AudioControllerBase
{
    /// <summary>One after another. Names that begin with <see cref="PAUSE"/> are pauses between them.</summary>
    public static AudioHandler Play(string[]? sound)
    {
        if (sound is null or { Length: 0 })
        {
            KelmoDebug.Audio.Error("ArgumentNull - Audio clip names can not be empty!");
            return new AudioHandler();
        }

        return sound.Length == 1
            ? GetSound(sound[0]) is { } single ? new AudioHandler([single]) : new AudioHandler()
            : PlayQueue(sound);
    }

    public static AudioHandler Play(SoundClip?[]? clip)
    {
        // Only the first clip must exist. Later empty places stay in the array, and the sequence
        // skips them.
        if (clip is null or { Length: 0 })
            KelmoDebug.Audio.Error("ArgumentNull - AudioClips can not be empty!");
        else if (clip[0] is null)
            KelmoDebug.Audio.Error("You're trying to play a NULL AudioClip! Check it.");
        else
            return new AudioHandler(clip);
        return new AudioHandler();
    }

    public static AudioHandler PlayRandom(string[] sound) => Play([Utils.GetRandomElement(sound)]);

    public static AudioHandler PlayRandom(SoundClip[] clip) => Play([Utils.GetRandomElement(clip)]);

    public static PlayingSound PlayMusic(string name, float volume = 1, bool loop = true) =>
        PlaySingle(Play([name]), AudioGroupSettings.MUSIC, volume, loop);

    public static PlayingSound PlayMusic(SoundClip clip, float volume = 1, bool loop = true) =>
        PlaySingle(Play([clip]), AudioGroupSettings.MUSIC, volume, loop);

    public static PlayingSound PlayVoice(string snd_name, float volume_override = 1, bool loop = false) =>
        PlaySingle(Play([snd_name]), AudioGroupSettings.VOICE, volume_override, loop);

    /// <summary>
    /// Duplicates are off, so asking again for a clip that already runs in this group doesn't
    /// restart it: Start takes the running sound over with the new volume and loop.
    /// </summary>
    private static PlayingSound PlaySingle(AudioHandler request, int group, float volume, bool loop) =>
        request.Group(group).Volume(volume).AllowDuplicate(false).Loop(loop).Start();

    private static AudioHandler PlayQueue(string[] sound)
    {
        List<SoundClip> clips = [];
        List<float> intervals = [];
        float pause = 0;
        foreach (string name in sound)
        {
            if (name.StartsWith(PAUSE, StringComparison.Ordinal))
            {
                // The fixed culture makes "0.5" read the same in every locale. Text that is no
                // number adds no pause.
                if (float.TryParse(name.AsSpan(PAUSE.Length), CultureInfo.InvariantCulture, out float seconds))
                    pause += seconds;
            }
            else if (GetSound(name) is { } clip)
            {
                clips.Add(clip);
                // Pauses add up until a clip is found, even across a name without a sound: "a",
                // "||0.5", "||0.25", "b" gives the clips a and b with the intervals 0 and 0.75.
                intervals.Add(pause);
                pause = 0;
            }
        }

        if (clips.Count == 0)
        {
            KelmoDebug.Audio.Error("No sound was found for a queue! Sound Names: " + string.Join(", ", sound));
            return new AudioHandler();
        }

        if (pause > 0)
            intervals.Add(pause);
        return new AudioHandler([.. clips]).Intervals([.. intervals]);
    }
}
