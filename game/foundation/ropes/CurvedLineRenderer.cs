/*
 * Copies positions into a list and draws them as one smoothed Line on the same object. Each frame
 * the list is compared with the positions last drawn, and only a difference makes LineSmoother
 * refill the line. A position is taken when its point is added, so moving the point afterwards
 * leaves the line as it is. The points in linePoints only receive the mark settings from here
 * while the author's view is on.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Draws a smooth line through points that are added one by one.</summary>
public sealed class CurvedLineRenderer : Component
{
    /// <summary>
    /// Compared with a squared distance, so a position counts as moved from 0.00001 units on.
    /// </summary>
    private const float SamePlace = 1e-10f;

    public float lineSegmentSize = 0.15f;
    public float lineWidth = 0.1f;
    public bool showGizmos = true;
    public float gizmoSize = 0.1f;
    public Color gizmoColor = new(1, 0, 0, 0.5f);
    internal CurvedLinePoint[] linePoints = [];
    internal List<Vector3> linePositions = [];
    private Vector3[] linePositionsOld = [];
    internal Line? line;

    public void AddManualPoint(CurvedLinePoint? curvedLinePoint)
    {
        if (curvedLinePoint.IsAlive())
            linePositions.Add(curvedLinePoint.Owner.Position);
    }

    /// <summary>What is drawn stays until there are new points.</summary>
    public void Clear() => linePositions.Clear();

    /// <summary>
    /// Adds up the drawn pieces, after smoothing and without depth. Without a line the comparison
    /// with null is false, and the result is 0.
    /// </summary>
    public float GetLenght()
    {
        float length = 0;
        for (int i = 1; i < line?.Points.Count; i++)
            length += Vector2.Distance(line.Points[i - 1], line.Points[i]);
        return length;
    }

    public void SetPointsToLine()
    {
        // HasMoved and CopyTo need both to be equally long. A fresh array holds zeros, and the
        // positions are compared with those.
        if (linePositionsOld.Length != linePositions.Count)
            linePositionsOld = new Vector3[linePositions.Count];
        if (!line.IsAlive() || !HasMoved())
            return;

        // Segment size and width are read only here, so a change to them shows once a position has
        // moved.
        LineSmoother.Smooth(linePositions, lineSegmentSize, line.Points);
        (line.Width, line.EndWidth) = (lineWidth, null);
        linePositions.CopyTo(linePositionsOld);
    }

    protected override void OnInitialized()
    {
        line ??= Owner.Get<Line>() ?? Owner.Add(new Line());
        line.InWorldSpace = true;
    }

    protected override void OnFrame()
    {
        SetPointsToLine();
        if (AuthorView.IsOn)
            ShowMarks();
    }

    private bool HasMoved()
    {
        for (int i = 0; i < linePositions.Count; i++)
            if (Vector3.DistanceSquared(linePositions[i], linePositionsOld[i]) >= SamePlace)
                return true;
        return false;
    }

    private void ShowMarks()
    {
        foreach (CurvedLinePoint point in linePoints)
            if (point.IsAlive())
                (point.showGizmo, point.gizmoSize, point.gizmoColor) = (showGizmos, gizmoSize, gizmoColor);
    }
}
