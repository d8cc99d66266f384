namespace Leaflock.Game;

/// <summary>Knows the furniture with which a scene begins.</summary>
public sealed class StaticObjectsInitializer : Component
{
    internal List<ProductGOStatic> _staticProducts = [];

    public void Initialize()
    {
        foreach (ProductGOStatic product in _staticProducts)
            product.Init();
    }
}
