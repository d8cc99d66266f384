using System.Collections.Concurrent;
using System.Text;

namespace Leaflock.Host;

/// <summary>Files below one folder. A name never leads out of it; writing puts a side file in place of the old one.</summary>
public sealed class FileFolder(string root)
{
    private readonly ConcurrentDictionary<string, bool> _told = [];

    public string Root { get; } = Path.GetFullPath(root);

    public bool Exists(string name) => Find(name) is { } path && File.Exists(path);

    /// <summary>None when it isn't there or can't be read (then with a log line).</summary>
    public byte[]? Read(string name)
    {
        byte[]? bytes = null;
        if (Find(name) is { } path && File.Exists(path))
            Try(name, () => bytes = SafeFile.Read(path));
        return bytes;
    }

    public string? ReadText(string name) => Read(name) is { } bytes ? Encoding.UTF8.GetString(bytes).TrimStart('\ufeff') : null;

    /// <summary>The folder must exist unless it may be made.</summary>
    public bool Write(string name, ReadOnlySpan<byte> bytes, bool makeFolder = true)
    {
        if (Find(name) is not { } path)
            return false;

        byte[] content = bytes.ToArray();
        return Try(name, () =>
        {
            if (makeFolder)
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            SafeFile.Write(path, content);
        });
    }

    public bool WriteText(string name, string text, bool makeFolder = true) => Write(name, Encoding.UTF8.GetBytes(text), makeFolder);

    /// <summary>Adds a line at the end of a text: logs.</summary>
    public void Append(string name, string line)
    {
        if (Find(name) is not { } path)
            return;

        Try(name, () =>
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.AppendAllText(path, line + "\n");
        });
    }

    public void Delete(string name)
    {
        if (Find(name) is { } path && File.Exists(path))
            Try(name, () => File.Delete(path));
    }

    /// <summary>Makes room for a new one without losing what can't be read: "name.unreadable1". False when it has to stay.</summary>
    public bool SetAside(string name) => Find(name) is { } path && Try(name, () => SafeFile.SetAside(path));

    /// <summary>Makes a folder when it is missing, and gives its full name.</summary>
    /// <exception cref="IOException">Something is in its way.</exception>
    public string MakeFolder(string name)
    {
        string path = Find(name) ?? throw new IOException($"\"{name}\" can't be a folder");
        return Directory.CreateDirectory(path).FullName;
    }

    /// <summary>The names of the files right in a folder, as the other methods take them.</summary>
    public IReadOnlyList<string> List(string folder = "")
    {
        if ((folder.Length == 0 ? Root : Find(folder)) is not { } path || !Directory.Exists(path))
            return [];

        return [.. Directory.EnumerateFiles(path)
            .Select(file => Path.GetRelativePath(Root, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal)];
    }

    /// <summary>When it was last written, in world time; the beginning of time when it isn't there.</summary>
    public DateTime Changed(string name) => Find(name) is { } path && File.Exists(path) ? File.GetLastWriteTimeUtc(path) : default;

    private string? Find(string name)
    {
        string path = Path.GetFullPath(Path.Combine(Root, name.Replace('\\', '/')));
        if (path.StartsWith(Path.TrimEndingDirectorySeparator(Root) + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            return path;

        Log.Error($"\"{name}\" is no name of a file in the data folder", this);
        return null;
    }

    private bool Try(string name, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A log on a full disk would say so with each of its lines.
            string trouble = $"{name}: {error.Message}";
            if (_told.TryAdd(trouble, true))
                Log.Warn(trouble, this);
            return false;
        }
    }
}
