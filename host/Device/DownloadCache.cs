namespace Leaflock.Host;

/// <summary>Downloaded files kept between starts: one folder for each name, in it one file for each version.</summary>
public static class DownloadCache
{
    private const string Folder = "DownloadCache";

    public static string PathOf(string name, UInt128 version) => $"{Folder}/{name}/{version:x32}";

    /// <summary>Drops every version of a file but one.</summary>
    public static void KeepOnly(string name, UInt128 version)
    {
        // Such a name would mean a folder above, with the player's own files.
        if (name is "" or "." or "..")
            return;

        string kept = PathOf(name, version);
        foreach (string file in Host.Device.Files.List($"{Folder}/{name}"))
            if (file != kept)
                Host.Device.Files.Delete(file);
    }
}
