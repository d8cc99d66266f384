/*
 * Points out the first wanted shelf not yet purchased, from the list that ProductTakeController
 * fills; with none left it does nothing.
 */
namespace Leaflock.Game;

/// <summary>Shows where the first thing on the shopping list stands.</summary>
public sealed class ShopProductSearchHelper : Component
{
    internal ProductTakeController _productTakeController = null!;

    public void TryEnableHelperForFirst() => _productTakeController.WantedShelves.Find(static shelf => !shelf.Purchased)?.EnableHelper();

    public void DisableHelperForAll()
    {
        foreach (Shelf shelf in _productTakeController.WantedShelves)
            shelf.DisableHelper();
        // This empties the controller's own list, so TryEnableHelperForFirst finds nothing until
        // Initialize fills it again.
        _productTakeController.WantedShelves.Clear();
    }
}
