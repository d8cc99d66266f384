namespace Leaflock.Game;

/// <summary>The row of a mission that puts up furniture from the inventory.</summary>
public sealed class DebugItem_InstallFromPanel : DebugItemMission;
