namespace Leaflock.Game;

/// <summary>
/// In a variant of the shop every piece of furniture costs the same, and that price rises with each few pieces bought.
/// </summary>
public sealed class PriceUpABTest : Component
{
    private const int InVariant = 2;

    private const string PriceKey = "price";
    private const int FirstPrice = 10;

    internal string CountIncreasePrice_KEY = "countIncreasePrice";
    internal string CountPurchaseFurnitures_KEY = "countPurchaseFurnitures";
    internal string Price_KEY = PriceKey;
    internal int price = FirstPrice;

    /// <summary>How much the price rises at its first step, at its second, and ever after.</summary>
    internal int addPrice_5 = 5, addPrice_3 = 3, addPrice_2 = 2;

    /// <summary>Pieces to a step.</summary>
    internal int afterEveryPurchase = 5;

    /// <summary>Since the last step.</summary>
    internal int countPurchaseFurnitures;
    internal int countIncreasePrice;
    private bool isLoadCompleted;

    public static PriceUpABTest? Instance { get; private set; }

    public int Price => price;

    private static bool IsOn => GameRemoteConfig.GetValue(ConfigKey.AB_Price_up) == InVariant;

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled()
    {
        PurchasedState.OnBoughtProduct += CalculateIncreasePrice;
        UIProductCartShelfHolder.OnRemoveProductUI += CalculateDecreasePrice;
    }

    protected override void OnFirstFrame()
    {
        price = Prefs.GetInt(Price_KEY, price);
        countIncreasePrice = Prefs.GetInt(CountIncreasePrice_KEY, countIncreasePrice);
        countPurchaseFurnitures = Prefs.GetInt(CountPurchaseFurnitures_KEY, countPurchaseFurnitures);
        isLoadCompleted = true;
    }

    protected override void OnApplicationPause(bool paused) => SaveLoaded();

    protected override void OnApplicationFocus(bool focused) => SaveLoaded();

    protected override void OnApplicationQuit() => SaveLoaded();

    protected override void OnDisabled()
    {
        PurchasedState.OnBoughtProduct -= CalculateIncreasePrice;
        UIProductCartShelfHolder.OnRemoveProductUI -= CalculateDecreasePrice;
    }

    public bool IsEnable_ABTest_PriceUp() => IsOn;

    /// <summary>What the shop takes for a piece; at home, what it will take on the next visit.</summary>
    internal static int PriceToday(ProductSO product) => !IsOn ? product.Price : Instance.Alive()?.Price ?? Prefs.GetInt(PriceKey, FirstPrice);

    public void CalculateIncreasePrice()
    {
        if (++countPurchaseFurnitures < afterEveryPurchase)
            return;

        countPurchaseFurnitures = 0;
        countIncreasePrice++;
        price += StepTo(countIncreasePrice);
    }

    /// <summary>A piece given back right after a step takes that step back.</summary>
    public void CalculateDecreasePrice()
    {
        if (--countPurchaseFurnitures > 0)
            return;

        countPurchaseFurnitures = 0;
        if (countIncreasePrice == 0)
            return;

        price -= StepTo(countIncreasePrice);
        countIncreasePrice--;
    }

    public void TEST_SetDefaultSettings()
    {
        (price, countIncreasePrice, countPurchaseFurnitures) = (10, 0, 0);
        Save();
    }

    private int StepTo(int step) => step switch { 1 => addPrice_5, 2 => addPrice_3, _ => addPrice_2 };

    private void SaveLoaded()
    {
        if (isLoadCompleted)
            Save();
    }

    private void Save()
    {
        Prefs.SetInt(Price_KEY, price);
        Prefs.SetInt(CountIncreasePrice_KEY, countIncreasePrice);
        Prefs.SetInt(CountPurchaseFurnitures_KEY, countPurchaseFurnitures);
    }
}
