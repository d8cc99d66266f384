using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// What can be seen in the world. Drawn by sorting layer, order, depth and creation; groups sort as one. Whoever
/// overrides a hook that is overridden here calls the base as well.
/// </summary>
public abstract class Visual : Component
{
    private SortPlace? _sorting;

    /// <summary>A name of <see cref="SortingLayers"/>.</summary>
    public string SortingLayer { get => Sorting.Layer; set => Sorting.Layer = value; }

    public int Order { get => Sorting.Order; set => Sorting.Order = value; }

    public Color Tint { get; set; } = Color.White;

    /// <summary>Whether sprite masks cut it.</summary>
    public MaskUse Masking { get; set; }

    /// <summary>In the object's own space.</summary>
    public abstract Rect LocalBounds { get; }

    /// <summary>The upright rectangle around it in the world.</summary>
    public virtual Rect Bounds => Owner.ToWorld(LocalBounds);

    /// <summary>Whether a camera showed it in the last drawn frame.</summary>
    public bool IsVisible { get; internal set; }

    internal SortPlace Sorting => _sorting ??= new SortPlace(this);

    /// <summary>Its bounds in this frame, for all cameras.</summary>
    internal Rect Seen { get; set; }

    /// <summary>Writes its triangles.</summary>
    protected internal abstract void Draw(DrawList list);

    protected internal override void OnEnabled()
    {
        // A canvas draws what lies below it in its own order; one in the world is itself sorted through its face.
        if (this is CanvasFace || Owner.GetAbove<Canvas>() is null)
            Owner.Stage!.World.Add(this);
    }

    protected internal override void OnParentChanged()
    {
        if (IsRunning)
            Owner.Stage!.World.Regroup();
    }

    protected internal override void OnDisabled() => Owner.Stage!.World.Remove(this);
}
