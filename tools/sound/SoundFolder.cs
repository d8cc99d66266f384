using System.Text.Encodings.Web;
using System.Text.Json;
using NVorbis;

namespace Leaflock.SoundKit;

/// <summary>Where the game looks for its sounds, and how loud it plays them.</summary>
public static class SoundFolder
{
    // The share of its own loudness at which the game plays a group's files; the kit writes them that much louder.
    public const double EffectsGroup = .8, MusicGroup = .5;

    public static readonly string Project = Art.Folders.Project(), Root = Path.Combine(Project, "content/sounds");

    private static readonly JsonSerializerOptions Readable = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Neutral(string name) => $"{Root}/NonLanguage/{name}.ogg";

    public static bool Asks(string name, string which) => name.Contains(which, StringComparison.OrdinalIgnoreCase);

    public static double Decibels(double share) => 20 * Math.Log10(share);

    /// <summary>Every file in a fixed order: its name in the folder, without the ending, and its path.</summary>
    public static IEnumerable<(string Name, string Path)> Files() =>
        Directory.EnumerateFiles(Root, "*.ogg", SearchOption.AllDirectories)
            .Select(path => (Name: Path.ChangeExtension(Path.GetRelativePath(Root, path), null).Replace('\\', '/'), path))
            .OrderBy(file => file.Name, StringComparer.Ordinal);

    /// <summary>Lists the sounds that are heard a hundred times a day: when much is going on the game leaves them out.</summary>
    public static void WriteLittle() => File.WriteAllText($"{Root}/little.json", JsonSerializer.Serialize(
        Effects.All.Where(static effect => effect.Level == Level.Tiny).Select(static effect => $"NonLanguage/{effect.Name}").Order(StringComparer.Ordinal), Readable) + "\n");

    /// <summary>Lists the seconds of every sound, so that a game without a sound device needn't decode them to keep time.</summary>
    public static void WriteLengths()
    {
        var seconds = Files().ToDictionary(file => file.Name, file =>
        {
            using var reader = new VorbisReader(file.Path);
            return Math.Round(reader.TotalSamples / (double)reader.SampleRate, 3);
        });
        File.WriteAllText($"{Root}/sounds.json", JsonSerializer.Serialize(seconds, Readable) + "\n");
    }
}
