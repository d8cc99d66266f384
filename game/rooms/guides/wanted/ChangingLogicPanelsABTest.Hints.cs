/*
 * Leads the player to a wanted piece, either in the inventory or in a shop. A tapped shape enters
 * by TryShowShop, which points at a fitting icon if there is one and otherwise opens the shops;
 * the shop button enters by WishForRoom, which takes the wish from the room in view. Both shop
 * paths end in LeadToShop, which colours the fitting shop buttons, makes them pulse after a delay
 * and scrolls to the first. furnitureType and roomType hold the wish and must be set before
 * FindWantedShops is asked.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

// How the player is led to the furniture that is wanted.
public sealed partial class ChangingLogicPanelsABTest
{
    private const float DelayPointing = 3, DelayPulse = 0.2f, MoreForIcons = 0.1f;

    internal float delayStartPlay = 2;
    internal float scaleSize = 1.1f;
    internal float durationPulsation = 0.2f;
    internal float durationDelay = 2;
    internal Routine? hintEffectRoutine;
    internal Sequence? animSequenceShop;
    /// <summary>
    /// Holds each running shop pulse for StopHintEffect to end; animSequenceShop knows just the
    /// latest.
    /// </summary>
    internal List<Sequence> animSequences = [];
    internal float speedScrollProductPanel = 0.5f;
    internal Tween? animSequenceProduct;
    internal bool isClick;
    internal float delayClick = 0.5f;

    /// <summary>The icon that beat last.</summary>
    internal ProductUIGO? productUIPanelGO;

    /// <summary>Pushes the shops along by itself, if there are more than fit.</summary>
    internal AutoScrollShop? _shops;

    /// <summary>A shape was tapped.</summary>
    public void TryShowShop()
    {
        if (!FurnitureVariant.LeadsToFurniture || isClick)
            return;

        // Started before the shop button is handled, so that isClick already guards the wish of
        // the tapped shape. It also swallows further taps for delayClick seconds.
        Run(IETimerClickDelay());
        if (CheckProductPanelItem(out ProductUIGO? icon))
        {
            PointAt(icon);
            return;
        }

        shopButton.Alive()?.HandleClickIfShopButton();
        DisableAllButtons();
        panelProducts.Alive()?.Hide();
        LeadToShop();
    }

    /// <summary>One that fills the shape: the armchair that came with the house doesn't, however often one is led to it.</summary>
    public bool CheckProductPanelItem([NotNullWhen(true)] out ProductUIGO? icon)
    {
        UIPanelFurnitureBase? room = _rooms?.panelFurnitureBase.Find(room => room.RoomType == roomType);
        // The icon must be visible, of the wanted type, and have an id that one of the room's open
        // shapes accepts. If the room isn't found, the comparison with true fails and no icon
        // fits.
        icon = panelProducts.Alive()?._productUIGOs.Find(one => one.IsAlive() && one.Owner.Active && one.ProductSO is { } product
            && product.FurnitureType == furnitureType && room?.activeProductUIGOSilhouette.Exists(shape => shape.IsHaveIdProduct(product.IndexIdSO)) == true);
        return icon is not null;
    }

    public IEnumerator IETryShowProductInPanel()
    {
        yield return Wait.Seconds(DelayPointing);
        // Looked up after the wait, so that a piece placed or gained meanwhile counts.
        if (CheckProductPanelItem(out ProductUIGO? icon))
            PointAt(icon);
    }

    public IEnumerator IETimerClickDelay()
    {
        isClick = true;
        yield return Wait.Seconds(delayClick);
        isClick = false;
    }

    public IEnumerator IEPlayEffectProduct(ProductUIGO icon)
    {
        animSequenceProduct.KillIfValid();
        // A killed pulse leaves the icon at whatever size it had reached, so the former one is set
        // back to its full size.
        if (productUIPanelGO.IsAlive())
            productUIPanelGO.Owner.LocalScale = Vector3.One;
        productUIPanelGO = icon;
        yield return Wait.Seconds(DelayPulse);
        // The icon may be gone after the wait. It grows to 1.1 + 0.1 = 1.2, a little more than the
        // shops do.
        if (icon.IsAlive())
            animSequenceProduct = icon.Owner.ScaleTo(scaleSize + MoreForIcons, durationPulsation).Loops(6, LoopKind.BackAndForth).RealTime();
    }

    public IEnumerator IEPlayHintEffect()
    {
        StopHintEffect();
        yield return Wait.Seconds(delayStartPlay);
        // The wish is read after the delay, so the shops that pulse are those wanted by then.
        foreach (HolderTypeFurnitureButton button in FindWantedShops())
            PlayEffect(button.Owner);
    }

    public void PlayEffect(SceneObject thing)
    {
        animSequenceShop = WantedFurniture.Pulse(thing, scaleSize, durationPulsation, durationDelay);
        animSequences.Add(animSequenceShop);
    }

    public void StopHintEffect()
    {
        animSequences.ForEach(static pulse => pulse.Kill());
        animSequences.Clear();
        // Killing a pulse doesn't restore the size, so each button is put back to defaultSize.
        foreach (HolderTypeFurnitureButton button in holderTypeFurnitureButtons)
            button.Owner.LocalScale = defaultSize;
    }

    public void SetImageButtonPurple()
    {
        // Clears the marks of an earlier wish, which may have meant other shops.
        SetAllShopButtonsDefaultImage();
        FindWantedShops().ForEach(static button => button.ChangerImageButton.SetImagePurple());
    }

    public void SetAllShopButtonsDefaultImage() => holderTypeFurnitureButtons.ForEach(static button => button.ChangerImageButton.SetImageDefault());

    /// <summary>Only the room's own shop, if it has such things: a chair for the hallway wouldn't fill a shape of the kitchen.</summary>
    internal List<HolderTypeFurnitureButton> FindWantedShops()
    {
        List<HolderTypeFurnitureButton> fitting = holderTypeFurnitureButtons.FindAll(button => button.Has(furnitureType, roomType));
        // If kitchen and hallway shops both have chairs and the wish is for the kitchen, only the
        // kitchen's is returned. Without a shop of the room's own, all fitting ones are, and the
        // list may be empty.
        return fitting.Find(button => button.RoomType == roomType) is { } own ? [own] : fitting;
    }

    private void LeadToShop()
    {
        SetImageButtonPurple();
        // An older routine still waiting would add a second set of pulses to the same buttons.
        Stop(hintEffectRoutine);
        hintEffectRoutine = Run(IEPlayHintEffect());
        LookAtWantedShop();
    }

    /// <summary>The cart leads to what the room in view wants, as its pale shapes do.</summary>
    private void WishForRoom()
    {
        UIPanelFurnitureBase? room = _rooms?.FindShown();
        // Asks first with the coins earned, and only if that finds nothing with the largest amount
        // there is, so that a dear piece can still be wished for. With no room in view both parts
        // of the wish become None.
        ProductSO? wanted = (room?.FindWanted(CoinsDataStore.LoadEarned()) ?? room?.FindWanted(int.MaxValue))?.ProductsSO.FirstOrDefault();
        SetFurnitureType(wanted?.FurnitureType ?? FurnitureType.None);
        SetRoomType(wanted?.RoomTypes.FirstOrDefault() ?? RoomType.None);
        LeadToShop();
    }

    private void PointAt(ProductUIGO icon)
    {
        // The player may have put the inventory away.
        if (panelProducts is { IsShown: false })
            panelProducts.Show();
        // The callers come here only after CheckProductPanelItem found an icon, which proves that
        // the inventory exists.
        panelProducts!.ScrollTo(icon, speedScrollProductPanel);
        Run(IEPlayEffectProduct(icon));
    }

    /// <summary>A hint that slides out of sight by itself would help nobody.</summary>
    private void LookAtWantedShop()
    {
        if (_shops is null || FindWantedShops() is not [var shop, ..] || shop.Owner.GetAbove<ScrollList>() is not { } list)
            return;

        // Stays off until LetShopsScroll, called when the shop closes.
        _shops.Enabled = false;
        // Centres the shop as a share of the hidden width. With a window of 400 and content of
        // 1000, 600 are hidden: a shop at 500 gives (500 - 200) / 600 = 0.5, one at 100 is clamped
        // to 0. If all shops fit, nothing is hidden, and the division is skipped.
        float window = list.Owner.Get<Area>()!.Bounds.Width, hidden = list.Content.Bounds.Width - window;
        if (hidden > 0)
            list.Position = new Vector2(Math.Clamp((shop.Owner.LocalPlace.X - window / 2) / hidden, 0, 1), list.Position.Y);
    }

    private void LetShopsScroll()
    {
        if (_shops is not null)
            _shops.Enabled = true;
    }
}
