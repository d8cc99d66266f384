namespace Leaflock.Game;

/// <summary>Shows testers what goes on in the missions of a scene. Only declared: no scene has one.</summary>
public abstract class UIPanelDebug : UIPanelBase
{
    private const string MissionRow = "DebugSO/DebugSO_StartupMission";

    public static UIPanelDebug? Instance { get; protected set; }

    public abstract DebugItem AddItem(DebugSO debugSO);

    public abstract void RemoveItem(MissionBase mission);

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

/// <summary>Describes a row of that panel.</summary>
public sealed class DebugSO;

public abstract class DebugItem : Component;

public abstract class DebugItemMission : DebugItem
{
    public abstract void InitDebugItemMission(MissionBase? mission);
}
