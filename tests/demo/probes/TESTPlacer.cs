using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Tells whether a piece of furniture would fit on a cell.</summary>
public sealed class TESTPlacer : Component
{
    internal GridArea _gridArea = null!;
    internal ProductGrid _productGrid = null!;
    internal Cell _cellToCheck = null!;

    public void TestPlace() =>
        Log.Write(_gridArea.CanBePlaced(_productGrid, _cellToCheck, out _) ? "<color=red>OK</color>" : "<color=black>NOO</color>", this);

    public void TestClear() { }
}
