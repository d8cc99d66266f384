namespace Leaflock.Host;

/// <summary>A film that is at hand, with its sound ready to be heard.</summary>
public sealed class VideoClip
{
    /// <exception cref="InvalidDataException">It is no film that we can show.</exception>
    public VideoClip(string name, byte[] file)
    {
        Name = name;
        Film = new AviFile(file);
        Sound = Film.Sound();
    }

    public string Name { get; }

    internal AviFile Film { get; }

    /// <summary>None for a silent film.</summary>
    internal SoundClip? Sound { get; }
}
