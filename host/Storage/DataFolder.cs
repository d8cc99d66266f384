namespace Leaflock.Host;

/// <summary>Where each system wants a player's own files to lie.</summary>
public static class DataFolder
{
    private const string Override = "LEAFLOCK_DATA";
    private const string Name = "LeaflockHouse";

    /// <summary>What the player would miss: preferences, albums, crash files.</summary>
    public static string Find() =>
        Environment.GetEnvironmentVariable(Override) is { Length: > 0 } chosen ? Path.GetFullPath(chosen)
        : OperatingSystem.IsLinux() ? UnderHome("XDG_DATA_HOME", ".local/share")
        : OperatingSystem.IsMacOS() ? UnderHome("", "Library/Application Support")
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData), Name);

    /// <summary>What can be made again.</summary>
    public static string FindCache() =>
        Environment.GetEnvironmentVariable(Override) is { Length: > 0 } chosen ? Path.Combine(Path.GetFullPath(chosen), "cache")
        : OperatingSystem.IsLinux() ? UnderHome("XDG_CACHE_HOME", ".cache")
        : OperatingSystem.IsMacOS() ? UnderHome("", "Library/Caches")
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), Name, "cache");

    /// <summary>Relative paths in the XDG variables are to be ignored, says their standard.</summary>
    private static string UnderHome(string variable, string usual)
    {
        string? chosen = variable.Length > 0 ? Environment.GetEnvironmentVariable(variable) : null;
        string root = Path.IsPathRooted(chosen) ? chosen : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), usual);
        return Path.Combine(root, Name);
    }
}
