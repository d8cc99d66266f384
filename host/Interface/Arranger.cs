using System.Numerics;

namespace Leaflock.Host;

/// <summary>Gives the active children of its object their places and skips the inactive.</summary>
public abstract class Arranger : Component
{
    private readonly List<Area> _children = [];
    private bool _isArranged;

    private protected Arranger() { }

    /// <summary>Makes its own rectangle as long as its children need.</summary>
    public bool FitsContent { get; set; }

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get; set; }

    private protected Vector2 PaddingSize => new(Padding.X + Padding.Z, Padding.Y + Padding.W);

    /// <summary>Call after changing its settings on a living object.</summary>
    public void Refresh() => Owner.Area?.Change();

    /// <summary>Its own size as the children need it.</summary>
    internal Vector2 Fit(Vector2 size)
    {
        Collect();
        return Measure(_children, size);
    }

    internal void Arrange()
    {
        if (_isArranged || Owner.Area is not { } area)
            return;

        _isArranged = true;
        Rect bounds = area.Bounds;
        Collect();
        Place(_children, new Rect(
            bounds.Min + new Vector2(Padding.X, Padding.W), Vector2.Max(default, bounds.Size - PaddingSize)));
    }

    internal void Forget() => _isArranged = false;

    protected internal override void OnConfigure()
    {
        if (Owner.Area is null)
            Owner.Add(new Area());
    }

    protected internal override void OnEnabled() => Refresh();

    protected internal override void OnDisabled() => Refresh();

    private protected abstract Vector2 Measure(List<Area> children, Vector2 size);

    private protected abstract void Place(List<Area> children, Rect room);

    private void Collect()
    {
        _children.Clear();
        foreach (SceneObject child in Owner.Children)
        {
            if (child.Area is not { } area)
                continue;
            area.Cell = null;
            if (child is { Active: true, IsDestroyed: false })
                _children.Add(area);
        }
    }
}
