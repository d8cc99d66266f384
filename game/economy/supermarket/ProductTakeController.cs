namespace Leaflock.Game;

/// <summary>Takes furniture from the shelves of the shop. Not built yet: nobody takes any.</summary>
public sealed class ProductTakeController : MonoSingleton<ProductTakeController>
{
    public event Action? OnCollectAll;
    public event Action<Shelf, ProductSO>? OnProductBought;

    internal void TellBought(Shelf shelf, ProductSO product)
    {
        OnProductBought?.Invoke(shelf, product);
        OnCollectAll?.Invoke();
    }
}
