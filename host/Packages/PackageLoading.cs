namespace Leaflock.Host;

/// <summary>
/// A package on its way in: from a file, from the cache of downloads, or from a server, whose answer is then kept. It is
/// read, checked and written beside the game thread.
/// </summary>
public sealed class PackageLoading : IWaitable
{
    private readonly string _address;
    private volatile Task<Package?>? _work;
    private volatile Download? _download;
    private volatile string? _aborted;

    private PackageLoading(string address) => _address = address;

    public bool IsGoing => _aborted is null && _work is not { IsCompleted: true };

    /// <summary>0 to 1; below 1 at its end when the server sent less than it had promised.</summary>
    public float Progress => _download?.Progress ?? (IsGoing ? 0 : 1);

    /// <summary>The server's answer, 0 without any; 200 from the cache.</summary>
    public int Status => _download?.Status ?? 200;

    public string? Error => _aborted ?? _download?.Error;

    /// <summary>In bytes, as soon as the server has told it; else 0.</summary>
    public long Length => _download?.Length ?? 0;

    public long Received => _download?.Received ?? 0;

    /// <summary>None when nothing came or it isn't whole.</summary>
    public Package? Package => _work is { IsCompletedSuccessfully: true, Result: { } package } ? package : null;

    public static PackageLoading FromFile(string path)
    {
        PackageLoading loading = new(path);
        loading._work = Background.Run(() => loading.Read(path));
        return loading;
    }

    /// <summary>The server is asked only when this version isn't in the cache.</summary>
    /// <param name="timeout">Seconds for the server's whole answer; 0 never ends it.</param>
    public static PackageLoading FromServer(string address, UInt128 version, float timeout)
    {
        PackageLoading loading = new(address);
        FileFolder files = Device.Files;
        loading._work = Background.Run(() => loading.Fetch(files, DownloadCache.Find(address, version), timeout));
        return loading;
    }

    /// <summary>For callers who can't wait. None, with a log line, when it isn't there or damaged.</summary>
    public static Package? ReadNow(string path) => new PackageLoading(path).Read(path);

    /// <summary>One that has ended stays as it is.</summary>
    public void Abort(string reason = "Request aborted")
    {
        if (!IsGoing)
            return;

        _aborted = reason;
        _download?.Abort();
    }

    private async Task<Package?> Fetch(FileFolder files, string? cached, float timeout)
    {
        if (cached is not null && files.Exists(cached))
        {
            if (Open(files.Read(cached)) is { } kept)
                return kept;
            files.Delete(cached);
        }

        Download download = _download = new Download(_address, timeout);
        if (_aborted is not null)
            download.Abort();
        await download.Over.ConfigureAwait(false);
        if (download is not { Error: null, IsWhole: true } || Open(download.Bytes) is not { } package)
            return null;

        // Without room on the disk it is fetched again the next time.
        if (cached is not null)
            files.Write(cached, download.Bytes);
        return package;
    }

    private Package? Read(string path)
    {
        try
        {
            return Open(File.ReadAllBytes(path));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            Log.Warn($"{path}: {error.Message}", this);
            return null;
        }
    }

    private Package? Open(byte[]? bytes)
    {
        try
        {
            return bytes is null ? null : new Package(DownloadCache.NameOf(_address) ?? "", bytes);
        }
        catch (InvalidDataException error)
        {
            Log.Warn($"{_address}: {error.Message}", this);
            return null;
        }
    }
}
