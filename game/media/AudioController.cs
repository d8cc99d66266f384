/*
 * Puts short static calls before the requests of AudioControllerBase. Each PlaySound builds a
 * request with Play, sets group, volume and loop, and ends in Start. Without an argument Start
 * answers a PlayingSound to hold on to; with the caller's source it answers a length of time.
 * Stopping, muting and volume by group go to that group's container, and the extensions let a
 * request take a StreamGroup instead of a number.
 */
namespace Leaflock.Game;

/// <summary>
/// The base gets these as numbers, FX 0, VOICE 1, MUSIC 2, so a new order would send sounds to
/// other groups.
/// </summary>
public enum StreamGroup { FX, VOICE, MUSIC }

/// <summary>The game's short ways to play and stop sounds.</summary>
public sealed class AudioController : AudioControllerBase
{
    private AudioController() { }

    /// <summary>
    /// The cast picks the base's overload for numbers; without it this would call itself.
    /// </summary>
    public static AudioStreamContainer GetGroup(StreamGroup group) => GetGroup((int)group);

    /// <summary>
    /// Requests take a sequence, so one name goes in as a list of one.
    /// </summary>
    public static PlayingSound PlaySound(string snd_name, StreamGroup group = StreamGroup.FX, float volume_override = 1, bool loop = false) =>
        Play([snd_name]).Group(group).Volume(volume_override).Loop(loop).Start();

    public static PlayingSound PlaySound(SoundClip clip, StreamGroup group = StreamGroup.FX, float volume_override = 1, bool loop = false) =>
        Play([clip]).Group(group).Volume(volume_override).Loop(loop).Start();

    /// <summary>An effect that may be missing.</summary>
    public static PlayingSound? PlayOnce(SoundClip? clip) => clip is null ? null : PlaySound(clip);

    /// <summary>One that goes on until it is stopped. It may be missing too.</summary>
    public static PlayingSound? PlayLoop(SoundClip? clip, float volume = 1) => clip is null ? null : PlaySound(clip, StreamGroup.FX, volume, loop: true);

    public static PlayingSound PlaySound(SoundClip[] clips, StreamGroup group = StreamGroup.FX, float[]? intervals = null,
        float volume_override = 1, bool loop = false) =>
        Play(clips).Group(group).Volume(volume_override).Loop(loop).Intervals(intervals).Start();

    /// <param name="interval">Seconds before each of them.</param>
    public static PlayingSound PlaySound(string[] snd_name, StreamGroup group = StreamGroup.FX, float interval = 0,
        float volume_override = 1, bool loop = false) =>
        WithInterval(Play(snd_name).Group(group).Volume(volume_override).Loop(loop), snd_name, interval).Start();

    // The next four play on the caller's source and answer how long it takes. New code rather uses a request.

    public static float PlaySound(SoundClip clip, SoundSource? custom_src, StreamGroup group, float volume_override = 1, bool loop = false,
        float pitch = 1, Action? on_complete = null) =>
        Play([clip]).Group(group).Volume(volume_override).Loop(loop).Pitch(pitch).OnComplete(on_complete).Start(custom_src);

    /// <summary>
    /// Passing a source, even null, chooses this form and its float answer; without that argument
    /// the name goes to the form that returns a PlayingSound.
    /// </summary>
    public static float PlaySound(string snd_name, SoundSource? custom_src, StreamGroup group = StreamGroup.FX, float volume_override = 1,
        bool loop = false, float pitch = 1, Action? on_complete = null) =>
        Play([snd_name]).Group(group).Volume(volume_override).Loop(loop).Pitch(pitch).OnComplete(on_complete).Start(custom_src);

    public static float PlaySound(SoundClip[] clips, SoundSource? custom_src, StreamGroup group = StreamGroup.FX, float[]? intervals = null,
        float volume_override = 1, bool loop = false, float pitch = 1, Action? on_complete = null) =>
        Play(clips).Group(group).Volume(volume_override).Loop(loop).Intervals(intervals).Pitch(pitch).OnComplete(on_complete).Start(custom_src);

    /// <summary>
    /// The single interval is spread over the names before pitch and callback are added.
    /// </summary>
    public static float PlaySound(string[] snd_name, SoundSource? custom_src, StreamGroup group = StreamGroup.FX, float interval = 0,
        float volume_override = 1, bool loop = false, float pitch = 1, Action? on_complete = null) =>
        WithInterval(Play(snd_name).Group(group).Volume(volume_override).Loop(loop), snd_name, interval)
            .Pitch(pitch).OnComplete(on_complete).Start(custom_src);

    /// <summary>
    /// Asks the given group alone, so the same name in another group isn't looked for.
    /// </summary>
    public static int StopSound(string? snd_name, StreamGroup group) => GetGroup(group).StopSound(snd_name, 0);

    public static void Release(StreamGroup group) => GetGroup(group).StopSounds(0);

    /// <summary>Only what is heard right now, not the rest of a sequence.</summary>
    public static bool IsSoundPlaying(string? snd_name, StreamGroup group) => GetGroup(group).IsSoundPlaying(snd_name, false);

    public static void SetStreamsVolume(StreamGroup group, float volume) => GetGroup(group).Volume = volume;

    /// <summary>
    /// Does the same as the form with the group first; the types of the arguments tell the two
    /// orders apart.
    /// </summary>
    public static void SetStreamsVolume(float volume, StreamGroup group) => GetGroup(group).Volume = volume;

    public static void SetStreamsVolume(float volume, bool is_music)
    {
        if (is_music)
            SetMusicVolume(volume, false);
        else
            SetSoundsVolume(volume, false);
    }

    /// <summary>
    /// Nothing is asked to be saved unless the caller says so, unlike in EnableMusic.
    /// </summary>
    public static void MuteStreams(StreamGroup group, bool param, bool save_settings = false) => GetGroup(group).Mute(param, save_settings);

    /// <summary>
    /// Enabling is the opposite of muting, so the flag is turned round: true unmutes. The container
    /// is also told to save the choice.
    /// </summary>
    public static void EnableMusic(bool param) => GetGroup(StreamGroup.MUSIC).Mute(!param, true);

    public static float GetGroupVolume(StreamGroup group) => GetGroup(group).Volume;

    public static float GetStreamVolume(StreamGroup group) => GetGroup(group).Volume;

    /// <summary>
    /// One pause for each name: three names at 0.5 get 0.5, 0.5, 0.5. Zero or less adds no
    /// intervals to the request.
    /// </summary>
    private static AudioHandler WithInterval(AudioHandler request, string[] names, float interval) =>
        interval > 0 ? request.AddIntervals([.. Enumerable.Repeat(interval, names.Length)]) : request;
}

/// <summary>Requests that name their group.</summary>
public static class AudioHandlerExtensions
{
    /// <summary>
    /// The cast leads to the request's own method for numbers; without it this would call itself
    /// without end.
    /// </summary>
    public static AudioHandler Group(this AudioHandler handler, StreamGroup group = StreamGroup.FX) => handler.Group((int)group);

    public static AudioHandler SetGroup(this AudioHandler handler, StreamGroup group = StreamGroup.FX) => handler.Group((int)group);

    public static AudioStreamContainer Container(this StreamGroup type) => AudioControllerBase.GetGroup((int)type);
}
