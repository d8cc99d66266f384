/*
 * Turns a tap on a shop piece into calls on the shelves: Initialize subscribes to each piece, and
 * HandleProductSelected enters the tapped shelf and closes the others. A shelf without a
 * ProductGOShop is logged and gets no taps from here, but stays in AllShelves.
 */
namespace Leaflock.Game;

/// <summary>Leads each tap on a piece to its shelf; all others are left.</summary>
public sealed class ShelvesController : MonoSingleton<ShelvesController>
{
    internal List<Shelf> _shelves = [];

    public IReadOnlyList<Shelf> AllShelves => _shelves;

    public void Initialize(List<Shelf> shelves)
    {
        _shelves = shelves;
        foreach (Shelf shelf in shelves)
            if (shelf.ProductGOShop is { } product)
                product.OnProductSelected += HandleProductSelected;
            else
                Log.Write($"<color=red>ERROR! No ProductGOShop </color>{shelf.Owner.Name}", this);
    }

    protected override void OnDisabled()
    {
        foreach (Shelf shelf in _shelves)
            if (shelf.ProductGOShop is { } product)
                product.OnProductSelected -= HandleProductSelected;
    }

    public void HandleProductSelected(ProductGOShop product, Shelf selected)
    {
        // A purchase runs inside EnteredLogic, in the middle of this loop, so shelves later in the
        // list get ExitLogic only after it.
        foreach (Shelf shelf in _shelves)
            if (shelf == selected)
                shelf.EnteredLogic();
            else
                shelf.ExitLogic();
    }
}
