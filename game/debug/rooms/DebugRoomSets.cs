namespace Leaflock.Game;

/// <summary>Marks where the buttons of a room's sets lie.</summary>
public sealed class DebugRoomSets : Component;
