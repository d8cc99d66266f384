namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>How far the cleaning of a room has come. Its fields are saved in this order.</summary>
public sealed class DataCleaningPanel
{
    public RoomType RoomType;

    /// <summary>Done, and paid.</summary>
    public bool IsCompleted;

    /// <summary>Jobs that there were at first.</summary>
    public int TotalCount;
    public int CompletedCount;
}
