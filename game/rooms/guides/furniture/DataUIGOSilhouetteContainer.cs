/*
 * Stores, by product ID, which pieces have filled shapes of a room, in a list that is saved as a
 * whole.
 */
namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>All pieces that filled shapes of a room.</summary>
public sealed class DataUIGOSilhouetteContainer
{
    private const int Unknown = -1;

    public List<DataUIGOSilhouette> dataSilh = [];

    internal bool IsEmpty => dataSilh.Count == 0;

    public void CreateNewSilhouette(int iD, bool isComplete)
    {
        if (Find(iD) is not { } record)
            dataSilh.Add(record = new DataUIGOSilhouette { ID = iD });
        record.IsCompleted = isComplete;
    }

    public bool GetDataIsCompleteSilh(int iD) => Find(iD)?.IsCompleted ?? false;

    /// <summary>
    /// Returns the ID it was given if there is a record and -1 if not, so it works as a test for
    /// presence.
    /// </summary>
    public int GetDataIDSilh(int iD) => Find(iD)?.ID ?? Unknown;

    private DataUIGOSilhouette? Find(int iD) => dataSilh.Find(record => record.ID == iD);
}
