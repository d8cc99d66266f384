using System.Text;

namespace Leaflock.SoundKit;

/// <summary>Plain 16-bit WAV, the language between the tools.</summary>
public static class Wav
{
    public static void Write(BinaryWriter file, float[][] channels)
    {
        int bytes = channels[0].Length * channels.Length * 2;
        file.Write("RIFF"u8);
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels.Length);
        file.Write(Sound.Rate);
        file.Write(Sound.Rate * channels.Length * 2);
        file.Write((short)(channels.Length * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
        for (int i = 0; i < channels[0].Length; i++)
            foreach (float[] data in channels)
                file.Write((short)Math.Clamp(MathF.Round(data[i] * 32767), -32768, 32767));
    }

    /// <summary>Reads a mono file that has our own rate.</summary>
    public static float[] Read(string path)
    {
        byte[] all = File.ReadAllBytes(path);
        int start = all.AsSpan().IndexOf("data"u8) + 8;
        if (Encoding.ASCII.GetString(all, 0, 4) != "RIFF" || BitConverter.ToInt32(all, 24) != Sound.Rate)
            throw new InvalidDataException($"{path} is no WAV with {Sound.Rate} Hz.");

        float[] data = new float[(all.Length - start) / 2];
        for (int i = 0; i < data.Length; i++)
            data[i] = BitConverter.ToInt16(all, start + i * 2) / 32768f;

        return data;
    }
}
