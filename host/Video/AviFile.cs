using System.Buffers.Binary;

namespace Leaflock.Host;

/// <summary>
/// A film whose pictures are JPEGs and whose sound is plain samples: large, but every picture can be found and drawn in
/// a millisecond. What a file says of itself is never trusted beyond its own length.
/// </summary>
internal sealed class AviFile
{
    private const int HeaderSize = 8;

    /// <summary>How deep lists lie in one another: an ordinary film has two levels.</summary>
    private const int Deepest = 8;

    private readonly byte[] _bytes;
    private readonly List<Range> _pictures = [];
    private readonly MemoryStream _sound = new();
    private int _channels, _rate, _bits;

    /// <exception cref="InvalidDataException">It isn't such a film.</exception>
    public AviFile(byte[] bytes)
    {
        _bytes = bytes;
        if (bytes.Length < 12 || !Is(0, "RIFF") || !Is(8, "AVI "))
            throw new InvalidDataException("This is no AVI film");

        Read(12, bytes.Length, depth: 0);
        if (_pictures.Count == 0 || PicturesPerSecond <= 0)
            throw new InvalidDataException("The film has no pictures");
    }

    public float PicturesPerSecond { get; private set; }
    public int Count => _pictures.Count;
    public float Seconds => Count / PicturesPerSecond;

    public ReadOnlySpan<byte> Picture(int number) => _bytes.AsSpan(_pictures[Math.Clamp(number, 0, Count - 1)]);

    /// <summary>None for a silent film.</summary>
    public SoundClip? Sound()
    {
        if (_sound.Length == 0 || _bits != 16 || _channels is not (1 or 2) || _rate is < 1000 or > 200_000)
            return null;

        ReadOnlySpan<byte> bytes = _sound.GetBuffer().AsSpan(0, (int)_sound.Length);
        float[] samples = new float[bytes.Length / 2];
        for (int i = 0; i < samples.Length; i++)
            samples[i] = BinaryPrimitives.ReadInt16LittleEndian(bytes[(2 * i)..]) / 32768f;
        return new SoundClip("film", samples.Length / (float)(_rate * _channels)) { Samples = new SoundSamples(samples, _channels, _rate) };
    }

    private bool Is(int at, string name) => _bytes.AsSpan(at, 4).SequenceEqual(System.Text.Encoding.ASCII.GetBytes(name));

    private int Number(int at) => BinaryPrimitives.ReadInt32LittleEndian(_bytes.AsSpan(at));

    private void Read(int from, int end, int depth)
    {
        if (depth > Deepest)
            throw new InvalidDataException("The film's lists have no bottom");

        while (from + HeaderSize <= end)
        {
            int start = from + HeaderSize;
            long next = (long)start + (uint)Number(from + 4);
            int stop = (int)Math.Min(next, end); // a download that broke off still plays what it has
            if (Is(from, "LIST"))
                Read(start + 4, stop, depth + 1);
            else
                ReadPiece(from, start, stop);
            if (next + (next & 1) >= end)
                return;
            from = (int)(next + (next & 1));
        }
    }

    private void ReadPiece(int name, int start, int end)
    {
        int length = end - start;
        if (Is(name, "avih") && length >= 4 && Number(start) > 0)
        {
            PicturesPerSecond = 1_000_000f / Number(start);
        }
        else if (Is(name, "strf") && length is >= 16 and < 40 && BinaryPrimitives.ReadInt16LittleEndian(_bytes.AsSpan(start)) == 1)
        {
            _channels = BinaryPrimitives.ReadInt16LittleEndian(_bytes.AsSpan(start + 2));
            _rate = Number(start + 4);
            _bits = BinaryPrimitives.ReadInt16LittleEndian(_bytes.AsSpan(start + 14));
        }
        else if (_bytes[name + 2] == 'd' && _bytes[name + 3] is (byte)'c' or (byte)'b' && length > 0)
        {
            _pictures.Add(start..end);
        }
        else if (_bytes[name + 2] == 'w' && _bytes[name + 3] == 'b')
        {
            _sound.Write(_bytes, start, length);
        }
    }
}
