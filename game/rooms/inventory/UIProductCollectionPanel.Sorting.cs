/*
 * Decides which icons of the panel are active. Presses of sorting and room buttons end in
 * SortProducts, which lets the pressed buttons filter _productUIGOs through ShowOnly. While
 * _blockSortProducts is set, SortProducts does nothing, and the icons stay as they were last
 * shown. OnEnabled and OnDisabled must mirror each other, or a handler would stay attached or run
 * twice.
 */
using System.Numerics;

namespace Leaflock.Game;

// Which of the icons are shown.
public partial class UIProductCollectionPanel
{
    public event Action? OnSortProduct;

    /// <summary>From now on a mission chooses, or the player again.</summary>
    internal event Action<bool>? OnMissionMode;

    protected override void OnEnabled()
    {
        foreach (PanelSortingButtonBase button in _sortingButtons)
            button.OnButtonPressed += HandleSorting;
        if (_roomTypeBtnsPanel is not null)
        {
            _roomTypeBtnsPanel.OnCategorySelected += HandleRoom;
            _roomTypeBtnsPanel.OnCategoryDeSelected += HandleRoom;
            _roomTypeBtnsPanel.OnNoOneCategorySelected += SortProducts;
        }

        if (_supermarketPanel is not null)
        {
            // The panel makes way as soon as the supermarket starts to open and returns as soon as
            // that starts to close.
            _supermarketPanel.OnStartShowPanel += GoAside;
            _supermarketPanel.OnStartHidePanel += Show;
        }
    }

    protected override void OnDisabled()
    {
        foreach (PanelSortingButtonBase button in _sortingButtons)
            button.OnButtonPressed -= HandleSorting;
        if (_roomTypeBtnsPanel is not null)
        {
            _roomTypeBtnsPanel.OnCategorySelected -= HandleRoom;
            _roomTypeBtnsPanel.OnCategoryDeSelected -= HandleRoom;
            _roomTypeBtnsPanel.OnNoOneCategorySelected -= SortProducts;
        }

        if (_supermarketPanel is not null)
        {
            _supermarketPanel.OnStartShowPanel -= GoAside;
            _supermarketPanel.OnStartHidePanel -= Show;
        }

        // UIProductCartPanel sets _blockSortProducts around this method, so for the cart this call
        // does nothing.
        SortProducts();
    }

    public void InitSortButtons(IEnumerable<PanelSortingButtonBase> buttons)
    {
        foreach (PanelSortingButtonBase button in buttons)
        {
            _sortingButtons.Add(button);
            // When not running, the button is only stored and OnEnabled attaches the handler
            // later; attaching it here too would sort twice for each press.
            if (IsRunning)
                button.OnButtonPressed += HandleSorting;
        }
    }

    /// <summary>Pressed sets come before pressed rooms; with neither, everything that stands in no room is shown.</summary>
    public void SortProducts()
    {
        // Comes before the event, so listeners of OnSortProduct hear nothing of a blocked sort.
        if (_blockSortProducts)
            return;

        OnSortProduct?.Invoke();
        if (_sortingButtons.Exists(static button => button.IsPressed))
            ShowOnly(_sortingButtons);
        else if (_roomTypeBtnsPanel?.Buttons.Any(static button => button.IsPressed) == true)
            ShowOnly(_roomTypeBtnsPanel.Buttons);
        else
            foreach (ProductUIGO icon in _productUIGOs)
                if (icon.ProductParamSE.productState != ProductParamState.Placed)
                    EnableItem(icon);
    }

    public void ShowHidedProducts() => SortProducts();

    /// <summary>
    /// Ignores _blockSortProducts, so it hides the icons during a mission too.
    /// </summary>
    public void HideProducts() => _productUIGOs.ForEach(DisableItem);

    /// <summary>A mission chooses what is shown. Once it is over, the next press of a button sorts again.</summary>
    public void MissionModeON(bool on)
    {
        // The order matters. Switching on from the unblocked state, this sort still runs and the
        // lock comes after it; switching off, the lock is still set, so the sort below returns at
        // once and the icons of the mission stay.
        _roomTypeBtnsPanel?.ResetOtherButtons(null);
        SortProducts();
        _blockSortProducts = on;
        OnMissionMode?.Invoke(on);
    }

    public void EnableItem(ProductUIGO icon)
    {
        icon.Owner.Active = true;
        // DisableItem shrinks an icon to zero, so making it active alone would leave it invisible.
        icon.Owner.LocalScale = Vector3.One;
    }

    public void DisableItem(ProductUIGO icon)
    {
        icon.Owner.Active = false;
        icon.Owner.LocalScale = default;
    }

    /// <summary>
    /// Several pressed buttons add up: if one yields icons A and B and another B and C, all three
    /// are shown, and enabling B twice changes nothing. All icons are switched off first, so what
    /// no pressed button yields stays hidden.
    /// </summary>
    private void ShowOnly(IEnumerable<PanelSortingButtonBase> buttons)
    {
        foreach (ProductUIGO icon in _productUIGOs)
            icon.Owner.Active = false;
        foreach (PanelSortingButtonBase button in buttons)
            if (button.IsPressed)
                button.Sort(_productUIGOs).ForEach(EnableItem);
    }

    private void GoAside() => Hide();

    private void HandleSorting(UIButtonBase button) => SortProducts();

    private void HandleRoom(PanelSortingButtonPackType button) => SortProducts();
}
