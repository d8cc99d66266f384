namespace Leaflock.Host;

/// <summary>Layers of objects as bits, for queries, cameras and the collision table.</summary>
public static class Layers
{
    public const int All = -1;
    public const string Default = "Default";

    private static List<string>? _names;

    /// <summary>The mask of some layers: <c>Layers.Mask("Person", "Thing")</c>.</summary>
    public static int Mask(params ReadOnlySpan<string> names)
    {
        int mask = 0;
        foreach (string name in names)
            mask |= 1 << Index(name);
        return mask;
    }

    internal static int Index(string name)
    {
        _names ??= [Default];
        int at = _names.IndexOf(name.Length == 0 ? Default : name);
        if (at >= 0)
            return at;

        if (_names.Count == 32)
            throw new InvalidOperationException($"No room for the layer {name}: there are 32 at most");
        _names.Add(name);
        return _names.Count - 1;
    }
}
