/*
 * Checks the sound files on disk against each other, against the lengths in sounds.json and
 * against the tables that the game plays from. Names lists the files of a folder in a form that
 * can be compared, and SilenceBefore decodes one to find where its sound begins.
 */
using System.Text.Json;
using Leaflock.Content;
using Leaflock.Game;
using NVorbis;

namespace Leaflock.Tests;

public sealed class SoundFilesTests
{
    private static readonly string Sounds = Path.Combine(AppContext.BaseDirectory, "content", "sounds");

    [Fact]
    public void Every_line_is_spoken_in_both_languages() =>
        Assert.Equal(Names("MultiLanguage/English"), Names("MultiLanguage/Russian"));

    [Fact]
    public void The_list_of_lengths_knows_every_sound()
    {
        var seconds = JsonSerializer.Deserialize<Dictionary<string, double>>(File.ReadAllText(Path.Combine(Sounds, "sounds.json")))!;

        // Both sides are in ordinal order, so this finds files without a length as well as lengths
        // without a file.
        Assert.Equal(Names(""), seconds.Keys.Order(StringComparer.Ordinal));
        Assert.All(seconds, sound => Assert.InRange(sound.Value, .1, 120));
    }

    [Fact]
    public void Every_line_begins_at_once() =>
        Assert.All(Names("MultiLanguage"), static name => Assert.InRange(SilenceBefore(Path.Combine(Sounds, "MultiLanguage", $"{name}.ogg")), 0, .015));

    [Fact]
    public void Every_sound_of_people_and_things_is_there()
    {
        SoundTable[] tables = [MotionSounds.Calls, MotionSounds.Voice, MotionSounds.Loops, MotionSounds.Steps, MotionSounds.SmallSteps, .. ThingVoices.All.Values];
        // An entry with an empty name stands for no sound and is passed over.
        Assert.Empty(tables.SelectMany(static table => table).Where(static sound => sound is { Name: not "", IsThere: false }).Select(static sound => sound.Name));
    }

    private static double SilenceBefore(string line)
    {
        using var reader = new VorbisReader(line);
        float[] samples = new float[reader.TotalSamples];
        // ReadSamples may return fewer samples than asked for, so it is called until it returns 0.
        for (int at = 0, read; (read = reader.ReadSamples(samples, at, samples.Length - at)) > 0;)
            at += read;

        float loudest = samples.Max(Math.Abs);
        // The first sample above a fiftieth of the loudest counts as the beginning: with a peak of
        // .5 that is .01. At 44100 samples a second, index 441 gives .01 seconds and passes. A
        // silent file finds none, and its -1 falls below the allowed range.
        return Array.FindIndex(samples, x => Math.Abs(x) > .02f * loudest) / (double)reader.SampleRate;
    }

    private static string[] Names(string folder)
    {
        string root = Path.Combine(Sounds, folder);
        // Leaves off folder and extension and uses forward slashes, so English and Russian files
        // give equal names, and the names match the keys of sounds.json on each system. Ordinal
        // order doesn't depend on the machine's culture.
        string[] names = [.. Directory.GetFiles(root, "*.ogg", SearchOption.AllDirectories)
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(root, file), null).Replace('\\', '/')).Order(StringComparer.Ordinal)];
        // Two empty folders would otherwise count as equal.
        Assert.NotEmpty(names);
        return names;
    }
}
