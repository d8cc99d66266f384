using System.Numerics;

namespace Leaflock.Host;

/// <summary>Pictures in the cells of a grid. Cells run like the house's: x to the lower right, y to the lower left.</summary>
public sealed class TileMap : Visual
{
    /// <summary>From one cell to the next along x and along y.</summary>
    public Vector2 StepX { get; set; } = new(0.48f, -0.24f);
    public Vector2 StepY { get; set; } = new(-0.48f, -0.24f);

    public IEnumerable<(int X, int Y)> Cells => throw new NotImplementedException();

    public Picture? this[int x, int y] { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    public override Rect LocalBounds => throw new NotImplementedException();

    public Vector2 CellToWorld(int x, int y) => throw new NotImplementedException();

    public (int X, int Y) WorldToCell(Vector2 world) => throw new NotImplementedException();

    public void Clear() => throw new NotImplementedException();

    protected internal override void Draw(DrawList list) => throw new NotImplementedException();
}
