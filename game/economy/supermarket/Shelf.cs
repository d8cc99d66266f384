namespace Leaflock.Game;

/// <summary>Where a piece of furniture is for sale. Not built yet: it only knows the piece.</summary>
public class Shelf : BlockerMonoBase
{
    internal ProductSO? _productSO;
    internal ProductGO? _productGO;

    /// <summary>Its piece lies in the cart.</summary>
    internal bool _purchased;
}
