namespace Leaflock.Game;

/// <summary>The sets in the inventory: a button for each, and its colour behind each of its things.</summary>
public sealed class RoomSetPanel : Component
{
    /// <summary>Where buttons are made that the panel doesn't have yet.</summary>
    internal SceneObject? _parent;
    internal UIProductCollectionPanel _uIProductCollectionPanel = null!;
    internal List<RoomSetSO> _roomSetSOs = [];
    internal RoomTypeBtnsPanel? _roomTypeBtns;
    internal List<RoomSetUIGO> _roomSetUIGOs = [];

    public IReadOnlyList<RoomSetUIGO> RoomSetUIGOs => _roomSetUIGOs;

    protected override void OnEnabled() => _uIProductCollectionPanel.OnSortProduct += OfferSets;

    protected override void OnDisabled() => _uIProductCollectionPanel.OnSortProduct -= OfferSets;

    protected override void OnDestroyed()
    {
        foreach (PanelSortingButtonPackType button in _roomTypeBtns?.Buttons ?? [])
            button.OnButtonPressed -= Item_OnButtonPressed;
    }

    /// <summary>For a panel that has no buttons yet.</summary>
    public void Init()
    {
        LoadAndSpawnUIGO();
        foreach (RoomSetSO set in _roomSetSOs)
        {
            if (set.RoomSetUIGO?.Spawn(_parent) is not { } button)
                continue;

            button.Init(set);
            _roomSetUIGOs.Add(button);
        }

        foreach (PanelSortingButtonPackType button in _roomTypeBtns?.Buttons ?? [])
            button.OnButtonPressed += Item_OnButtonPressed;
    }

    public void LoadAndSpawnUIGO()
    {
        foreach (RoomSetSO set in _roomSetSOs)
            foreach (ProductSO product in set.Products)
                _uIProductCollectionPanel.TryAddUIGO(product);
    }

    public void InitColorsItems()
    {
        foreach (ProductUIGO icon in _uIProductCollectionPanel.ProductUIGOs)
            if (icon.ProductSO is { } product && _roomSetSOs.Find(set => set.Products.Contains(product)) is { } owner)
                icon.InitColor(owner.Color);
    }

    public void Item_OnButtonPressed(UIButtonBase pressed)
    {
        foreach (RoomSetUIGO button in _roomSetUIGOs)
            button.ResetSelect();
        OfferSets();
    }

    /// <summary>Only those of the chosen rooms. A set that nobody can see any more mustn't hide furniture either.</summary>
    private void OfferSets()
    {
        foreach (RoomSetUIGO button in _roomSetUIGOs)
        {
            bool isOffered = _roomTypeBtns?.Buttons.Any(room => room.IsPressed && IsFor(button, room.RoomType)) == true;
            if (!isOffered && button.IsPressed)
                button.ResetSelect();
            button.Owner.Active = isOffered;
        }
    }

    private static bool IsFor(RoomSetUIGO button, RoomType room) => button.RoomSetSO?.Products.FirstOrDefault()?.RoomTypes.Contains(room) == true;
}
