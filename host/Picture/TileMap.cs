/*
 * Keeps a sparse grid of pictures and draws them from the upper cells to the lower ones. Writing
 * or clearing cells only raises a flag; the next Draw or read of LocalBounds then rebuilds the
 * drawing order and the area around the tiles in one go. Cell places are sums of the two steps in
 * the object's own space.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Pictures in the cells of a grid. Cells run like the house's: x to the lower right, y to the lower left.</summary>
public sealed class TileMap : Visual
{
    private readonly Dictionary<(int X, int Y), Picture> _tiles = [];
    private readonly List<(int X, int Y)> _order = [];
    private Rect _around;
    private bool _hasChanged;

    /// <summary>From one cell to the next along x and along y.</summary>
    public Vector2 StepX { get; set; } = new(0.48f, -0.24f);
    public Vector2 StepY { get; set; } = new(-0.48f, -0.24f);

    public IEnumerable<(int X, int Y)> Cells => _tiles.Keys;

    public Picture? this[int x, int y]
    {
        get => _tiles.GetValueOrDefault((x, y));
        set
        {
            _hasChanged = true;
            if (value is null)
                _tiles.Remove((x, y));
            else
                _tiles[(x, y)] = value;
        }
    }

    public override Rect LocalBounds
    {
        get
        {
            Arrange();
            return _around;
        }
    }

    /// <summary>The middle of a cell.</summary>
    public Vector2 CellToWorld(int x, int y) => Owner.ToWorld(Middle(x, y));

    public (int X, int Y) WorldToCell(Vector2 world)
    {
        Vector2 local = Owner.ToLocal(world);
        // Solves local = x * StepX + y * StepY through ratios of cross products. With the default
        // steps the local point (0.48, -0.24) gives (1, 0). The steps must not be parallel, or the
        // area is zero.
        float area = Outlines.Cross(StepX, StepY);
        return ((int)MathF.Round(Outlines.Cross(local, StepY) / area), (int)MathF.Round(Outlines.Cross(StepX, local) / area));
    }

    public void Clear()
    {
        _tiles.Clear();
        _hasChanged = true;
    }

    protected internal override void Draw(DrawList list)
    {
        Arrange();
        Matrix3x2 place = Owner.Flat;
        foreach ((int x, int y) in _order)
        {
            Picture tile = _tiles[(x, y)];
            Vector2 middle = Middle(x, y);
            if (list.Sees(Owner.ToWorld(new Rect(tile.Bounds.Min + middle, tile.Bounds.Size))))
                list.Picture(tile, Matrix3x2.CreateTranslation(middle) * place, Tint);
        }
    }

    private Vector2 Middle(int x, int y) => x * StepX + y * StepY;

    private void Arrange()
    {
        if (!_hasChanged)
            return;

        _hasChanged = false;
        _order.Clear();
        _order.AddRange(_tiles.Keys);

        // Upper cells lie behind lower ones.
        _order.Sort((a, b) =>
        {
            // The greater y comes first: cell (0, 0) at 0 before (1, 0) at -0.24. Cells (0, 1) and
            // (1, 0) are level, so the tuple decides and (0, 1) is first.
            int row = Middle(b.X, b.Y).Y.CompareTo(Middle(a.X, a.Y).Y);
            return row != 0 ? row : a.CompareTo(b);
        });

        _around = default;
        foreach ((int x, int y) in _order)
        {
            Rect tile = _tiles[(x, y)].Bounds;
            tile = tile with { Min = tile.Min + Middle(x, y) };
            // Default means no tile yet, so the origin isn't drawn into the area.
            _around = _around == default ? tile : _around.Join(tile);
        }
    }
}
