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

    /// <summary>Breaks off in the middle of each answer.</summary>
    public bool IsTorn { get; set; }

    /// <summary>The length it tells, whatever comes then.</summary>
    public long? Promised { get; set; }

    /// <summary>A server that has trouble of its own with whatever it is asked.</summary>
    public string? Down { get; set; }

    /// <summary>Answers only once this is done.</summary>
    public Task? Gate { get; set; }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
    {
        string address = request.RequestUri!.OriginalString;
        Asked.Add(address);
        if (IsSilent)
            await Task.Delay(Timeout.Infinite, end);
        if (Gate is { } gate)
            await gate.WaitAsync(end);
        if (Down is not null && address.StartsWith(Down, StringComparison.Ordinal))
            return new HttpResponseMessage(HttpStatusCode.InternalServerError);
        if (!Answers.TryGetValue(address, out byte[]? bytes))
            return new HttpResponseMessage(HttpStatusCode.NotFound);

        HttpResponseMessage answer = new(HttpStatusCode.OK) { Content = new ByteArrayContent(IsTorn ? bytes[..(bytes.Length / 2)] : bytes) };
        answer.Content.Headers.ContentLength = Promised ?? bytes.Length;
        return answer;
    }
}
