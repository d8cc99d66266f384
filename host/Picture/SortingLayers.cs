namespace Leaflock.Host;

/// <summary>The layers of the picture from back to front. The content sets the game's own list once.</summary>
public static class SortingLayers
{
    public const string Default = "Default";

    private static readonly string[] _onlyDefault = [Default];
    private static string[]? _names;

    public static string[] Names
    {
        get => _names ?? _onlyDefault;
        set => _names = value;
    }

    /// <summary>Unknown names count as the default layer.</summary>
    public static int IndexOf(string name)
    {
        int at = Array.IndexOf(Names, name);
        return at >= 0 ? at : Math.Max(0, Array.IndexOf(Names, Default));
    }
}
