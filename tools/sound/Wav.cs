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
}
