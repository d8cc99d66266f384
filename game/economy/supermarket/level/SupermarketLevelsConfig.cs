namespace Leaflock.Game;

/// <summary>Which rooms have a shop of their own.</summary>
public sealed class SupermarketLevelsConfig
{
    internal List<SupermarketLevelConfig> Configs = [];
}

public sealed class SupermarketLevelConfig
{
    public RoomType RoomType;

    /// <summary>Of a template of a <see cref="SupermarketLevel"/>.</summary>
    public string PrefabPath = "";
}
