namespace Leaflock.Host;

/// <summary>
/// One request for an address. Starts at once, can be waited for; all it has found is there when it ends, in memory or in a
/// file. An answer without an end is broken off.
/// </summary>
public sealed class Download : IWaitable
{
    /// <summary>The error of one that took too long.</summary>
    public const string TooLate = "Request timeout";

    public const long Largest = 256 * 1024 * 1024;

    private const int PieceSize = 64 * 1024;
    private static readonly HttpMessageInvoker _network = new(new SocketsHttpHandler { AutomaticDecompression = System.Net.DecompressionMethods.All });

    private readonly CancellationTokenSource _end = new();
    private readonly TaskCompletionSource _over = new();
    private readonly string? _agent, _file;
    private volatile Outcome? _outcome;
    private volatile float _progress;
    private long _length, _received;

    /// <summary>A time limit of 0 never ends it.</summary>
    /// <param name="agent">Who asks, as some servers want to know it.</param>
    /// <param name="file">Takes the answer bit by bit, and is there only when all of it has come.</param>
    public Download(string address, float timeout = 30, string? agent = null, string? file = null)
    {
        (_agent, _file) = (agent, file);
        if (Device.State.Network == Network.None)
        {
            End(Outcome.Failed("Cannot connect to destination host"));
            return;
        }

        if (timeout > 0)
            _end.CancelAfter(TimeSpan.FromSeconds(timeout));

        // The network's first use takes a while. What tests put in its place answers at once, in the same frame.
        if (Transport is { } transport)
            _ = Run(address, transport);
        else
            Task.Run(() => Run(address, _network));
    }

    /// <summary>Answers in place of the network.</summary>
    public static HttpMessageInvoker? Transport { get; set; }

    public bool IsGoing => _outcome is null;

    /// <summary>Ends when it does, in whatever way.</summary>
    public Task Over => _over.Task;

    /// <summary>0 to 1; stays at 0 up to its end when the server doesn't tell the length.</summary>
    public float Progress => _progress;

    /// <summary>False when the server sent less than it had promised.</summary>
    public bool IsWhole => _progress == 1;

    /// <summary>In bytes, as soon as the server has told it; else 0.</summary>
    public long Length => Volatile.Read(ref _length);

    public long Received => Volatile.Read(ref _received);

    /// <summary>The server's answer, such as 200 or 404; 0 without any.</summary>
    public int Status => _outcome?.Status ?? 0;

    /// <summary>None when they went into a file.</summary>
    public byte[]? Bytes => _outcome?.Bytes;

    /// <summary>None when all went well.</summary>
    public string? Error => _outcome?.Error;

    public IReadOnlyDictionary<string, string> Headers => _outcome?.Headers ?? Outcome.NoHeaders;

    public void Abort()
    {
        // Ended from the caller's view at once, whatever the network still does.
        End(Outcome.Failed("Request aborted"));
        _end.Cancel();
    }

    private async Task Run(string address, HttpMessageInvoker transport)
    {
        Outcome outcome;
        try
        {
            outcome = await Fetch(address, transport).ConfigureAwait(false);
        }
        catch (OperationCanceledException)
        {
            outcome = Outcome.Failed(TooLate);
        }
        catch (Exception error)
        {
            outcome = Outcome.Failed(error.Message);
        }

        End(outcome);
    }

    private void End(Outcome outcome)
    {
        Interlocked.CompareExchange(ref _outcome, outcome, null);
        _over.TrySetResult();
    }

    private async Task<Outcome> Fetch(string address, HttpMessageInvoker transport)
    {
        using HttpRequestMessage request = new(HttpMethod.Get, address);
        if (_agent is not null)
            request.Headers.TryAddWithoutValidation("User-Agent", _agent);
        using HttpResponseMessage response = await transport.SendAsync(request, _end.Token).ConfigureAwait(false);
        using Stream body = await response.Content.ReadAsStreamAsync(_end.Token).ConfigureAwait(false);
        Volatile.Write(ref _length, response.Content.Headers.ContentLength ?? 0);
        byte[]? bytes = _file is not null && response.IsSuccessStatusCode ? await Fill(_file, body).ConfigureAwait(false) : await Read(body).ConfigureAwait(false);
        Dictionary<string, string> headers = response.Headers.Concat(response.Content.Headers)
            .ToDictionary(static h => h.Key, static h => string.Join(", ", h.Value), StringComparer.OrdinalIgnoreCase);
        int status = (int)response.StatusCode;
        return new Outcome(status, bytes, response.IsSuccessStatusCode ? null : $"HTTP {status} {response.ReasonPhrase}", headers);
    }

    private async Task<byte[]> Read(Stream body)
    {
        using MemoryStream received = new();
        await Copy(body, received).ConfigureAwait(false);
        return received.ToArray();
    }

    private async Task<byte[]?> Fill(string file, Stream body)
    {
        string beside = SafeFile.Beside(file);

        // Before the try: what another download still writes there isn't ours to delete.
        FileStream kept = new(beside, FileMode.Create, FileAccess.Write, FileShare.None);
        try
        {
            using (kept)
            {
                await Copy(body, kept).ConfigureAwait(false);
                kept.Flush(flushToDisk: true);
            }

            if (IsWhole)
                File.Move(beside, file, overwrite: true);
            return null;
        }
        finally
        {
            File.Delete(beside);
        }
    }

    private async Task Copy(Stream body, Stream target)
    {
        byte[] piece = new byte[PieceSize];
        long received = 0;
        for (int count; (count = await body.ReadAsync(piece, _end.Token).ConfigureAwait(false)) > 0;)
        {
            received += count;
            if (Math.Max(received, _length) > Largest)
                throw new IOException("The answer is too large");

            target.Write(piece, 0, count);
            Volatile.Write(ref _received, received);

            // Of a large file the last bytes would round up to all of it.
            _progress = _length > 0 ? Math.Min(MathF.BitDecrement(1), received / (float)_length) : 0;
        }

        if (received >= _length)
            _progress = 1;
    }

    private sealed record Outcome(int Status, byte[]? Bytes, string? Error, IReadOnlyDictionary<string, string> Headers)
    {
        public static readonly IReadOnlyDictionary<string, string> NoHeaders = new Dictionary<string, string>();

        public static Outcome Failed(string error) => new(0, null, error, NoHeaders);
    }
}
