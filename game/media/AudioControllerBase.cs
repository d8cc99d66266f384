/*
 * Keeps the groups of sounds and the global state over them: master volume, pause, and whether a
 * new sound may start now. The groups are built on first use by StartUpGroups, which also loads
 * the stored volume and listens to the scene loader. Volume, mute and stop calls go on to the
 * groups, chosen by index or by whether they are music-like. When a scene change covers the
 * screen, the other groups are stopped and new sounds are refused until loading has passed its
 * half or is over.
 */
namespace Leaflock.Game;

/// <summary>All sounds of the game: groups with their own volume, and the master volume over them.</summary>
public partial class AudioControllerBase
{
    public const string main_volume_settings_pref = "KelmoMainVolume";

    /// <summary>A name that begins so is a pause in seconds: "||0.5".</summary>
    public const string PAUSE = "||";

    private const float Silence = 0.01f;

    /// <summary>
    /// Null until first use; read it through Groups, which fills it.
    /// </summary>
    private static AudioStreamContainer[]? groups;
    private static bool valid_play = true;

    protected AudioControllerBase() { }

    private static AudioStreamContainer[] Groups => groups ?? StartUpGroups();

    public static void SetVolume(float volume, bool save_prefs = false)
    {
        // Builds the groups first. Otherwise a later first use would run StartUpGroups and replace
        // this volume with the stored one.
        _ = Groups;
        Sounds.MasterVolume = volume;
        if (!save_prefs)
            return;

        Prefs.SetFloat(main_volume_settings_pref, volume);
        NextFrameCall.SavePrefs();
        // Ads fall silent a little above zero: 0.005 mutes them, 0.01 doesn't.
        AdsInterop.muteSounds = volume < Silence;
    }

    public static float GetVolume()
    {
        _ = Groups;
        return Sounds.MasterVolume;
    }

    /// <summary>
    /// Unmuting sets the master volume to 1; the volume from before the mute is not remembered.
    /// </summary>
    public static void Mute(bool main_mute, bool save_prefs = false) => SetVolume(main_mute ? 0 : 1, save_prefs);

    public static bool IsMuted() => GetVolume() == 0;

    public static void Pause(bool param)
    {
        // StartUpGroups clears the pause, so it has to run before the pause is set, not after.
        _ = Groups;
        Sounds.IsPaused = param;
    }

    public static bool IsPaused() => Sounds.IsPaused;

    public static void SetSoundsVolume(float volume, bool save_prefs = false)
    {
        foreach (AudioStreamContainer group in GetGroups(music_like: false))
            group.SetVolume(volume, save_prefs);
    }

    public static void SetMusicVolume(float volume, bool save_prefs = false)
    {
        foreach (AudioStreamContainer group in GetGroups(music_like: true))
            group.SetVolume(volume, save_prefs);
    }

    /// <summary>Rather mute one group, or everything with <see cref="Mute"/>.</summary>
    public static void MuteAllStreams(bool mute, bool save_prefs = false)
    {
        foreach (AudioStreamContainer group in Groups)
            group.Mute(mute, save_prefs);
    }

    public static void EnableSounds(bool enable, bool save_prefs = false) => MuteAllStreams(!enable, save_prefs);

    /// <summary>
    /// One group that isn't muted is enough, as long as the master volume isn't zero.
    /// </summary>
    public static bool IsEnabledSounds() => GetVolume() != 0 && Groups.Any(static group => !group.IsMuted());

    public static int StopSound(string? snd_name) => StopSound(snd_name, 0);

    public static int StopSound(string? snd_name, float fade_duration)
    {
        // Adds up what the groups report, since the same name can play in more than one.
        int stopped = 0;
        foreach (AudioStreamContainer group in Groups)
            stopped += group.StopSound(snd_name, fade_duration);
        return stopped;
    }

    public static void Release(bool leave_music = false)
    {
        foreach (AudioStreamContainer group in Groups)
            if (!leave_music || !group.IsMusicLike())
                group.StopSounds(0);
    }

    public static void ReleaseLeaveMusic() => Release(leave_music: true);

    /// <summary>
    /// The index is the place in the audio_groups settings, and one outside them throws.
    /// </summary>
    public static AudioStreamContainer GetGroup(int index) => Groups[index];

    public static IReadOnlyList<AudioStreamContainer> GetGroups() => Groups;

    public static IEnumerable<AudioStreamContainer> GetGroups(bool music_like) => Groups.Where(group => group.IsMusicLike() == music_like);

    public static SoundClip? GetSound(string snd_name) => LocalizationManager.GetSound(snd_name);

    public static bool IsSoundPlaying(string? snd_name, bool searchInWholeSequence = false)
    {
        foreach (AudioStreamContainer group in Groups)
            if (group.IsSoundPlaying(snd_name, searchInWholeSequence))
                return true;
        return false;
    }

    /// <summary>False while a change of scene covers the screen: a sound of the old scene would ring in the new one.</summary>
    public static bool IsValidPlay()
    {
        // The flag heals itself here: if the last progress report was 0.5 or less, nothing else
        // would raise it after loading, and AudioHandler.Start would go on refusing sounds.
        if (!valid_play && !SceneLoaderBase.IsLoadingLevel())
            valid_play = true;
        return valid_play;
    }

    /// <summary>Whether a change of scene stops the sounds.</summary>
    public static void ReleaseOnChangeScene(bool enabled)
    {
        // StartUpGroups subscribes the handler too. Run later, it would undo a false given here or
        // add a second subscription.
        _ = Groups;
        // Removing first keeps a single subscription however often true is passed.
        SceneLoaderBase.OnScreenObscured -= OnSceneTransitionStart;
        if (enabled)
            SceneLoaderBase.OnScreenObscured += OnSceneTransitionStart;
    }

    /// <summary>A line of the testers' menu.</summary>
    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void AddMuteMusicToHiddenMenu(SceneObject parent) =>
        CanvasConstructor.AddToggle(parent, "Enable Music", !GetGroup(AudioGroupSettings.MUSIC).IsMuted(),
            static (_, on) => GetGroup(AudioGroupSettings.MUSIC).Mute(!on));

    private static AudioStreamContainer[] StartUpGroups()
    {
        valid_play = true;
        float volume = Prefs.GetFloat(main_volume_settings_pref, 1);
        Sounds.MasterVolume = volume;
        Sounds.IsPaused = false;
        AdsInterop.muteSounds = volume < Silence;

        // The order of the settings decides each group's index, so moving an entry changes which
        // group FX, VOICE and MUSIC reach.
        groups = [.. KelmoSettings.settings.audio_groups.Select(static (group, i) =>
            new AudioStreamContainer(group, AudioGroupSettings.GetDefaultNameGroup(i)))];
        SceneLoaderBase.OnScreenObscured += OnSceneTransitionStart;
        SceneLoaderBase.OnLoadProgressChange += OnSceneLoadProgressChange;
        return groups;
    }

    private static void OnSceneTransitionStart()
    {
        // Sounds are stopped before the flag falls; music-like groups play on into the next scene.
        ReleaseLeaveMusic();
        valid_play = false;
    }

    /// <summary>
    /// New sounds are let in during the second half of loading: 0.5 still refuses, 0.6 allows.
    /// </summary>
    private static void OnSceneLoadProgressChange(float percent) => valid_play = percent > 0.5f;
}

/// <summary>Lets tools that know nothing of the groups slow their sounds down with the game.</summary>
public static class AudioCoreBridge
{
    public static void ChangeHandleTimeScaleForAudio(bool handle)
    {
        // Streams read this flag when their pitch is set or when FollowTimeScale is called on
        // them.
        foreach (AudioStreamContainer group in AudioControllerBase.GetGroups())
            group.HandleTimeScale = handle;
    }
}
