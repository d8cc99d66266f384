namespace Leaflock.Game;

/// <summary>Offers places inside a piece of furniture. Not built yet: it takes nothing.</summary>
public sealed class ProductGOInnerPlaceParentHolder : Component
{
    internal ProductGO? _parentProductGO;

    public ProductGO? ProductGO => _parentProductGO;

    public void Take(ProductGO product) { }

    public void UnTake(ProductGO product) { }
}
