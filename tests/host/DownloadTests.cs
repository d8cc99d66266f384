using System.Net;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class DownloadTests : IDisposable
{
    private const string Address = "https://house.example/texts.json";
    private readonly GameRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void What_arrives_is_whole_and_what_fails_says_why()
    {
        _run.Network.Answers[Address] = [1, 2, 3];
        Download found = new(Address), missing = new(Address + "x");

        Assert.Equal((false, 1f, 200, null), (found.IsGoing, found.Progress, found.Status, found.Error));
        Assert.Equal([1, 2, 3], found.Bytes);
        Assert.Equal("3", found.Headers["content-length"]);
        Assert.Equal((404, "HTTP 404 Not Found"), (missing.Status, missing.Error));

        _run.Stage.Device.Network = Host.Network.None;
        Assert.NotNull(new Download(Address).Error);
    }

    [Fact]
    public void A_silent_server_ends_by_abort_or_time_limit()
    {
        _run.Network.IsSilent = true;
        Download aborted = new(Address, 0), late = new(Address, 0.01f);
        Assert.True(aborted.IsGoing);
        aborted.Abort();
        Assert.Equal((false, "Request aborted"), (aborted.IsGoing, aborted.Error));

        Assert.True(SpinWait.SpinUntil(() => !late.IsGoing, 5000));
        Assert.Equal("Request timeout", late.Error);
    }

    [Theory]
    [InlineData(null, null, true)]
    [InlineData(4L, null, false)]
    [InlineData(Download.Largest + 1, "The answer is too large", false)]
    public void Only_a_whole_answer_gets_into_a_file(long? promised, string? error, bool isKept)
    {
        string file = Path.Combine(_run.Stage.Files.MakeFolder("films"), "house.avi");
        (_run.Network.Answers[Address], _run.Network.Promised) = ([1, 2, 3], promised);

        Assert.Equal(error, new Download(Address, file: file).Error);
        Assert.Equal(isKept ? [file] : [], Directory.GetFiles(Path.GetDirectoryName(file)!));
    }

    /// <summary>The real transport, over the loopback.</summary>
    [Fact]
    public async Task A_real_server_is_read_to_the_end()
    {
        using HttpListener server = new();
        int port = Random.Shared.Next(20000, 60000);
        server.Prefixes.Add($"http://127.0.0.1:{port}/");
        server.Start();
        byte[] film = new byte[300_000];
        film[^1] = 7;
        Task answering = Task.Run(async () =>
        {
            HttpListenerContext asked = await server.GetContextAsync();
            await asked.Response.OutputStream.WriteAsync(film);
            asked.Response.Close();
        });

        Download.Transport = null;
        Download download = new($"http://127.0.0.1:{port}/film");
        Assert.True(SpinWait.SpinUntil(() => !download.IsGoing, 10_000));
        Assert.Equal(film, download.Bytes);
        await answering;
    }
}
