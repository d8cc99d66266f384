using System.Globalization;

namespace Leaflock.Game;

/// <summary>All packages that lie on the server, each with the version that is to be used.</summary>
public sealed class BundleManifest
{
    public const string AssetName = "AssetBundleManifest";

    private readonly Dictionary<string, string> _versions;

    private BundleManifest(Dictionary<string, string> versions) => _versions = versions;

    public IEnumerable<string> Names => _versions.Keys;

    /// <summary>None when the text is no manifest.</summary>
    public static BundleManifest? Parse(string? text)
    {
        try
        {
            return text is null ? null : new BundleManifest(Json.Read<Dictionary<string, string>>(text));
        }
        catch (FormatException)
        {
            return null;
        }
    }

    public static string Write(IEnumerable<(string Name, UInt128 Version)> packages) =>
        Json.Write(packages.ToDictionary(static package => package.Name, static package => package.Version.ToString("x32", CultureInfo.InvariantCulture)));

    /// <summary>0 for a package that it doesn't name.</summary>
    public UInt128 VersionOf(string name) =>
        UInt128.TryParse(_versions.GetValueOrDefault(name), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out UInt128 version) ? version : 0;
}
