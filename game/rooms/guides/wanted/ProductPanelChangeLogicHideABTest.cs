/*
 * Keeps the inventory panel in step with what it has to show. In the variant that leads to
 * furniture, TryStartABTest deactivates the icons of what is not purchased and subscribes to
 * sorting, showing again and placing; each of these runs IESetStatePanel, which shows or hides the
 * panel a little later. IsEmptyPanel is the shared test behind that, behind the check when the
 * panel starts to show, and behind the handle, which is updated every frame. In the variant that
 * is as before, the icons come back and the listeners stay off.
 */
using System.Collections;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>The inventory shows only what the player owns, and goes away while it is empty.</summary>
public sealed class ProductPanelChangeLogicHideABTest : Component
{
    private const float DelayFreePlay = 1.5f;

    internal UIProductCollectionPanel productCollectionPanel = null!;
    internal bool isPlayABTest;

    /// <summary>Opens the inventory. With nothing in there it would only seem broken.</summary>
    internal SceneObject? _handle;

    public static ProductPanelChangeLogicHideABTest? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled()
    {
        GameRemoteConfig.OnChangeConfig += TryStartABTest;
        productCollectionPanel.OnStartShowPanel += ProductCollectionPanel_OnStartShowPanel;
    }

    protected override void OnFirstFrame() => TryStartABTest();

    protected override void OnFrame() => ShowHandle();

    protected override void OnDisabled()
    {
        GameRemoteConfig.OnChangeConfig -= TryStartABTest;
        productCollectionPanel.OnStartShowPanel -= ProductCollectionPanel_OnStartShowPanel;
        // Also drops the static ProductGridPlacer.OnSPlaced, which would otherwise keep calling a
        // disabled component.
        DropListeners();
    }

    public void TryStartABTest()
    {
        DropListeners();
        if (FurnitureVariant.LeadsToFurniture)
        {
            productCollectionPanel.OnSortProduct += SetStatePanel;
            productCollectionPanel.OnShowAgainProduct += SetStatePanel;
            ProductGridPlacer.OnSPlaced += SetItemOnFloor;
            DisableProductNotPurchased();
            isPlayABTest = true;
        }
        else if (FurnitureVariant.IsAsBefore)
        {
            EnableProductNotPurchased();
            isPlayABTest = false;
        }
    }

    /// <summary>Play has become free.</summary>
    public void InitChangePanels()
    {
        DisableProductNotPurchased();
        InitShowHidePanel();
    }

    public void InitShowHidePanel()
    {
        if (!productCollectionPanel.IsAlive() || !productCollectionPanel.Owner.IsActive)
            return;

        // Works as a toggle: a panel that is shown gets hidden even with icons in it, and a hidden
        // one is shown only if it has some. IESetStatePanel, in contrast, goes by the content
        // alone.
        if (IsEmptyPanel() || productCollectionPanel.IsShown)
            productCollectionPanel.Hide();
        else
            productCollectionPanel.Show();
    }

    /// <summary>An icon whose piece stands in a room already is only still shrinking.</summary>
    public bool IsEmptyPanel() => !productCollectionPanel._productUIGOs.Exists(static icon =>
        icon.IsAlive() && icon.Owner.Active && icon.ProductParamSE.productState != ProductParamState.Placed);

    public void DisableProductNotPurchased() => SetNotPurchased(false);

    public void EnableProductNotPurchased() => SetNotPurchased(true);

    public void SetStatePanel() => Run(IESetStatePanel());

    public void SetItemOnFloor(ProductGridPlacer placer) => Run(IESetStatePanel());

    public IEnumerator IESetStatePanel()
    {
        // Until EndLoadGameLoopKey is 1, the panel follows 1.5 seconds late.
        if (Prefs.GetInt(GameLoopBehaviour.EndLoadGameLoopKey) != 1)
            yield return Wait.Seconds(DelayFreePlay);
        yield return null;
        // Checked after the waiting, because the panel may have been destroyed or switched off in
        // the meantime.
        if (!productCollectionPanel.IsAlive() || !productCollectionPanel.Owner.IsActive)
            yield break;

        bool isEmpty = IsEmptyPanel();
        // Show and Hide are called only when the state really changes, so several events in a row
        // don't start the same movement again.
        if (isEmpty && productCollectionPanel.IsShown)
            productCollectionPanel.Hide();
        else if (!isEmpty && !productCollectionPanel.IsShown)
            productCollectionPanel.Show();
    }

    public void ProductCollectionPanel_OnStartShowPanel()
    {
        if (!FurnitureVariant.LeadsToFurniture)
            return;

        // Has to precede the test for emptiness: IsEmptyPanel counts active icons, and one that is
        // not purchased would keep the panel open.
        DisableProductNotPurchased();
        if (IsEmptyPanel() && productCollectionPanel.IsShown)
            productCollectionPanel.Hide();
    }

    private void SetNotPurchased(bool on)
    {
        // Icons of owned things are left alone, since they are switched on and off by their own
        // course, as when their piece is pulled out.
        foreach (ProductUIGO icon in productCollectionPanel._productUIGOs)
            if (icon.IsNotPurchased)
                icon.Owner.Active = on;
    }

    private void ShowHandle()
    {
        // Outside the variant that leads to furniture the handle stays active, even over an empty
        // panel.
        if (_handle.IsAlive())
            _handle.Active = !FurnitureVariant.LeadsToFurniture || !IsEmptyPanel();
    }

    private void DropListeners()
    {
        productCollectionPanel.OnSortProduct -= SetStatePanel;
        productCollectionPanel.OnShowAgainProduct -= SetStatePanel;
        ProductGridPlacer.OnSPlaced -= SetItemOnFloor;
    }
}
