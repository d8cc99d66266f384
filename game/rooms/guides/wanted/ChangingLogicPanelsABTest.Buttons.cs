/*
 * Switches the buttons and the inventory between the room view and the choice of shops.
 * OnClick_ShopButton clears the edge and starts the hints; OnClick_ShopCloseButton undoes this and
 * raises OnHideShopPanel, on which PanelsShowController shows its panels again. The scene and
 * FurnitureVariant decide which buttons return.
 */
namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

// The buttons at the left edge, and the inventory, which makes room for the choice of shops.
public sealed partial class ChangingLogicPanelsABTest
{
    public void SetPositionShowHide_ProductPanel()
    {
        panelProducts.Alive()?.SetShowPosition(showPosPanelProducts);
        panelProducts.Alive()?.SetHidePosition(hidePosPanelProducts);
    }

    public void EnableButtons()
    {
        // Outdoors the way into the house and the shop button appear; indoors the way out does,
        // and the shop button only without targets. Other scenes are left untouched.
        bool isOutside = SceneLoader.GetCurrentScene() == Scenes.OutDoors;
        if (!isOutside && SceneLoader.GetCurrentScene() != Scenes.HouseInside)
            return;

        // In the garden no room will say when it is time to shop.
        if (isOutside || !FurnitureVariant.HasTargets)
            ShowShopButton();
        if (!isOutside)
            Show(locationsPanel, false);
        Show(houseInsideButton?.Owner, isOutside);
        Show(outDoorsButton?.Owner, !isOutside);
    }

    public void ShowShopButton() => Show(shopButton?.Owner, true);

    public void HideShopButton() => Show(shopButton?.Owner, false);

    public void SetOldButtons()
    {
        HideShopButton();
        Show(houseInsideButton?.Owner, false);
        Show(outDoorsButton?.Owner, false);
        Show(locationsPanel, true);
    }

    /// <summary>
    /// Takes the buttons off the screen, while the two methods below only change whether they can
    /// be clicked.
    /// </summary>
    public void DisableAllButtons() => UIButtons.ForEach(static button => button.Owner.Active = false);

    public void SetAllButtonsActive() => UIButtons.ForEach(static button => button.MakeClickable(true));

    public void SetAllButtonsInactive() => UIButtons.ForEach(static button => button.MakeClickable(false));

    public void OnClick_ShopButton()
    {
        DisableAllButtons();
        panelProducts.Alive()?.Hide();
        // While isClick is set, TryShowShop is following a tapped shape, and WishForRoom would
        // overwrite that shape's type and room.
        if (!isClick)
            WishForRoom();
    }

    public void OnClick_ShopCloseButton()
    {
        SetAllShopButtonsDefaultImage();
        if (FurnitureVariant.LeadsToFurniture)
        {
            EnableButtons();
            // An empty inventory stays away, and so does one without productPanelChangeLogicHide,
            // as null is not false.
            if (panelProducts.IsAlive() && productPanelChangeLogicHide?.IsEmptyPanel() == false)
                panelProducts.Show();
            OnHideShopPanel?.Invoke();
            // The routine goes first: still in its delay, it would start new pulses after
            // StopHintEffect had cleared the old ones.
            Stop(hintEffectRoutine);
            StopHintEffect();
            LetShopsScroll();
        }
        else if (FurnitureVariant.IsAsBefore)
        {
            SetOldButtons();
        }
    }

    /// <summary>
    /// Buttons that a scene lacks arrive as null and are passed over.
    /// </summary>
    private static void Show(SceneObject? part, bool on)
    {
        if (part.IsAlive())
            part.Active = on;
    }
}
