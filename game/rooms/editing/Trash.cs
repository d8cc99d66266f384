namespace Leaflock.Game;

/// <summary>Takes furniture back into the inventory. Not built yet: it takes nothing.</summary>
public sealed class Trash : Component
{
    public static event Action<ProductGO>? OnDelete;

    public static Trash? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    public void DeleteItem(ProductGO? product)
    {
        if (product is not null)
            OnDelete?.Invoke(product);
    }
}
