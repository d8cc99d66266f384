/*
 * Rearranges the house's panels when FurnitureVariant says that a wish leads to the furniture, and
 * brings the old buttons back when it says that things are as before. TryStartABTest does the
 * switching on the first frame, and again when the game loop's launch state or the remote config
 * raises its event. It drops its listeners first, then arranges the panels, loads the stored wish
 * and starts the routine that shows the product. The wish is kept in roomType and furnitureType,
 * and goes to Prefs when the component is disabled.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// Leads from a wish for furniture to what fulfils it: to its icon in the inventory, or to the shop that sells it. The ways
/// to other places have buttons of their own then.
/// </summary>
public sealed partial class ChangingLogicPanelsABTest : BlockerMonoBase
{
    public const string RoomType_KEY = WantedFurniture.RoomKey, FurnitureType_KEY = WantedFurniture.FurnitureKey;

    internal UIProductCollectionPanel? panelProducts;
    internal ProductPanelChangeLogicHideABTest? productPanelChangeLogicHide;

    /// <summary>The usual way to other places.</summary>
    internal SceneObject? locationsPanel;
    internal UILocationButton? shopButton, houseInsideButton, outDoorsButton;
    internal UIPanelsHolder? _rooms;
    internal List<UILocationButton> UIButtons = [];
    internal List<HolderTypeFurnitureButton> holderTypeFurnitureButtons = [];
    internal Button? shopCloseButton;
    internal float sizeBottomPanelProducts = 110;
    internal Vector2 showPosPanelProducts = new(-89, 55);
    internal Vector2 hidePosPanelProducts = new(105, 55);
    internal FurnitureType furnitureType;
    internal RoomType roomType;

    /// <summary>To which the buttons of the shops return.</summary>
    internal Vector3 defaultSize = Vector3.One;
    private Routine? _pointing;

    /// <summary>
    /// RoomHand reads this through Alive(), so that a destroyed instance counts as none.
    /// </summary>
    public static ChangingLogicPanelsABTest? Instance { get; private set; }

    public static event Action? OnHideShopPanel;

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled()
    {
        GameLoopBehaviour.OnLaunchStateGameLoopBehaviour += TryStartABTest;
        GameRemoteConfig.OnChangeConfig += TryStartABTest;
        shopCloseButton?.Add(OnClick_ShopCloseButton);
    }

    protected override void OnFirstFrame() => TryStartABTest();

    protected override void OnDisabled()
    {
        GameLoopBehaviour.OnLaunchStateGameLoopBehaviour -= TryStartABTest;
        GameRemoteConfig.OnChangeConfig -= TryStartABTest;
        shopCloseButton?.Remove(OnClick_ShopCloseButton);
        DropListeners();
        // Stored under the same keys from which HintEffectControllerABTest loads the wish in the
        // shop.
        SaveTypes();
    }

    public void SetFurnitureType(FurnitureType type) => furnitureType = type;

    public void SetRoomType(RoomType type) => roomType = type;

    /// <summary>
    /// Each field changes only if its stored name is still a defined value; otherwise it keeps what
    /// it had.
    /// </summary>
    public void LoadTypes() => WantedFurniture.Load(ref roomType, ref furnitureType);

    public void SaveTypes() => WantedFurniture.Save(roomType, furnitureType);

    public void TryStartABTest()
    {
        // This method runs repeatedly. Without dropping first, a second run would subscribe twice,
        // and one click would call each handler twice.
        DropListeners();
        if (FurnitureVariant.LeadsToFurniture)
        {
            AddListeners();
            Arrange();
            LoadTypes();
            // An earlier run may still be pointing at the previous wish, and two routines would
            // work on the same panel.
            Stop(_pointing);
            _pointing = Run(IETryShowProductInPanel());
        }
        else if (FurnitureVariant.IsAsBefore)
        {
            DisableAllButtons();
            SetOldButtons();
        }
    }

    public IEnumerator IEChangeSizeProductPanel()
    {
        yield return null;
        // A frame has passed since the start, so the panel may be gone by now; then nothing is
        // resized.
        panelProducts.Alive()?.SetSizeBottom(sizeBottomPanelProducts);
    }

    private void Arrange()
    {
        if (Prefs.GetInt(GameLoopBehaviour.GameLoopKey) > 0)
            SetAllButtonsActive();
        else
            SetAllButtonsInactive();
        Show(locationsPanel, false);
        SetPositionShowHide_ProductPanel();
        Run(IEChangeSizeProductPanel());
        EnableButtons();
    }

    private void AddListeners()
    {
        if (shopButton is not null)
            shopButton.OnClickShopButton += OnClick_ShopButton;
        UIButtonClosePanel.OnClick += OnClick_ShopCloseButton;
        PanelsShowController.OnShowPanelFurniture += ShowShopButton;
        PanelsShowController.OnCompletedFullRoom += ShowShopButton;
        PanelsShowController.OnShowPanelCleaning += HideShopButton;
    }

    /// <summary>
    /// Has to mirror AddListeners line by line: the static events outlive this object and would go
    /// on calling it. Removing a handler that was never added does nothing, so this may run before
    /// the first AddListeners.
    /// </summary>
    private void DropListeners()
    {
        if (shopButton is not null)
            shopButton.OnClickShopButton -= OnClick_ShopButton;
        UIButtonClosePanel.OnClick -= OnClick_ShopCloseButton;
        PanelsShowController.OnShowPanelFurniture -= ShowShopButton;
        PanelsShowController.OnCompletedFullRoom -= ShowShopButton;
        PanelsShowController.OnShowPanelCleaning -= HideShopButton;
    }
}
