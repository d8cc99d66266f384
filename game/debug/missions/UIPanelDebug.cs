namespace Leaflock.Game;

/// <summary>Shows testers the missions of a scene, a row for each. Missions don't care whether a scene has it.</summary>
public sealed class UIPanelDebug : UIPanelBase
{
    private const string MissionRow = "DebugSO/DebugSO_StartupMission";

    /// <summary>Where the rows go.</summary>
    internal SceneObject _parent = null!;

    /// <summary>In the order in which they came.</summary>
    internal List<DebugItem> _debugItems = [];

    public static UIPanelDebug? Instance { get; private set; }

    protected override void OnInitialized()
    {
        Instance = this;
        base.OnInitialized();
    }

    public DebugItem AddItem(DebugSO debugSO)
    {
        DebugItem item = debugSO.DebugItem.Spawn(_parent);
        item.Init(debugSO);
        _debugItems.Add(item);
        return item;
    }

    /// <summary>Of several rows for it only the oldest.</summary>
    public void RemoveItem(MissionBase mission)
    {
        if (_debugItems.Find(item => item is DebugItemMission row && row.MissionBase == mission) is not { } found)
            return;

        found.Owner.Destroy();
        _debugItems.Remove(found);
    }

    /// <summary>A row for a mission that begins; none without a panel.</summary>
    public static DebugItem? TryAdd(MissionBase? mission)
    {
        if (Instance.Alive() is not { } panel || Resources.Asset<DebugSO>(MissionRow) is not { } row)
            return null;

        DebugItem item = panel.AddItem(row);
        (item as DebugItemMission)?.InitDebugItemMission(mission);
        return item;
    }

    public static void TryRemove(MissionBase? mission)
    {
        if (mission is not null)
            Instance.Alive()?.RemoveItem(mission);
    }
}
