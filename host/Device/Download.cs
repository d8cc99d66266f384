namespace Leaflock.Host;

/// <summary>One request for an address. Starts at once, can be waited for.</summary>
public sealed class Download : IWaitable
{
    public Download(string address, float timeout = 30) => throw new NotImplementedException();

    public bool IsGoing => throw new NotImplementedException();
    public float Progress => throw new NotImplementedException();
    public int Status => throw new NotImplementedException();
    public byte[]? Bytes => throw new NotImplementedException();
    public string? Error => throw new NotImplementedException();
    public IReadOnlyDictionary<string, string> Headers => throw new NotImplementedException();

    public void Abort() => throw new NotImplementedException();
}
