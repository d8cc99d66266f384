namespace Leaflock.Game;

/// <summary>
/// Which records may be made from a name in saved data: only kinds that the game itself has asked for or written. Any
/// thread may ask.
/// </summary>
internal static class KnownRecords
{
    private static readonly Lock _lock = new();
    private static Dictionary<string, Type>? _all;

    public static string NameOf(Type type) => type.FullName ?? type.Name;

    public static void Add(Type type)
    {
        lock (_lock)
            (_all ??= [])[NameOf(type)] = type;
    }

    public static Type? Find(string name)
    {
        lock (_lock)
            return _all?.GetValueOrDefault(name);
    }
}
