/*
 * Base for the lines of a figure: Initialize finds the renderer, sets it to world places and calls
 * Refresh once, then each frame calls UpdateLine. Subclasses fill in those two.
 */
using System.Numerics;

namespace Leaflock.Game.TrickGestureSpace;

/// <summary>A line of a figure, drawn anew each frame.</summary>
public abstract class Line : Component
{
    protected Host.Line lineRenderer = null!;
    protected Vector3 startPosition;

    public virtual void Initialize(Vector3 newStartPosition)
    {
        lineRenderer = Owner.Get<Host.Line>()!;
        lineRenderer.InWorldSpace = true;
        startPosition = newStartPosition;
        Refresh();
    }

    public virtual void Refresh() { }

    public virtual void UpdateLine() { }

    protected override void OnFrame()
    {
        // Before Initialize there is no renderer, so frames pass without effect.
        if (lineRenderer.IsAlive())
            UpdateLine();
    }

    protected static Vector2 Flat(Vector3 place) => new(place.X, place.Y);
}
