namespace Leaflock.Game.CustomProducts;

/// <summary>A heavy door that opens and shuts.</summary>
public sealed class ProductFridge : ProductAnimated
{
    public void Open() => Set(OPEN, true);

    public void Close() => Set(OPEN, false);
}
