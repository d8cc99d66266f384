namespace Leaflock.Game.CustomProducts;

/// <summary>A parasol folds up and opens again.</summary>
public sealed class ProductUmbrellaOutdoors : ProductAnimated
{
    public const string IDLE = "UmbrellaOutdoorsOpenIdle";

    public void Close() => Set(CLOSE, true);

    public void Open() => Set(CLOSE, false);

    public void ResetToIdle() => Rest(IDLE, CLOSE);
}
