/*
 * Holds the shapes of furniture one room asks for, with their saved state, their counter and the
 * events about their completion. Launch loads the record, waits briefly, then picks the shapes
 * that take part and works out whether the room is already full. After that, placed products reach
 * TryEnableCheckmark in the other half of the class, which fills shapes and pays.
 * productUIGOSilhouette lists the shapes that are loaded and saved, while counting and completion
 * look only at activeProductUIGOSilhouette.
 */
using System.Collections;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Pale shapes of furniture that a room wants. What fits one turns it into its own picture; when all are full the family gets a gift.</summary>
public abstract partial class UIPanelFurnitureBase : Component
{
    private const string ShapesKey = "DataUIGOSilhouette_{0}", FirstTimeKey = "isFirstTimeShow_{0}";
    private const float DelayLoad = 0.5f;

    internal RoomType roomType;
    internal List<ProductUIGOSilhouette> productUIGOSilhouette = [];
    internal Label counterText = null!;
    internal UIPanelShowFurniture uiPanelShowFurniture = null!;
    internal SceneObject giftPanelGO = null!;
    internal Area giftPanelPos = null!;

    /// <summary>Those that take part.</summary>
    internal List<ProductUIGOSilhouette> activeProductUIGOSilhouette = [];
    internal DataUIGOSilhouetteContainer dataSilhContainer = new();
    internal bool isLaunch;
    /// <summary>
    /// Opens the way for saving. It is set half a second after Load, not by Load itself.
    /// </summary>
    internal bool isLoadCompleted;
    internal bool isAllCompleted;
    internal int countCompleted;
    internal int countTotalProducts;
    internal float delayAddReward = 2;
    internal float delayHidePanel = 0.8f;

    /// <summary>What stood in the room when the panel came for the first time.</summary>
    internal List<ProductGO> _productGOs = [];

    public static event Action? OnCompletedAllFurniture;
    /// <summary>
    /// Raised as soon as the room is known to be full, so also at launch for a room finished
    /// earlier. The other two events come only after the gift, once the panel was told to hide.
    /// </summary>
    public static event Action<RoomType>? OnStateCompletedAllFurniture;
    public static event Action<RoomType>? OnCompletedAllFurnitureRoomType;

    public RoomType RoomType => roomType;
    public IReadOnlyList<ProductUIGOSilhouette> ProductsSilhouette => productUIGOSilhouette;
    public string DataUIGOSilhouette_KEY => string.Format(ShapesKey, roomType);
    /// <summary>
    /// Only the presence of this key is tested, never its value.
    /// </summary>
    public string FirstTimeShow_KEY => string.Format(FirstTimeKey, roomType);

    protected override void OnConfigure() => uiPanelShowFurniture ??= Owner.Get<UIPanelShowFurniture>()!;

    protected override void OnEnabled()
    {
        ProductGridPlacer.OnSPlaced += TryEnableCheckmark;
        // Needed only until the first showing has been dealt with; once the key exists, later
        // sessions don't subscribe.
        if (!Prefs.Has(FirstTimeShow_KEY))
            uiPanelShowFurniture.OnStartShowPanel += EnableCheckmarkFurnitureFloor_FirstTimeShow;
    }

    /// <summary>
    /// The argument is not looked at: the state is saved on leaving and on coming back.
    /// </summary>
    protected override void OnApplicationPause(bool paused) => SaveIfLoaded();

    protected override void OnApplicationFocus(bool focused) => SaveIfLoaded();

    protected override void OnApplicationQuit() => SaveIfLoaded();

    protected override void OnDisabled()
    {
        ProductGridPlacer.OnSPlaced -= TryEnableCheckmark;
        // Removing a handler that was never added does nothing, so no check of the key is needed
        // here.
        uiPanelShowFurniture.OnStartShowPanel -= EnableCheckmarkFurnitureFloor_FirstTimeShow;
        SaveIfLoaded();
    }

    public void Launch() => Run(IELaunch());

    public IEnumerator IELaunch()
    {
        isLaunch = true;
        Load();
        yield return Wait.Seconds(DelayLoad);
        isLoadCompleted = true;
        // Must come before SetStatePanelCompleted: the list is empty until then, and an empty list
        // passes the test that all shapes are completed.
        InitActiveProductsOnStart();
        // Only marks and announces a room that was full when loaded; no coins are promised on this
        // path.
        SetStatePanelCompleted();
        UpdateTextCountCompleted();

        // Nobody will ever see these shapes, and what stands there would never fill them: no console for that room.
        if (!FurnitureVariant.HasTargets)
            EnableCheckmarkFurnitureFloor_FirstTimeShow();
    }

    public void Load()
    {
        dataSilhContainer = JsonData.Load<DataUIGOSilhouetteContainer>(DataUIGOSilhouette_KEY);
        // A shape may accept several products, so it is offered the record of each in turn; a
        // product without a record comes as false and -1.
        foreach (ProductUIGOSilhouette shape in productUIGOSilhouette)
            foreach (ProductSO product in shape.ProductsSO)
                shape.InitLoad(dataSilhContainer.GetDataIsCompleteSilh(product.IndexIdSO), dataSilhContainer.GetDataIDSilh(product.IndexIdSO));
        // During launch no shape has been picked yet, so this shows 0/0 until IELaunch updates the
        // text again.
        UpdateTextCountCompleted();
    }

    public void Save()
    {
        // Goes through the shapes that don't take part too. A shape without a product has no ID to
        // save under and is passed over.
        foreach (ProductUIGOSilhouette shape in productUIGOSilhouette)
            if (shape.ProductSO is { } product)
                dataSilhContainer.CreateNewSilhouette(product.IndexIdSO, shape.IsCompleted);
        JsonData.Save(DataUIGOSilhouette_KEY, dataSilhContainer);
    }

    /// <summary>
    /// Adds to the list without clearing it, so a second call would count the same shapes twice.
    /// Shapes that don't take part are switched off, which also keeps them out of the wave.
    /// </summary>
    public void InitActiveProductsOnStart()
    {
        foreach (ProductUIGOSilhouette shape in productUIGOSilhouette)
            if (shape.Owner.Active && shape.IsEnableOnStart)
                activeProductUIGOSilhouette.Add(shape);
            else
                shape.Owner.Active = false;
    }

    /// <summary>
    /// Both numbers are taken afresh from the shapes: five that take part, two of them full, give
    /// 2/5.
    /// </summary>
    public void UpdateTextCountCompleted()
    {
        countTotalProducts = activeProductUIGOSilhouette.Count;
        countCompleted = activeProductUIGOSilhouette.Count(static shape => shape.IsCompleted);
        counterText.Text = $"{countCompleted}/{countTotalProducts}";
    }

    public void SetStatePanelCompleted()
    {
        // True for an empty list too, so a room where no shape takes part counts as complete.
        if (!activeProductUIGOSilhouette.TrueForAll(static shape => shape.IsCompleted))
            return;

        isAllCompleted = true;
        OnStateCompletedAllFurniture?.Invoke(roomType);
    }

    public bool IsAllCompletedInRoom() => isAllCompleted;

    /// <summary>
    /// The pattern also accepts null, so without a live handler the answer is true, just as with an
    /// empty list.
    /// </summary>
    public bool IsAllCompleteDragZonesInRoom(RoomType room) => HandlerLivesDragZones.Instance.Alive()?.GetLivesDragZonesInRoom(room) is not { Count: > 0 };

    /// <summary>The first shape that is empty and can be filled for so much.</summary>
    internal ProductUIGOSilhouette? FindWanted(int coins) =>
        activeProductUIGOSilhouette.Find(shape => !shape.IsCompleted && shape.ProductsSO.Any(product => product.PriceToday <= coins));

    private void SaveIfLoaded()
    {
        // Before Load the container is empty, and writing it would replace the ticks saved
        // earlier.
        if (isLaunch && isLoadCompleted)
            Save();
    }
}
