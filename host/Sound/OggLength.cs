using System.Buffers.Binary;

namespace Leaflock.Host;

/// <summary>Finds how long a sound file lasts without decoding it: its last page counts the samples.</summary>
internal static class OggLength
{
    private const int RateAt = 12, CountAt = 6;

    /// <exception cref="InvalidDataException">It is no such sound.</exception>
    public static float Seconds(ReadOnlySpan<byte> file)
    {
        int head = file.IndexOf("\u0001vorbis"u8), last = file.LastIndexOf("OggS"u8);
        if (head < 0 || head + RateAt + 4 > file.Length || last + CountAt + 8 > file.Length)
            throw new InvalidDataException("This is no sound");

        int rate = BinaryPrimitives.ReadInt32LittleEndian(file[(head + RateAt)..]);
        long count = BinaryPrimitives.ReadInt64LittleEndian(file[(last + CountAt)..]);
        if (rate is < 1000 or > 200_000 || count < 0)
            throw new InvalidDataException("The sound's length can't be read");
        return count / (float)rate;
    }
}
