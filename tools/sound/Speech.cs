namespace Leaflock.SoundKit;

/// <summary>Speaks the lines of lines.tsv with the family's voices.</summary>
public static class Speech
{
    private const string WomanEn = "(voice_cmu_us_slt_arctic_hts)", ManRu = "(voice_msu_ru_nsh_clunits)";

    // Size: below 1 is a bigger body, above 1 a smaller one. Melody: how far the voice goes up and down.
    private static readonly Dictionary<string, (Voice English, Voice Russian)> Family = new()
    {
        ["Mama"] = (new(WomanEn, .95, 188, 1.3, 1.08), new(ManRu, 1.16, 195, 1.1, 1.05)),
        ["Papa"] = (new("rms", 1, 105, 1.3, .95), new(ManRu, .97, 112, 1.1, 1)),
        ["Tavi"] = (new("rms", 1.1, 200, 1.3, 1), new(ManRu, 1.2, 218, 1.1, 1.03)),
        ["Oskolan"] = (new("rms", 1.22, 245, 1.3, 1.04), new(ManRu, 1.25, 258, 1.2, 1.08)),
        ["Welma"] = (new(WomanEn, 1.04, 272, 1.3, 1.14), new(ManRu, 1.28, 295, 1.2, 1.12)),
    };

    private sealed record Voice(string Speaker, double Size, double Pitch, double Melody, double Slowness);

    /// <summary>Writes every line whose clip name contains the given text, in both languages.</summary>
    public static void Render(string which) =>
        Parallel.ForEach(Lines().Where(line => SoundFolder.Asks(line.Clip, which)), line =>
        {
            var (english, russian) = Family[line.Person];
            Write("English", line.Clip, line.English, english);
            Write("Russian", line.Clip, line.Russian, russian);
        });

    /// <summary>One line for each clip; a row for several persons (or all) becomes one clip for each.</summary>
    private static IEnumerable<(string Clip, string Person, string English, string Russian)> Lines() =>
        from row in File.ReadLines($"{SoundFolder.Project}/tools/sound/lines.tsv").Skip(1).Select(row => row.Split('\t'))
        from person in row[1] == "all" ? Family.Keys : (IEnumerable<string>)row[1].Split(',')
        select (row[0].Replace("[person]", person), person, row[2], row[3]);

    private static void Write(string language, string clip, string text, Voice voice) =>
        OggFile.Write(SoundFolder.Spoken(language, clip), -17, true, 3, Polish(Speak(text, voice)).Data);

    private static Sound Speak(string text, Voice voice)
    {
        if (voice.Speaker == ManRu)
            RequireStress(text);

        string folder = Directory.CreateTempSubdirectory().FullName;
        string said = $"{folder}/said.wav", turned = $"{folder}/turned.wav", script = $"{folder}/turn.praat";
        if (voice.Speaker.StartsWith('('))
            Tool.RunWithText(text, "text2wave", "-eval", voice.Speaker, "-F", "32000", "-o", said);
        else
            Tool.Run("flite", "-voice", voice.Speaker, "-t", text, "-o", said);

        // Changes body size, pitch and melody apart from one another.
        File.WriteAllText(script, $"""
            random_initializeWithSeedUnsafelyButPredictably (1)
            Read from file: "{said}"
            Change gender: {(voice.Speaker == WomanEn ? "110, 400" : "70, 300")}, {voice.Size}, {voice.Pitch}, {voice.Melody}, {voice.Slowness}
            Resample: {Sound.Rate}, 50
            Scale peak: 0.9
            Save as WAV file: "{turned}"
            """);
        Tool.Run("praat", "--run", script);
        var sound = Sound.From(Wav.Read(turned));
        Directory.Delete(folder, true);
        return sound;
    }

    /// <summary>The Russian speaker guesses the stress and is often wrong, so each word with two vowels needs its +.</summary>
    private static void RequireStress(string text)
    {
        string? bare = text.Split(' ').FirstOrDefault(word => !word.Contains('+') && word.ToLowerInvariant().Count("аеёиоуыэюя".Contains) > 1);
        if (bare != null)
            throw new InvalidDataException($"Put a + before the stressed vowel of \"{bare}\" in \"{text}\".");
    }

    /// <summary>Takes off rumble and sharpness, evens out the loudness and adds the room of the house.</summary>
    private static Sound Polish(Sound sound)
    {
        sound.Trim(.004).High(110);
        sound.Add(sound.Copy().Band(3000, .8), 0, .35).Low(11000);
        float[] data = sound.Data;
        double level = 0;
        for (int i = 0; i < data.Length; i++)
        {
            level = Math.Max(Math.Abs(data[i]), level * .9997);
            data[i] *= (float)Math.Pow(Math.Max(level, .05), -.35);
        }

        return sound.Room(.035, .25).Trim(.002);
    }
}
