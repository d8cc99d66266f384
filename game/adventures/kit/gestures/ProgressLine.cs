/*
 * Draws the start by itself and leaves the rest to a curve, to which reached points are handed
 * directly. pointsPositions therefore holds nothing but the start.
 */
using System.Numerics;

namespace Leaflock.Game.TrickGestureSpace;

/// <summary>The line through the points that have been reached.</summary>
public sealed class ProgressLine : Line
{
    private readonly List<Vector3> pointsPositions = [];
    private CurvedLineRenderer _curve = null!;

    public override void Initialize(Vector3 newStartPosition)
    {
        // Fetched before the base runs, because Refresh can't do without it.
        _curve = Owner.Get<CurvedLineRenderer>()!;
        base.Initialize(newStartPosition);
    }

    public override void Refresh()
    {
        // The curve goes first, as UpdateLine draws nothing while it has positions.
        _curve.Clear();
        pointsPositions.Clear();
        pointsPositions.Add(startPosition);
        UpdateLine();
    }

    public void AddPoint(Point newPointPosition) => _curve.AddManualPoint(newPointPosition.Owner.Get<CurvedLinePoint>());

    /// <summary>From the first point on, the curve draws itself.</summary>
    public override void UpdateLine()
    {
        if (_curve.linePositions.Count > 0)
            return;

        lineRenderer.Points.Clear();
        foreach (Vector3 place in pointsPositions)
            lineRenderer.Points.Add(Flat(place));
    }
}
