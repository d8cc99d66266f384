namespace Leaflock.Game;

/// <summary>Belongs to a product.</summary>
public interface IProductGOHolder
{
    ProductGO? ProductGO { get; }
}
