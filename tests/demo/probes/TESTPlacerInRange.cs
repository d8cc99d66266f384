using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Lists what stands on the cells below a piece of furniture.</summary>
public sealed class TESTPlacerInRange : Component
{
    internal GridArea _gridArea = null!;
    internal ProductGrid _productGrid = null!;

    public void Check() => _gridArea.TryPlaceInRange(_productGrid);
}
