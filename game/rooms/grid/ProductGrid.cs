using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

public enum ProductGridType { Regular, StandingPos }

/// <summary>
/// The cells that a piece of furniture covers: one point for each, named "[row, column]". The point nearest to the middle is
/// the master, which finds the surface.
/// </summary>
public sealed class ProductGrid : Component
{
    private const int MostSurfaces = 5;

    internal ProductGridType _productGridType;
    internal float _cellSize;

    /// <summary>It takes no room from what stands on it.</summary>
    internal bool _isCarpet;
    internal PointParams? _masterCell;
    internal List<SceneObject> _points = [];
    internal List<PointParams> _pointParams = [];
    private readonly List<Collider> _hits = [];

    public ProductGridType ProductGridType => _productGridType;
    public PointParams? MasterCell => _masterCell;
    public IReadOnlyList<SceneObject> Points => _points;
    public IReadOnlyList<PointParams> PointParams => _pointParams;

    protected override void OnConfigure()
    {
        _points = [.. Owner.Children];
        _pointParams = [.. _points.Select(Parse)];
        _masterCell = NearestToIgnoreSize(Owner);
        if (_masterCell is null)
            Log.Error($"{Owner.Parent?.Name} covers no cells", this);
    }

    /// <summary>The surfaces under its master point, topmost first.</summary>
    public List<GridArea> TryGetCastGridAreas()
    {
        List<GridArea> found = [];
        FindSurfaces(found);
        if (found.Count > MostSurfaces)
            found.RemoveRange(MostSurfaces, found.Count - MostSurfaces);
        return found;
    }

    public PointParams? NearestToIgnoreSize(SceneObject target)
    {
        PointParams? nearest = null;
        float shortest = float.MaxValue;
        foreach (PointParams point in _pointParams)
        {
            float distance = Vector2.Distance(point.trans.Place, target.Place);
            if (distance < shortest)
                (nearest, shortest) = (point, distance);
        }

        return nearest;
    }

    public PointParams? NearestTo(SceneObject target) =>
        NearestToIgnoreSize(target) is { } nearest && Vector2.Distance(nearest.trans.Place, target.Place) <= _cellSize * 0.5f ? nearest : null;

    /// <summary>Turned round, its rows are columns.</summary>
    internal void Mirror()
    {
        foreach (PointParams point in _pointParams)
            (point.row, point.col) = (point.col, point.row);
    }

    /// <summary>The list is filled anew.</summary>
    internal void FindSurfaces(List<GridArea> into)
    {
        into.Clear();
        if (_masterCell is null)
            return;

        Stage.Current.Physics.At(_masterCell.trans.Place, _hits, Layers.Mask(GridArea.Layer));
        foreach (Collider hit in _hits)
            if (hit.Owner.Get<GridArea>() is { } grid)
                into.Add(grid);
    }

    private static PointParams Parse(SceneObject point)
    {
        string[] numbers = point.Name.Trim('[', ']').Split(',');
        return new PointParams { row = Number(numbers[0]), col = Number(numbers[^1]), trans = point };

        static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    }
}
