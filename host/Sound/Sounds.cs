namespace Leaflock.Host;

/// <summary>Finds clips by path, and holds what all sources share.</summary>
public static class Sounds
{
    private static readonly Lazy<Dictionary<string, SoundClip>> _clips = new(ReadList);

    /// <summary>0 to 1, over everything that doesn't ignore it.</summary>
    public static float MasterVolume
    {
        get => Stage.Current.Mixer.MasterVolume;
        set => Stage.Current.Mixer.MasterVolume = Math.Clamp(value, 0, 1);
    }

    /// <summary>Holds all sources but those that ignore it.</summary>
    public static bool IsPaused { get => Stage.Current.Mixer.IsPaused; set => Stage.Current.Mixer.IsPaused = value; }

    /// <summary>None, without a word, when there is no such file: callers look in several places.</summary>
    public static SoundClip? Get(string path) => _clips.Value.GetValueOrDefault(path);

    /// <summary>All clips whose path begins so.</summary>
    public static IEnumerable<SoundClip> Below(string folder) =>
        _clips.Value.Values.Where(clip => clip.Path.StartsWith(folder, StringComparison.Ordinal));

    /// <summary>The kit that makes the sounds lists beside them their seconds, and which are the little ones.</summary>
    private static Dictionary<string, SoundClip> ReadList()
    {
        const string List = "sounds/sounds.json", Little = "sounds/little.json";
        if (!ContentFiles.Has(List))
            return [];

        HashSet<string> little = ContentFiles.Has(Little) ? [.. Json.Read<List<string>>(ContentFiles.ReadText(Little))] : [];
        return Json.Read<Dictionary<string, float>>(ContentFiles.ReadText(List))
            .ToDictionary(static line => line.Key, line => new SoundClip(line.Key, line.Value) { GivesWay = little.Contains(line.Key) });
    }
}
