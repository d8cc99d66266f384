/*
 * Keeps the cleaning state of one room and decides when it is loaded, counted and saved. Launch
 * starts IELaunch, which reads the record, fixes the total on the first visit and then refreshes
 * the panel. From then on a completed wish leads to a new count, and losing focus, quitting or
 * being disabled writes the record. The fields are shared with the other half of the class, which
 * draws the count and pays for the finished room.
 */
using System.Collections;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Counts what has been cleaned in a room. When all is done the family gets a gift.</summary>
public sealed partial class UIPanelCleaningController : Component
{
    private const string Key = "DataUICleaningDragZones_{0}";
    private const float DelayLoad = 2, DelayStep = 0.5f;

    internal RoomType roomType;
    internal Slider slider = null!;
    internal Label counterText = null!;
    internal UIPanelCleaningShow uiPanelCleaningShow = null!;
    internal SceneObject giftPanelGO = null!;
    internal Area giftPanelPos = null!;

    /// <summary>What was left at the last count.</summary>
    internal List<WishDragZone> dragZonesLiveRoom = [];
    internal DataCleaningContainer dataCleanContainer = new();
    internal bool isLaunch;
    internal bool isLoadCompleted;
    internal bool isAllCompleted;
    internal int countTotalDragZonesInRoom;
    internal int countCompleted;
    /// <summary>
    /// Seconds from the gift leaving to the coins. Together with delayHidePanel this makes 2.8,
    /// which fits into the 3 seconds that RewardCompleted reserves for each room.
    /// </summary>
    internal float delayAddReward = 2;
    internal float delayHidePanel = 0.8f;
    internal float delayPlayVoice = 1;

    /// <summary>Before that nothing is known of the room, not even that it was paid for long ago.</summary>
    private bool _isRecordRead;

    /// <summary>
    /// Static and without a room: listeners hear of whichever room is done, after its panel was
    /// told to hide.
    /// </summary>
    public static event Action? OnCompletedAllCleaning;

    public RoomType RoomType => roomType;

    /// <summary>
    /// The text of roomType is part of the key, so changing it would leave the saved record behind
    /// under the old key.
    /// </summary>
    public string DataUICleaningDragZones_KEY => string.Format(Key, roomType);

    protected override void OnConfigure() => uiPanelCleaningShow ??= Owner.Get<UIPanelCleaningShow>()!;

    protected override void OnEnabled() => WishBase.OnSCompleted += HandleCompleted;

    protected override void OnApplicationFocus(bool focused) => SaveIfLoaded();

    protected override void OnApplicationQuit() => SaveIfLoaded();

    /// <summary>
    /// The event is static and would go on calling this panel if the handler stayed.
    /// </summary>
    protected override void OnDisabled()
    {
        WishBase.OnSCompleted -= HandleCompleted;
        SaveIfLoaded();
    }

    public void Launch() => Run(IELaunch());

    /// <summary>
    /// Timeline from the start: the record is read at 2 seconds, the total is fixed at 2.5 and the
    /// panel is refreshed at 3. The total needs the zones to be registered by then, because it is
    /// taken from those that are alive.
    /// </summary>
    public IEnumerator IELaunch()
    {
        isLaunch = true;
        yield return Wait.Seconds(DelayLoad);
        Load();
        yield return Wait.Seconds(DelayStep);
        isLoadCompleted = true;
        SaveFirstLaunch_TotalCount();
        yield return Wait.Seconds(DelayStep);
        RefreshPanel();
    }

    public void Load()
    {
        dataCleanContainer = JsonData.Load<DataCleaningContainer>(DataUICleaningDragZones_KEY);
        isAllCompleted = dataCleanContainer.GetDataIsComplete(roomType);
        countTotalDragZonesInRoom = dataCleanContainer.GetDataTotalCount(roomType);
        // Holds only until RefreshPanel below, which works the count out anew from the total and
        // the zones left.
        countCompleted = dataCleanContainer.GetDataCompletedCount(roomType);
        // Has to precede RefreshPanel, or the check for completion would turn the room away.
        _isRecordRead = true;
        RefreshPanel();
    }

    public void Save()
    {
        dataCleanContainer.CreateNewCleaning(roomType, isAllCompleted, countTotalDragZonesInRoom, countCompleted);
        JsonData.Save(DataUICleaningDragZones_KEY, dataCleanContainer);
    }

    /// <summary>What there is to do at first is the whole, however much is added later.</summary>
    public void SaveFirstLaunch_TotalCount()
    {
        // A total that was saved before stays: if 8 zones were there at first and 5 are left on
        // the next start, the total is still 8 and the panel shows 3/8.
        if (countTotalDragZonesInRoom > 0)
            return;

        countTotalDragZonesInRoom = CountLeft();
        Save();
    }

    public bool IsAllCompletedInRoom() => isAllCompleted;

    private void SaveIfLoaded()
    {
        // Before loading is finished the fields may still hold their starting values, and saving
        // them would wipe the room's progress.
        if (isLaunch && isLoadCompleted)
            Save();
    }

    /// <summary>
    /// Comes for a wish in any room; a recount is enough, so the wish itself is not looked at.
    /// </summary>
    private void HandleCompleted(WishBase wish) => RefreshPanel();

    private int CountLeft()
    {
        // Without a live handler the list is empty and the count is 0.
        dragZonesLiveRoom = HandlerLivesDragZones.Instance.Alive()?.GetLivesDragZonesInRoom(roomType) ?? [];
        return dragZonesLiveRoom.Count;
    }
}
