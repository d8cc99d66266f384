namespace Leaflock.Host;

/// <summary>A sound file of content/sounds. Its length is known without decoding it.</summary>
public sealed class SoundClip(string path, float seconds)
{
    /// <summary>Below content/sounds and without ending: "NonLanguage/SFX_pop_3".</summary>
    public string Path { get; } = path;
    public string Name { get; } = path[(path.LastIndexOf('/') + 1)..];
    public float Seconds { get; } = seconds;

    /// <summary>Heard so often that it may fall silent when much is going on.</summary>
    public bool GivesWay { get; init; }

    /// <summary>Where the sound device keeps the samples.</summary>
    internal object? Native { get; set; }

    /// <summary>Set when the sound comes from no file of its own: a film's.</summary>
    internal SoundSamples? Samples { get; init; }

    /// <summary>The file itself when it came in a package; empty once the package has let it go.</summary>
    internal ArraySegment<byte>? File { get; set; }

    /// <summary>From now on it is silence.</summary>
    internal void LetGo()
    {
        File = ArraySegment<byte>.Empty;
        Native = null;
    }
}

/// <summary>Decoded sound: -1 to 1, the channels in turn.</summary>
internal sealed record SoundSamples(float[] Values, int Channels, int Rate);
