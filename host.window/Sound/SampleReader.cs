/*
 * Reads clips as interleaved floats, one value per channel in turn, through one interface with two
 * sources: a Vorbis stream decoded on demand, or samples already in memory. DecodedSound fills
 * such samples from a stream, and a DecodedReader then plays them.
 */
using NVorbis;

namespace Leaflock.Host.Window;

/// <summary>Gives the samples of one clip bit by bit.</summary>
internal abstract class SampleReader : IDisposable
{
    public abstract int Channels { get; }
    public abstract int Rate { get; }

    /// <summary>How many values were written; 0 at the end.</summary>
    public abstract int Read(float[] into);

    public abstract void Seek(float seconds);

    public virtual void Dispose() { }
}

/// <summary>Long pieces are decoded while they play.</summary>
internal sealed class StreamedReader(Stream file) : SampleReader
{
    private readonly VorbisReader _reader = new(file);

    public override int Channels => _reader.Channels;
    public override int Rate => _reader.SampleRate;

    public override int Read(float[] into) => _reader.ReadSamples(into, 0, into.Length);

    public override void Seek(float seconds) => _reader.SeekTo(TimeSpan.FromSeconds(Math.Clamp(seconds, 0, _reader.TotalTime.TotalSeconds)));

    public override void Dispose() => _reader.Dispose();
}

/// <summary>Short sounds are decoded once and play from memory.</summary>
internal sealed class DecodedReader(SoundSamples sound) : SampleReader
{
    /// <summary>
    /// Counts values, not moments, and stays between 0 and the length. The samples themselves are
    /// only read, so several readers can share one sound.
    /// </summary>
    private int _at;

    public override int Channels => sound.Channels;
    public override int Rate => sound.Rate;

    public override int Read(float[] into)
    {
        int count = Math.Min(into.Length, sound.Values.Length - _at);
        sound.Values.AsSpan(_at, count).CopyTo(into);
        _at += count;
        return count;
    }

    /// <summary>
    /// Whole moments are taken before multiplying by the channels, so reading resumes on the first
    /// channel: 0.5 seconds of stereo at 44100 gives 22050 * 2 = 44100.
    /// </summary>
    public override void Seek(float seconds) => _at = Math.Clamp((int)(seconds * Rate) * Channels, 0, sound.Values.Length);
}

internal static class DecodedSound
{
    public static SoundSamples Read(Stream file)
    {
        using VorbisReader reader = new(file);
        float[] samples = new float[reader.TotalSamples * reader.Channels];
        int count = 0;
        // One read may give fewer values than asked for, so it goes on until the array is full or
        // nothing more comes.
        while (count < samples.Length && reader.ReadSamples(samples, count, samples.Length - count) is > 0 and int read)
            count += read;
        return new SoundSamples(samples, reader.Channels, reader.SampleRate);
    }
}
