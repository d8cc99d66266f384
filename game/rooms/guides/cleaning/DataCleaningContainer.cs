/*
 * Stores the cleaning progress of rooms in one list that is saved as a whole, adding a record when
 * a room is first written and giving fallback values for rooms without one.
 */
namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Holds one record for each room.</summary>
public sealed class DataCleaningContainer
{
    private const int Unknown = -1;

    public List<DataCleaningPanel> dataClean = [];

    internal bool IsEmpty => dataClean.Count == 0;

    /// <summary>
    /// Overwrites the record the room already has, so repeated saves don't lengthen the list.
    /// </summary>
    public void CreateNewCleaning(RoomType roomType, bool isComplete, int totalCount, int completedCount)
    {
        if (Find(roomType) is not { } record)
            dataClean.Add(record = new DataCleaningPanel { RoomType = roomType });
        (record.IsCompleted, record.TotalCount, record.CompletedCount) = (isComplete, totalCount, completedCount);
    }

    public bool GetDataIsComplete(RoomType roomType) => Find(roomType)?.IsCompleted ?? false;

    public int GetDataTotalCount(RoomType roomType) => Find(roomType)?.TotalCount ?? 0;

    /// <summary>
    /// -1 tells a room without a record from one where nothing is cleaned yet, which gives 0.
    /// </summary>
    public int GetDataCompletedCount(RoomType roomType) => Find(roomType)?.CompletedCount ?? Unknown;

    private DataCleaningPanel? Find(RoomType roomType) => dataClean.Find(record => record.RoomType == roomType);
}
