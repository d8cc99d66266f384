namespace Leaflock.Game;

/// <summary>All furniture of the player, as it is written.</summary>
public sealed class ProductCollectionParamsSE
{
    public List<ProductParamSE> savableParams = [];
}
