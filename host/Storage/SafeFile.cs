namespace Leaflock.Host;

/// <summary>Replaces whole files so that a crash or a power cut leaves the old content or the new, never a part.</summary>
internal static class SafeFile
{
    private const int Tries = 10;
    private const int Pause = 20;

    /// <summary>The new content until it takes the file's place.</summary>
    public static string Beside(string path) => path + ".new";

    public static byte[] Read(string path)
    {
        byte[] content = [];
        Patiently(() => content = File.ReadAllBytes(path));
        return content;
    }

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
            TryToKeep(path, backup);
        Patiently(() => File.Move(beside, path, overwrite: true));
    }

    /// <summary>For what can't be read. The player's copy is never thrown away: somebody may still mend it by hand.</summary>
    public static void SetAside(string path)
    {
        int number = 1;
        while (File.Exists($"{path}.unreadable{number}"))
            number++;
        File.Move(path, $"{path}.unreadable{number}");
    }

    private static void TryToKeep(string path, string backup)
    {
        try
        {
            File.Move(path, backup, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // An old backup is better than an old file.
        }
    }

    /// <summary>Virus scanners hold a fresh file for a moment.</summary>
    private static void Patiently(Action action)
    {
        for (int left = Tries; ; left--)
        {
            try
            {
                action();
                return;
            }
            catch (Exception error) when (left > 1 && error is (IOException or UnauthorizedAccessException))
            {
                Thread.Sleep(Pause);
            }
        }
    }
}
