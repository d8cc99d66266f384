namespace Leaflock.Game;

/// <summary>
/// Which records may be made from a name in saved data: those listed here, and kinds that the game has asked for or written
/// since it started. Any thread may ask.
/// </summary>
internal static class KnownRecords
{
    /// <summary>What is saved beside other things under its own name, and must be found again after a restart.</summary>
    private static readonly Type[] _listed = [typeof(MissionInstalFromPanelProdCustomParamSE)];

    private static readonly Lock _lock = new();
    private static Dictionary<string, Type>? _all;

    private static Dictionary<string, Type> All => _all ??= _listed.ToDictionary(NameOf);

    public static string NameOf(Type type) => type.FullName ?? type.Name;

    public static void Add(Type type)
    {
        lock (_lock)
            All[NameOf(type)] = type;
    }

    public static Type? Find(string name)
    {
        lock (_lock)
            return All.GetValueOrDefault(name);
    }
}
