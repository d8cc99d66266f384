namespace Leaflock.Host.Window;

/// <summary>Decodes short sounds on another thread and keeps them while there is room.</summary>
internal sealed class SoundShelf
{
    private const float LongestKept = 12;
    private const long MostSamples = 16_000_000;

    private static readonly SoundSamples _nothing = new([], 1, 44100);

    private readonly Queue<SoundClip> _kept = [];
    private long _samples;

    /// <summary>None while it is still being decoded.</summary>
    public SampleReader? Open(SoundClip clip)
    {
        try
        {
            return OpenFile(clip);
        }
        catch (Exception unreadable)
        {
            // Said once: from now on it counts as an empty sound.
            Log.Error($"The sound {clip.Path} can't be played: {unreadable.Message}");
            clip.Native = Task.FromResult(_nothing);
            return new DecodedReader(_nothing);
        }
    }

    private SampleReader? OpenFile(SoundClip clip)
    {
        if (clip.Samples is { } samples)
            return new DecodedReader(samples);
        if (clip.File is { Count: 0 })
            return new DecodedReader(_nothing);

        if (clip.Native is not Task<SoundSamples> decoding)
        {
            if (clip.Seconds > LongestKept)
                return new StreamedReader(FileOf(clip));

            clip.Native = Task.Run(() => DecodedSound.Read(FileOf(clip)));
            _kept.Enqueue(clip);
            return null;
        }

        if (!decoding.IsCompleted)
            return null;

        MakeRoom(clip);
        return new DecodedReader(decoding.GetAwaiter().GetResult());
    }

    private static Stream FileOf(SoundClip clip) => clip.File is { } file
        ? new MemoryStream(file.Array!, file.Offset, file.Count, writable: false)
        : File.OpenRead(ContentFiles.Find($"sounds/{clip.Path}.ogg"));

    /// <summary>Those that play keep their samples until their end; here they are only forgotten.</summary>
    private void MakeRoom(SoundClip wanted)
    {
        _samples = 0;
        foreach (SoundClip clip in _kept)
            _samples += (long)(clip.Seconds * 44100);
        while (_samples > MostSamples && _kept.Count > 1 && _kept.Peek() != wanted)
        {
            SoundClip oldest = _kept.Dequeue();
            _samples -= (long)(oldest.Seconds * 44100);
            oldest.Native = null;
        }
    }
}
