/*
 * Carries out a purchase when ProductTakeController raises OnProductBought. HandleChosen starts
 * the state, holds the other shelves and calls Buy, which either moves the piece to the cart or
 * calls Refuse; both ways complete the state. All this happens within the event, so the controller
 * can read Purchased straight after it. EndStateLogic frees the shelves and camera first and the
 * people later. The component must be enabled before a shelf is chosen, or nobody pays.
 */
namespace Leaflock.Game;

/// <summary>
/// Pays for a piece and puts it into the cart. Whoever has too few coins hears so, and everything stays as it was.
/// </summary>
public sealed class PurchasedState : LevelStateBase
{
    private const int InVariant = 2;
    private const float FadeTime = 1, ShortRest = 0.1f, RestOfPeople = 2.2f;
    private const string Reason = "PurchasedState";
    private const string NotEnoughCoins = "qx_mt_mom-39";

    internal ProductTakeController _productTakeController = null!;
    internal ButtonOkState _okState = null!;
    internal ShoppingState _shopState = null!;
    internal Sprite _fade = null!;

    /// <summary>Coins and sparks over a piece that is being paid.</summary>
    internal Particles _particleSystem = null!;
    internal UIProductCartPanel _panelCart = null!;
    internal PriceUpABTest _priceUpABTest = null!;
    /// <summary>
    /// The shelf being paid for. It is set before Buy, since ProductMoveToPanelCart and Refuse both
    /// read it.
    /// </summary>
    private Shelf _shelf = null!;

    /// <summary>Where all furniture costs the same.</summary>
    public static event Action? OnBoughtProduct;

    private bool IsPriceUp => _priceUpABTest.IsEnable_ABTest_PriceUp();

    /// <summary>
    /// C# lets only the declaring class raise an event, so other classes have to report a purchase
    /// through this method.
    /// </summary>
    internal static void TellBought() => OnBoughtProduct?.Invoke();

    public override bool CanBeStared(out string reason)
    {
        reason = "ok";
        return true;
    }

    protected override void OnEnabled()
    {
        _productTakeController.OnProductBought += HandleChosen;
        _productTakeController.OnCollectAll += _okState.StartState;
    }

    protected override void OnFirstFrame() => _fade.SetColorA(0);

    protected override void OnDisabled()
    {
        _productTakeController.OnProductBought -= HandleChosen;
        _productTakeController.OnCollectAll -= _okState.StartState;
    }

    /// <summary>
    /// The modes add up: AdsMoney (2) plus 1 for the raised price gives PriceUp_And_AdsMoney (3),
    /// and Base (0) plus 1 gives PriceUp.
    /// </summary>
    public ProductBuyMode GetCurrentBuyMode() =>
        (GameRemoteConfig.GetValue(ConfigKey.AB_ads_money) == InVariant ? ProductBuyMode.AdsMoney : ProductBuyMode.Base) + (IsPriceUp ? 1 : 0);

    protected override void StateStartedLogic()
    {
        // What is held here is given back later: the camera and its following in GoOnShopping, the
        // people in FreePeople.
        CameraObserve.Instance!.AddBlocker(Owner, Reason);
        ShoppingPersonCameraFollow.Instance!.StopFollow(Owner, "StateStartedLogic");
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.AddBlocker(Owner, Reason);
    }

    public override void EndStateLogic()
    {
        _fade.FadeTo(0, FadeTime);
        this.Wait(ShortRest, GoOnShopping);
        this.Wait(RestOfPeople, FreePeople);
        // Started after a refusal too. ButtonOkState shows its button only once, so repeated
        // starts do no harm.
        _okState.StartState();
    }

    private void HandleChosen(Shelf shelf, ProductSO product)
    {
        StartState();
        foreach (Shelf other in _productTakeController.AllShelves)
        {
            // The chosen shelf needs no blocker from here: ProductTakeController has locked it
            // before raising the event.
            if (other == shelf)
                continue;

            other.AddBlocker(Owner, Reason);
            other.CloudWish?.HideCloud();
        }

        _shelf = shelf;
        Buy(product, IsPriceUp ? _priceUpABTest.Price : product.Price);
        SetCompleteState();
    }

    private void Buy(ProductSO product, int price)
    {
        // Checked before anything changes, so a refusal leaves coins, cart and shelf as they were.
        if (!_panelCart.IsEnoughMoneyToPurchaseAll(price))
        {
            Refuse();
            return;
        }

        CoinsSystem.Instance!.RemoveCoins(price);
        ProductMoveToPanelCart(product);
        // Told last, when the coins are gone and the piece is in the cart, because ShelfPrice
        // rewrites its tags on this event.
        if (IsPriceUp)
            TellBought();
    }

    private void ProductMoveToPanelCart(ProductSO product)
    {
        _panelCart.Show();
        ProductUIGO icon = _panelCart.AddItem(product)!;
        icon.InitDisableCreate().DisableUsableButLeaveVisual();
        icon.Init(product);
        icon.Owner.Add(new UIProductCartShelfHolder()).Init(_shelf, _panelCart, icon);
        _particleSystem.Owner.Place = _shelf.ProductGO!.Owner.Place;
        _particleSystem.Play();
        // The sign that it was paid: ProductTakeController reads it right after the event, and
        // Shelf ignores taps from now on.
        _shelf._purchased = true;
        _panelCart.LookAt(icon);
        // Hides the icon at once and shows it when the piece lands. The flight aims at the icon
        // anew each frame, so the cart may still be moving.
        _shelf.Piece!.FlyInto(icon);
    }

    /// <summary>"We need a few more coins", said by whoever pays, and the price itself shakes its head.</summary>
    private void Refuse()
    {
        _shelf.Piece!.ShakeHead();
        // Modes 2 and 3 both offer coins. Without a living panel the refusal is spoken instead, by
        // Mama if she is active and has a voice, otherwise through AudioControllerBase.
        if (GetCurrentBuyMode() >= ProductBuyMode.AdsMoney && UIAdsPanel.Instance.Alive() is { } offer)
            offer.ShowPanel();
        else if (LocPersonsHolder.Get(CharacterType.Mama) is { Owner.IsActive: true, Character.Voice: { } voice })
            voice.Talk(NotEnoughCoins);
        else
            AudioControllerBase.PlayVoice(NotEnoughCoins);
    }

    private void GoOnShopping()
    {
        CameraObserve.Instance!.RemoveBlocker(Owner);
        foreach (Shelf shelf in _productTakeController.AllShelves)
            shelf.RemoveBlocker(Owner);
        _particleSystem.Stop();
        _shopState.StartState();
        ShoppingPersonCameraFollow.Instance!.StartFollow(Owner);
    }

    private void FreePeople()
    {
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.RemoveBlocker(Owner);
    }
}
