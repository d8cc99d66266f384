namespace Leaflock.Game;

/// <summary>A place inside a piece of furniture that holds one other piece: a board of a shelf.</summary>
public sealed class InnerPlacePos : Component
{
    /// <summary>Its own object unless chosen.</summary>
    internal SceneObject? _position;
    internal ProductGO? _productGO;

    public bool busy => _productGO.IsAlive();
    public ProductGO? ProductGO => _productGO.Alive();

    private SceneObject Position => _position ?? Owner;

    public void SetItemInPlace(ProductGO product, ProductGO parent)
    {
        product.ProductParamSE.currentParentIndex = parent.ProductParamSE.index;
        product.ProductParamSE.parentNameGO = parent.ProductParamSE.nameGO;
        product.Owner.SetParent(Position);
        product.Owner.LocalPosition = default;
        _productGO = product;
    }

    /// <summary>Whom it held.</summary>
    public ProductGO? RemoveFrimPlace()
    {
        if (ProductGO is not { } product)
            return null;

        product.ProductParamSE.currentParentIndex = -1;
        product.ProductParamSE.parentNameGO = "";
        product.Owner.SetParent(null);
        _productGO = null;
        return product;
    }

    /// <summary>A piece that came with the furniture may lie here without anybody having put it here.</summary>
    internal bool IsUnder(SceneObject thing) => thing.IsBelow(Position);
}
