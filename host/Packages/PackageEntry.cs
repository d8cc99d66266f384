namespace Leaflock.Host;

/// <summary>What a package can hold. Never code.</summary>
public enum AssetKind { Sound, Picture, Text, Film }

/// <summary>One line of a package's list.</summary>
internal sealed class PackageEntry
{
    public string name = "";
    public AssetKind kind;
    public int length;

    /// <summary>Its bytes within the whole package.</summary>
    internal ArraySegment<byte> Content { get; set; }
}
