namespace Leaflock.Game;

/// <summary>The moment in which a piece of furniture is paid. Not built yet: nobody pays.</summary>
public static class PurchasedState
{
    /// <summary>Where all furniture costs the same.</summary>
    public static event Action? OnBoughtProduct;

    internal static void TellBought() => OnBoughtProduct?.Invoke();
}
