namespace Leaflock.Host;

/// <summary>A sound file of content/sounds. Its length is known without decoding it.</summary>
public sealed class SoundClip(string path, float seconds)
{
    /// <summary>Below content/sounds and without ending: "NonLanguage/SFX_pop_3".</summary>
    public string Path { get; } = path;
    public string Name { get; } = path[(path.LastIndexOf('/') + 1)..];
    public float Seconds { get; } = seconds;

    /// <summary>Where the sound device keeps the samples.</summary>
    internal object? Native { get; set; }
}

/// <summary>Finds clips by path, and holds what all sources share.</summary>
public static class Sounds
{
    /// <summary>0 to 1, over everything that doesn't ignore it.</summary>
    public static float MasterVolume { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>Holds all sources but those that ignore it.</summary>
    public static bool IsPaused { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>None, without a word, when there is no such file: callers look in several places.</summary>
    public static SoundClip? Get(string path) => throw new NotImplementedException();

    /// <summary>All clips whose path begins so.</summary>
    public static IEnumerable<SoundClip> Below(string folder) => throw new NotImplementedException();
}
