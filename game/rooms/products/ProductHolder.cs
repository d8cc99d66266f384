namespace Leaflock.Game;

/// <summary>Tells a part of a product which product it is part of.</summary>
public sealed class ProductHolder : Component, IProductGOHolder
{
    internal ProductGO? _productGO;

    public ProductGO? ProductGO => _productGO;

    protected override void OnConfigure() => _productGO ??= Owner.GetAbove<ProductGO>();

    public void EditorValidateSetProduct(ProductGO product) => _productGO = product;
}
