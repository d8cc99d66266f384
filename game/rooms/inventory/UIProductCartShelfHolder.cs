namespace Leaflock.Game;

/// <summary>A tap on something in the cart puts it back on its shelf and gives the coins back.</summary>
public sealed class UIProductCartShelfHolder : UIButtonBase
{
    /// <summary>A part of the icon that says what a tap does here.</summary>
    public const string Sign = "Give back";
    private const float FirstRest = 1;
    private const string SFX_GIVEN_BACK = "SFX_cart_out";

    private Shelf _shelf = null!;
    private UIProductCartPanel _panelCart = null!;
    private ProductUIGO _productUIGO = null!;

    public static event Action? OnRemoveProductUI;
    public static event Action<ProductUIGO>? OnSRemoveProductUI;

    public void Init(Shelf shelf, UIProductCartPanel panelCart, ProductUIGO productUIGO)
    {
        (_shelf, _panelCart, _productUIGO) = (shelf, panelCart, productUIGO);
        DisableInteracteble(FirstRest);
        if (Owner.Find(Sign) is { } sign)
            sign.Active = true;

        // Written together with the payment: whatever ends the game now, the player has the one or the other.
        panelCart.Own(productUIGO);
    }

    public override void ButtonPressed()
    {
        Log.Write("Remove_Item");
        AudioController.PlaySound(SFX_GIVEN_BACK);
        AddCoins();
        ProductCollection.Delete(_productUIGO.ProductParamSE);
        _shelf._purchased = false;
        _panelCart.RemoveProductUIGO(_productUIGO);
        _shelf.Piece?.ComeBack();
        OnRemoveProductUI?.Invoke();
        OnSRemoveProductUI?.Invoke(_productUIGO);
    }

    public void AddCoins() => CoinsSystem.Instance?.AddCoins(FindPrice(), playSound: true);

    private int FindPrice() =>
        PriceUpABTest.Instance.Alive() is { } test && test.IsEnable_ABTest_PriceUp() && Owner.GetBelow<ForVirualCoinsMultipleRuleVariantUI>(alsoInactive: true) is { } shown
            ? shown.Price
            : _shelf._productSO?.Price ?? 0;
}
