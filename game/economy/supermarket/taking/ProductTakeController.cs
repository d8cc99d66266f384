/*
 * Carries a chosen piece from shelf to shopper. Initialize gives the wanted products to the
 * shopper and the panel and listens to each shelf. When a shelf raises OnShelfSelected, the
 * shelves are locked and OnProductBought goes out; PurchasedState pays inside that call, so
 * Purchased then tells whether to go on to Take. Release unlocks the shelves after TakeTime.
 */
namespace Leaflock.Game;

/// <summary>Somebody of the family takes what the player chose. One piece at a time.</summary>
public sealed class ProductTakeController : MonoSingleton<ProductTakeController>
{
    private const float TakeTime = 0.5f;

    /// <summary>The shopper; it has joined the family.</summary>
    internal CharacterProductController _character = null!;
    internal UIPanelProducts _uIPanelProducts = null!;
    private List<Shelf> _shelves = [];
    private readonly List<ProductSO> _wantedProducts = [];

    /// <summary>Nothing is left on the list.</summary>
    public event Action? OnCollectAll;

    /// <summary>Chosen, and not yet paid: who listens may find that there are too few coins.</summary>
    public event Action<Shelf, ProductSO>? OnProductBought;

    public IReadOnlyList<Shelf> AllShelves => _shelves;
    public List<Shelf> WantedShelves { get; } = [];

    public void Initialize(List<Shelf> shelves)
    {
        _wantedProducts.Clear();
        _shelves = shelves;
        foreach (Shelf shelf in shelves)
            shelf.OnShelfSelected += Shelve_OnShelfSelected;
        // Once the tutorial is completed the list stays empty, so no shelf is added to
        // WantedShelves below.
        if (!ShopTutorState.IsTutorialStateCompleted())
            ReadList();

        _character.Init(_wantedProducts);
        _uIPanelProducts.Init(_wantedProducts);
        // The order follows the list, not the shop: shelves with the first product come before
        // those with the second, and ShopProductSearchHelper takes the first that fits.
        foreach (ProductSO product in _wantedProducts)
            WantedShelves.AddRange(shelves.Where(shelf => shelf.ProductSO == product));
    }

    protected override void OnDisabled()
    {
        foreach (Shelf shelf in _shelves)
            shelf.OnShelfSelected -= Shelve_OnShelfSelected;
    }

    private void ReadList()
    {
        foreach (ShoppingMissionSO mission in ShoppingMissionBufferController.Instance.Missions)
        {
            if (mission.IsMissionCompleted())
                continue;

            // A product that two missions ask for is listed once.
            foreach (ProductSO product in mission.GetWantedProductSO())
                if (!_wantedProducts.Contains(product))
                    _wantedProducts.Add(product);
        }
    }

    private void Shelve_OnShelfSelected(Shelf shelf)
    {
        // The chosen shelf is locked too, so a second tap within TakeTime makes an unpaid piece
        // shake its head instead of starting another payment.
        foreach (Shelf other in _shelves)
        {
            other.AddBlocker(Owner, "Wait OnSelected Animation");
            other.ShelfCloud?.ResetInteractive(false);
        }

        OnProductBought?.Invoke(shelf, shelf.ProductSO!);

        // Only what was paid for is something to be glad of.
        if (shelf.Purchased)
            Take(shelf.ProductSO!);
        this.Wait(TakeTime, Release);
    }

    private void Take(ProductSO product)
    {
        _character.Character.CharacterAnimations.JoyRandom();
        _character.Collect(product);
        // Asked after Collect, so that the piece just taken counts.
        if (_character.IsCollectAll())
            OnCollectAll?.Invoke();
        _uIPanelProducts.OnProductPurchased(product);
    }

    private void Release()
    {
        foreach (Shelf shelf in _shelves)
        {
            shelf.RemoveBlocker(Owner);
            shelf.ShelfCloud?.ResetInteractive(true);
        }
    }
}
