using System.Net;

namespace Leaflock.Tests;

/// <summary>Answers from a list of addresses: bytes, or a status when there are none. Anything else isn't found.</summary>
public sealed class FakeNetwork : HttpMessageHandler
{
    public Dictionary<string, byte[]> Answers { get; } = [];

    /// <summary>The addresses asked for, in order.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>Never answers: for time limits and aborts.</summary>
    public bool IsSilent { get; set; }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
    {
        string address = request.RequestUri!.OriginalString;
        Asked.Add(address);
        if (IsSilent)
            await Task.Delay(Timeout.Infinite, end);
        return Answers.TryGetValue(address, out byte[]? bytes)
            ? new HttpResponseMessage(HttpStatusCode.OK) { Content = new ByteArrayContent(bytes) }
            : new HttpResponseMessage(HttpStatusCode.NotFound);
    }
}
