namespace Leaflock.Game;

/// <summary>A piece of furniture that stands in a room.</summary>
public class ProductGO : BlockerMonoBase
{
    internal ProductSO? _productSO;
    internal MouseDrag? _mouseDrag;
    internal ProductEditor? _productEditor;

    public ProductSO? ProductSO => _productSO;
    public MouseDrag? MouseDrag => _mouseDrag;
    public ProductEditor? ProductEditor => _productEditor;

    protected override void OnConfigure()
    {
        _mouseDrag ??= Owner.Get<MouseDrag>();
        _productEditor ??= Owner.Get<ProductEditor>();
    }
}
