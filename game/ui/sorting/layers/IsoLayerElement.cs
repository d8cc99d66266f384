/*
 * On its first frame the element joins the living IsoLayerSorter, if there is one. The sorter
 * calls ReadPivots on its elements before it compares their Left and Right, and hands the
 * resulting order to SetOrder. Pivots that were not assigned are found or made in OnConfigure.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A group that an <see cref="IsoLayerSorter"/> draws by the front edge of its footprint.</summary>
public sealed class IsoLayerElement : Component
{
    internal SortingGroup? _sortingGroup;
    internal int _defaulOrder;
    internal SceneObject? _pivotCenter;
    internal SceneObject? _pivotLeft;
    internal SceneObject? _pivotRight;

    public SceneObject? PivotCenter => _pivotCenter;
    public SceneObject? PivotLeft => _pivotLeft;
    public SceneObject? PivotRight => _pivotRight;
    public SortingGroup? SortingGroup => _sortingGroup;
    public int DefaulOrder => _defaulOrder;

    /// <summary>Where its pivots were when it was sorted last: each is asked for a hundred times then.</summary>
    internal Vector2 Left { get; private set; }

    internal Vector2 Right { get; private set; }

    protected override void OnConfigure()
    {
        _sortingGroup ??= Owner.Get<SortingGroup>();
        _pivotCenter ??= Owner;
        // A child with this name is used if there is one. Otherwise a new one is added, at x -1
        // here and at 1 for the right, so that the two ends differ.
        _pivotLeft ??= Pivot("_pivotLeft", -1);
        _pivotRight ??= Pivot("_pivotRight", 1);
    }

    protected override void OnFirstFrame() => IsoLayerSorter.Instance.Alive()?.TryAdd(this);

    public void ReturnDefault() => SetOrder(_defaulOrder);

    internal void ReadPivots()
    {
        // The owner's own place stands in for a destroyed pivot.
        Left = (_pivotLeft.Alive() ?? Owner).Place;
        Right = (_pivotRight.Alive() ?? Owner).Place;
    }

    internal void SetOrder(int order)
    {
        if (_sortingGroup.IsAlive())
            _sortingGroup.Order = order;
    }

    private SceneObject Pivot(string name, float x)
    {
        foreach (SceneObject child in Owner.Children)
            if (child.Name == name)
                return child;

        SceneObject pivot = new(name, x);
        Owner.Children.Add(pivot);
        return pivot;
    }
}
