/*
 * Hangs a control from the upper left corner of its parent; Lie, called at each request, turns the
 * rectangle into the terms of its area.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>One control of the <see cref="Overlay"/>.</summary>
internal abstract class OverlayPiece : Control
{
    protected Area Area { get; } = new() { AnchorMin = new Vector2(0, 1), AnchorMax = new Vector2(0, 1), Pivot = new Vector2(0.5f) };

    /// <summary>Its rectangle as it was asked for, y down.</summary>
    protected Rect Place { get; private set; }

    public void Lie(Rect at)
    {
        Place = at;
        // A rectangle at (10, 20) of 100 by 40 has its centre at (60, 40), which becomes the spot
        // (60, -40).
        Area.Spot = at.Center with { Y = -at.Center.Y };
        Area.Size = at.Size;
    }

    protected internal override void OnConfigure()
    {
        Owner.Add(Area);
        base.OnConfigure();
    }

    protected T Part<T>(SceneObject parent, T part, Area area) where T : Component
    {
        parent.Children.Add(new SceneObject(typeof(T).Name) { Components = { area, part } });
        return part;
    }
}
