/*
 * Checks the sets of one room on the first frame and after each placing of furniture, wherever it
 * was put down. A set that is complete in this room type is shown in the panel and its saved count
 * is raised, which keeps it from being celebrated again. The placing event is static, so
 * OnDisabled has to let go of it, or it would go on calling this component.
 */
namespace Leaflock.Game;

/// <summary>Watches the sets of one room, and celebrates each one once when all its things stand here.</summary>
public sealed class RoomSetController : Component
{
    internal RoomType _roomType;
    internal RoomProgressbar? _roomProgressbar;
    internal RoomSetSO[] _roomSetSOs = [];

    public RoomType RoomType => _roomType;
    public RoomSetSO? RoomSetSO => _roomSetSOs.FirstOrDefault();

    protected override void OnConfigure() => _roomProgressbar ??= Owner.GetBelow<RoomProgressbar>(alsoInactive: true);

    protected override void OnEnabled() => ProductGridPlacer.OnSPlaced += HandlePlaced;

    protected override void OnFirstFrame() => Refresh();

    protected override void OnDisabled() => ProductGridPlacer.OnSPlaced -= HandlePlaced;

    public void Refresh()
    {
        foreach (RoomSetSO set in _roomSetSOs)
            TryShowRoomSetProgress(set);
    }

    /// <returns>Whether there was anything left to celebrate.</returns>
    public bool TryShowRoomSetProgress(RoomSetSO? set)
    {
        // An empty set has to stop here: with 0 of 0 things it would count as complete.
        if (set is null || set.Products.Count == 0 || set.GetMeFullyCollectedCounts() > 0)
            return false;

        if (CheckIfAllPackCollected(GetCollectedCountFromPack(set), set))
        {
            // Without a picture or a panel nothing is shown, yet the set is still counted as
            // celebrated.
            if (set.PackImageSprite is { } picture)
                UIPackCollectedPanel.Instance?.ShowCollectedPack(picture);
            set.IncrementMeFullyCollected();
        }

        return true;
    }

    /// <summary>
    /// Counts things of the set, not pieces in the room: two copies of one chair count once.
    /// </summary>
    public int GetCollectedCountFromPack(RoomSetSO set) => set.Products.Count(StandsHere);

    public bool CheckIfAllPackCollected(int collected, RoomSetSO set) => collected == set.Products.Count;

    /// <summary>
    /// Without a living decor controller nothing stands here, so the count is 0.
    /// </summary>
    private bool StandsHere(ProductSO product) => RoomDecorController.Instance.Alive()?.ProductGOs
        .Any(placed => placed.ProductSO == product && placed.ProductParamSE.roomType == _roomType) == true;

    private void HandlePlaced(ProductGridPlacer placer) => Refresh();
}
