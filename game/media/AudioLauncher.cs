namespace Leaflock.Game;

/// <summary>A sound as content describes it.</summary>
public sealed class SoundData
{
    public const float MaxVolumeMultiplier = 3;

    public string Name = "";
    public float Volume = 1;
    public bool AllowMultiple = true;
    public bool IsLooped;
}

/// <summary>Plays sounds that content describes.</summary>
public static class AudioLauncher
{
    /// <summary>Gives the seconds left of it; none is silence.</summary>
    /// <param name="force">How hard it is this time, up to 1.</param>
    public static float PlaySound(SoundData? data, float force = 1) => data is null
        ? 0
        : AudioControllerBase.Play([data.Name]).AllowDuplicate(data.AllowMultiple).Loop(data.IsLooped).Volume(data.Volume * force).Start();

    public static void PlayMusic(SoundData data)
    {
        PlayingSound music = AudioControllerBase.PlayMusic(data.Name, 1, true);
        music.Loop(data.IsLooped);
        music.Volume(data.Volume);
    }

    public static void PlayVoice(SoundData data) => AudioControllerBase.PlayVoice(data.Name, 1, false).Volume(data.Volume);

    public static void StopSound(SoundData data) => AudioControllerBase.StopSound(data.Name);
}
