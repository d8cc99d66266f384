namespace Leaflock.Game;

/// <summary>The icon of a piece of furniture.</summary>
public class ProductUIGO : PanelDecorItem<ProductSO>
{
    internal ProductParamSE _productParamSE = new();

    /// <summary>The player has pulled a piece out of its icon.</summary>
    public static event Action<ProductUIGO, ProductSO, ProductParamSE, ProductGO>? OnSCreated;

    public ProductSO? ProductSO => _decorConfig;

    public ProductParamSE ProductParamSE => _productParamSE;

    public void InitColor(Color color) { }

    internal void TellCreated(ProductGO product) => OnSCreated?.Invoke(this, ProductSO!, _productParamSE, product);
}
