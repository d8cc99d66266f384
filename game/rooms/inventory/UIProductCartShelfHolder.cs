namespace Leaflock.Game;

/// <summary>A tap on something in the cart puts it back on its shelf and gives the coins back.</summary>
public sealed class UIProductCartShelfHolder : UIButtonBase
{
    /// <summary>A part of the icon that says what a tap does here.</summary>
    public const string Sign = "Give back";
    private const float FirstRest = 1;
    private const float BackTime = 1;
    private const string SFX_GIVEN_BACK = "SFX_cart_out";

    private Shelf _shelf = null!;
    private UIProductCartPanel _panelCart = null!;
    private ProductUIGO _productUIGO = null!;
    private int _owed;

    public static event Action? OnRemoveProductUI;
    public static event Action<ProductUIGO>? OnSRemoveProductUI;

    public void Init(Shelf shelf, UIProductCartPanel panelCart, ProductUIGO productUIGO)
    {
        (_shelf, _panelCart, _productUIGO) = (shelf, panelCart, productUIGO);
        DisableInteracteble(FirstRest);
        if (Owner.Find(Sign) is { } sign)
            sign.Active = true;

        // Paid, but not the player's yet: a game that is killed now gives the coins back at its next start.
        CoinsDataStore.Owe(_owed = FindPrice());
    }

    /// <summary>The piece is the player's, or the coins are.</summary>
    public void Settle()
    {
        CoinsDataStore.Owe(-_owed);
        _owed = 0;
    }

    public override void ButtonPressed()
    {
        Log.Write("Remove_Item");
        AudioController.PlaySound(SFX_GIVEN_BACK);
        AddCoins();
        Settle();
        _shelf._purchased = false;
        _panelCart.RemoveProductUIGO(_productUIGO);
        _shelf._productGO?.Owner.ScaleTo(1, BackTime);
        OnRemoveProductUI?.Invoke();
        OnSRemoveProductUI?.Invoke(_productUIGO);
    }

    public void AddCoins() => CoinsSystem.Instance?.AddCoins(FindPrice(), playSound: true);

    private int FindPrice() =>
        PriceUpABTest.Instance.Alive() is { } test && test.IsEnable_ABTest_PriceUp() && Owner.GetBelow<ForVirualCoinsMultipleRuleVariantUI>(alsoInactive: true) is { } shown
            ? shown.Price
            : _shelf._productSO?.Price ?? 0;
}
