namespace Leaflock.Game;

/// <summary>Offers the places inside a piece of furniture, the first free one first.</summary>
public sealed class ProductGOInnerPlaceParentHolder : Component
{
    internal List<InnerPlacePos> _innerPlacePos = [];
    internal ProductGO? _parentProductGO;

    public ProductGO? ProductGO => _parentProductGO;

    protected override void OnConfigure()
    {
        _parentProductGO ??= Owner.Get<ProductGO>();
        if (_innerPlacePos.Count == 0)
            Owner.GetAllBelow(alsoInactive: true, _innerPlacePos);
    }

    public void Take(ProductGO product)
    {
        if (_innerPlacePos.Find(place => !place.busy) is { } free)
            PutInto(free, product);
    }

    public void UnTake(ProductGO product) => _innerPlacePos.Find(place => place.ProductGO == product)?.RemoveFrimPlace();

    /// <summary>Keeps the place in which a piece came along, so that nothing else is put there.</summary>
    internal void TakeAsItLies(ProductGO product)
    {
        if (_innerPlacePos.Find(place => !place.busy && place.IsUnder(product.Owner)) is { } place)
            PutInto(place, product);
    }

    private void PutInto(InnerPlacePos place, ProductGO product)
    {
        place.SetItemInPlace(product, _parentProductGO!);

        // Also after a restart it knows which place it leaves when it is taken out.
        if (product.Owner.Get<ProductGOInner>() is { } inner)
            inner._currentHolder = this;
    }
}
