/*
 * Keeps the two ends of a straight line, one at the last point, one at the finger. The setters
 * only store them, and UpdateLine draws what was stored last.
 */
using System.Numerics;

namespace Leaflock.Game.TrickGestureSpace;

/// <summary>The rubber band from the last point to the finger.</summary>
public sealed class PointerLine : Line
{
    private Vector3 startTargetPosition;
    private Vector3 targetPosition;

    /// <summary>
    /// Both ends fall together, so no band shows yet.
    /// </summary>
    public override void Refresh() => startTargetPosition = targetPosition = startPosition;

    public void UpdateStartPosition(Vector3 position) => startTargetPosition = position;

    public void UpdateTargetPosition(Vector3 position) => targetPosition = position;

    public override void UpdateLine()
    {
        lineRenderer.Points.Clear();
        lineRenderer.Points.Add(Flat(startTargetPosition));
        lineRenderer.Points.Add(Flat(targetPosition));
    }
}
