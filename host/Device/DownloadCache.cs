using System.Buffers;

namespace Leaflock.Host;

/// <summary>Downloaded files kept between starts: one folder for each name, in it one file for each version.</summary>
public static class DownloadCache
{
    private const string Folder = "DownloadCache";

    /// <summary>What some system takes for a way, a drive or a pattern.</summary>
    private static readonly SearchValues<char> _strange = SearchValues.Create("\\:*?\"<>|\0");

    public static string PathOf(string name, UInt128 version) => $"{Folder}/{name}/{version:x32}";

    /// <summary>The file name at an address's end. None when it could lead elsewhere: it comes from outside.</summary>
    public static string? NameOf(string address)
    {
        string way = Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && !uri.IsFile ? uri.AbsolutePath : address.Replace('\\', '/');
        string name = way[(way.LastIndexOf('/') + 1)..];
        return name.Trim(' ', '.').Length == 0 || name.AsSpan().ContainsAny(_strange) ? null : name;
    }

    /// <summary>Where an address's file is kept, whether it is there or not.</summary>
    public static string? Find(string address, UInt128 version) => NameOf(address) is { } name ? PathOf(name, version) : null;

    public static bool Has(string address, UInt128 version) => Find(address, version) is { } path && Host.Device.Files.Exists(path);

    /// <summary>Drops every version of a file but one.</summary>
    public static void KeepOnly(string name, UInt128 version) => Drop(name, PathOf(name, version));

    public static void DropAll(string name) => Drop(name, null);

    private static void Drop(string name, string? kept)
    {
        // Such a name would mean a folder above, with the player's own files.
        if (NameOf(name) != name)
            return;

        foreach (string file in Host.Device.Files.List($"{Folder}/{name}"))
            if (file != kept)
                Host.Device.Files.Delete(file);
    }
}
