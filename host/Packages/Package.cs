using System.Text;

namespace Leaflock.Host;

/// <summary>Assets that came in one file: sounds, pictures, texts and films, taken by name and kind.</summary>
public sealed class Package
{
    private readonly Lock _lock = new(); // all sounds of a language are taken on a worker
    private readonly Dictionary<PackageEntry, object> _taken = [];
    private List<PackageEntry> _entries;

    /// <exception cref="InvalidDataException">It isn't whole, or no package at all.</exception>
    public Package(string name, byte[] file)
    {
        Name = name;
        _entries = PackageFile.Read(file);
    }

    /// <summary>The file's name, as it lies on the server.</summary>
    public string Name { get; }

    public bool IsUnloaded { get; private set; }

    /// <summary>A <see cref="SoundClip"/>, <see cref="Picture"/>, text or <see cref="VideoClip"/>; none when there is no such thing.</summary>
    public T? Get<T>(string name) where T : class
    {
        lock (_lock)
            return _entries.Find(entry => entry.kind == KindOf<T>() && entry.name.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } found
                ? Take<T>(found) : null;
    }

    public T[] All<T>() where T : class
    {
        lock (_lock)
            return [.. _entries.Where(static entry => entry.kind == KindOf<T>()).Select(Take<T>).OfType<T>()];
    }

    /// <summary>Nothing more can be taken.</summary>
    /// <param name="alsoAssets">What was taken goes too: its sounds fall silent.</param>
    public void Unload(bool alsoAssets)
    {
        lock (_lock)
        {
            if (alsoAssets)
                foreach (SoundClip sound in _taken.Values.OfType<SoundClip>())
                    sound.LetGo();
            _taken.Clear();
            _entries = [];
            IsUnloaded = true;
        }
    }

    public override string ToString() => Name;

    private static AssetKind KindOf<T>() =>
        typeof(T) == typeof(SoundClip) ? AssetKind.Sound
        : typeof(T) == typeof(Picture) ? AssetKind.Picture
        : typeof(T) == typeof(string) ? AssetKind.Text
        : typeof(T) == typeof(VideoClip) ? AssetKind.Film
        : throw new ArgumentException($"No package holds a {typeof(T).Name}");

    private T? Take<T>(PackageEntry entry) where T : class
    {
        if (!_taken.TryGetValue(entry, out object? asset) && Read(entry) is { } read)
            _taken.Add(entry, asset = read);
        return asset as T;
    }

    private object? Read(PackageEntry entry)
    {
        try
        {
            return entry.kind switch
            {
                AssetKind.Sound => new SoundClip($"{Name}/{entry.name}", OggLength.Seconds(entry.Content)) { File = entry.Content },
                AssetKind.Picture => PictureFile.Read(entry.Content),
                AssetKind.Text => Encoding.UTF8.GetString(entry.Content),
                _ => new VideoClip(entry.name, [.. entry.Content]),
            };
        }
        catch (InvalidDataException error)
        {
            Log.Warn($"{Name}: {entry.name} can't be read: {error.Message}", this);
            return null;
        }
    }
}
