/*
 * Indexes the .svg and .png files below a folder under two names, the path without ending and the
 * bare file name, and makes pictures from them on request. The constructor fills the index and the
 * slice borders, which stay unchanged afterwards. Get then looks up the file, reads its size once
 * and keeps the result, failures included.
 */
using System.Numerics;
using System.Text.Json;

namespace Leaflock.Host;

/// <summary>The drawings below one folder. Only names are read at first, sizes when a picture is asked for.</summary>
internal sealed class PictureFolder
{
    private readonly Dictionary<string, string> _files = [];
    /// <summary>
    /// Keyed by the names asked for and also by file path; null marks a failure already logged.
    /// Touched only under its own lock.
    /// </summary>
    private readonly Dictionary<string, Picture?> _pictures = [];
    private readonly Dictionary<string, Vector4> _slices;

    private readonly string _folder;

    public PictureFolder(string folder)
    {
        _folder = folder;
        _slices = ReadSlices(Path.Combine(folder, "ui", "slices.json"));
        if (!Directory.Exists(folder))
            return;

        // The order settles clashes: of ui/coin.png and ui/coin.svg, ui/coin means the later,
        // .svg; a short name goes to the first file.
        string[] files = [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Where(static file => Path.GetExtension(file) is ".svg" or ".png").Order(StringComparer.Ordinal)];
        foreach (string file in files)
            _files[NameOf(folder, file)] = file;

        // Short names second, so that none hides a full one.
        foreach (string file in files)
            _files.TryAdd(Path.GetFileNameWithoutExtension(file), file);
    }

    public void Warm()
    {
        // The size is dropped and no picture is kept, so this needs no lock.
        if (_files.Values.FirstOrDefault() is { } file)
            PictureSize.Read(file);
    }

    public bool Has(string path) => _files.ContainsKey(path);

    public Picture? Get(string path)
    {
        lock (_pictures)
        {
            if (_pictures.TryGetValue(path, out Picture? known))
                return known;
            if (!_files.TryGetValue(path, out string? file))
            {
                Log.Error($"There is no picture {path}");
                return _pictures[path] = null;
            }

            // Both names of a drawing share one picture, and so one place among the window's pixels.
            if (!_pictures.TryGetValue(file, out Picture? picture))
                _pictures[file] = picture = Read(NameOf(_folder, file), file);
            return _pictures[path] = picture;
        }
    }

    private static string NameOf(string folder, string file) =>
        Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/');

    private static Dictionary<string, Vector4> ReadSlices(string file)
    {
        if (!File.Exists(file))
            return [];

        Dictionary<string, float[]> borders = JsonSerializer.Deserialize<Dictionary<string, float[]>>(File.ReadAllText(file))!;
        // Each entry needs at least four numbers, or the constructor throws.
        return borders.ToDictionary(static pair => pair.Key, static pair => new Vector4(pair.Value));
    }

    private Picture? Read(string path, string file)
    {
        // Borders go by bare file name, so drawings of equal name in different folders share them;
        // without an entry they are zero.
        if (PictureSize.Read(file) is { } bounds)
            return new Picture(path, bounds) { Slices = _slices.GetValueOrDefault(Path.GetFileNameWithoutExtension(file)) };

        Log.Error($"The picture {path} doesn't tell its size");
        return null;
    }
}
