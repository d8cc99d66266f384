namespace Leaflock.Host;

/// <summary>Replaces whole files so that a crash or a power cut leaves the old content or the new, never a part.</summary>
internal static class SafeFile
{
    /// <summary>The new content until it takes the file's place.</summary>
    public static string Beside(string path) => path + ".new";

    public static void Write(string path, ReadOnlySpan<byte> bytes, string? backup = null)
    {
        string beside = Beside(path);
        using (FileStream stream = new(beside, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            stream.Write(bytes);

            // Without this the name can reach the disk before the content does.
            stream.Flush(flushToDisk: true);
        }

        if (backup is not null && File.Exists(path))
            File.Move(path, backup, overwrite: true);
        File.Move(beside, path, overwrite: true);
    }

    /// <summary>For what can't be read. The player's copy is never thrown away: somebody may still mend it by hand.</summary>
    public static void SetAside(string path)
    {
        int number = 1;
        while (File.Exists($"{path}.unreadable{number}"))
            number++;
        File.Move(path, $"{path}.unreadable{number}");
    }
}
