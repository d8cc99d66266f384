namespace Leaflock.Host;

/// <summary>Files below one folder. A name never leads out of it; writing puts a side file in place of the old one.</summary>
public sealed class FileFolder(string root)
{
    public string Root { get; } = root;

    public bool Exists(string name) => throw new NotImplementedException();

    /// <summary>None when it isn't there or can't be read (then with a log line).</summary>
    public byte[]? Read(string name) => throw new NotImplementedException();

    public string? ReadText(string name) => throw new NotImplementedException();

    /// <summary>The folder must exist unless it may be made.</summary>
    public bool Write(string name, ReadOnlySpan<byte> bytes, bool makeFolder = true) => throw new NotImplementedException();

    public bool WriteText(string name, string text, bool makeFolder = true) => throw new NotImplementedException();

    public void Append(string name, string line) => throw new NotImplementedException();

    public void Delete(string name) => throw new NotImplementedException();

    public IReadOnlyList<string> List(string folder = "") => throw new NotImplementedException();

    public DateTime Changed(string name) => throw new NotImplementedException();
}
