using NVorbis;

namespace Leaflock.SoundKit;

/// <summary>Writes and reads the game's sound files.</summary>
public static class OggFile
{
    // The encoder may overshoot a little, so this stays well below full scale.
    private const float Ceiling = .84f;

    // Peaks held down by more than this begin to sound pressed.
    private const float Headroom = 1.7f;

    /// <summary>Sets the loudness, holds the peaks down and writes the file.</summary>
    public static void Write(string path, double lufs, bool whole, int quality, params float[][] channels)
    {
        double now = whole ? Loudness.Whole(channels) : Loudness.Loudest(channels);
        float peak = channels.Max(data => data.Max(Math.Abs));
        float gain = Math.Min((float)Math.Pow(10, (lufs - now) / 20), Ceiling * Headroom / peak);
        float[][] ready = [.. channels.Select(data => data.Select(x => x * gain).ToArray())];
        Limit(ready);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        Encode(path, quality, ready);
    }

    public static float[][] Read(string path)
    {
        using var reader = new VorbisReader(path);
        float[] mixed = new float[reader.TotalSamples * reader.Channels];
        for (int at = 0, read; (read = reader.ReadSamples(mixed, at, mixed.Length - at)) > 0;)
            at += read;

        float[][] channels = [.. Enumerable.Range(0, reader.Channels).Select(_ => new float[reader.TotalSamples])];
        for (int i = 0; i < mixed.Length; i++)
            channels[i % channels.Length][i / channels.Length] = mixed[i];

        return channels;
    }

    /// <summary>Turns the volume down around a peak, smoothly and in time, instead of cutting the peak off.</summary>
    private static void Limit(float[][] channels)
    {
        const int reach = 220;
        int length = channels[0].Length;
        float[] gain = new float[length];
        Array.Fill(gain, 1);
        for (int i = 0; i < length; i++)
        {
            float peak = channels.Max(data => Math.Abs(data[i]));
            if (peak <= Ceiling) continue;
            for (int j = Math.Max(0, i - reach); j < Math.Min(length, i + reach * 6); j++)
            {
                float distance = j < i ? (i - j) / (float)reach : (j - i) / (reach * 6f);
                gain[j] = Math.Min(gain[j], Ceiling / peak + (1 - Ceiling / peak) * distance * distance);
            }
        }

        foreach (float[] data in channels)
            for (int i = 0; i < length; i++)
                data[i] *= gain[i];
    }

    /// <summary>Hands the sound to oggenc as a 16-bit WAV.</summary>
    private static void Encode(string path, int quality, float[][] channels)
    {
        // A fixed serial number: the same recipe writes the same bytes.
        var encoder = Tool.Start("oggenc", "-Q", "-q", $"{quality}", "--serial", "1", "-o", path, "-");
        using (var wav = new BinaryWriter(new BufferedStream(encoder.StandardInput.BaseStream, 1 << 16)))
            Wav.Write(wav, channels);

        Tool.Finish(encoder);
    }
}
