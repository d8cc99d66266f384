namespace Leaflock.Game;

public enum ProductGridType { Regular, StandingPos }

/// <summary>One point of a footprint.</summary>
public sealed class PointParams
{
    public int row;
    public int col;
    public SceneObject trans = null!;
}

/// <summary>The cells that a piece of furniture covers. Not built yet: it fits nowhere.</summary>
public sealed class ProductGrid : Component
{
    internal ProductGridType _productGridType;
    internal PointParams? _masterCell;
    internal List<SceneObject> _points = [];
    internal List<PointParams> _pointParams = [];

    public ProductGridType ProductGridType => _productGridType;
    public PointParams? MasterCell => _masterCell;
    public IReadOnlyList<SceneObject> Points => _points;
    public IReadOnlyList<PointParams> PointParams => _pointParams;

    public List<GridArea> TryGetCastGridAreas() => [];
}
