namespace Leaflock.Game;

/// <summary>A piece inside another one. Not built yet: it stays where it is.</summary>
public sealed class ProductGOInner : Component
{
    internal MouseDrag? _mouseDrag;
    internal ProductGO? _productGO;
    internal ProductParamSE? _productParamSE;
    internal ProductGOInnerPlaceParentHolder? _currentHolder;

    public void TryInit(ProductGO parentGO) { }
}
