namespace Leaflock.Game;

/// <summary>A mission that is made for any piece of furniture, and is told for which.</summary>
public interface IProductSOHandler
{
    void InitProductSO(ProductSO productSO);
}
