namespace Leaflock.Game;

/// <summary>The icon of a piece of furniture.</summary>
public class ProductUIGO : PanelDecorItem<ProductSO>
{
    internal ProductParamSE _productParamSE = new();

    public ProductSO? ProductSO => _decorConfig;

    public ProductParamSE ProductParamSE => _productParamSE;
}
