/*
 * Hooks the points found among its children and counts how often one of them is completed.
 * Initialize may be called again, and OnDisabled lets go of the points.
 */
namespace Leaflock.Game.TrickGestureSpace;

/// <summary>The points of a figure. They may be reached in any order, each counts once.</summary>
public sealed class PointsController : Component
{
    private Point[] points = [];
    private int currentPointNmbr;
    private bool isInitialize;

    public event Action<Point>? OnPointComplete;
    public event Action? OnAllPointsComplete;

    public Point GetCurrentPoint => points[currentPointNmbr];

    public Point[] GetAllPoints() => points;

    public void Initialize()
    {
        // Has to come before the array is replaced: points hooked twice would count twice.
        Unhook();
        points = [.. Owner.Children.Select(static child => child.Get<Point>()).OfType<Point>()];
        foreach (Point point in points)
        {
            point.Initialize();
            point.OnPointComplete += PointComplete;
        }

        isInitialize = true;
        foreach (Point point in points)
            point.Lock();
        currentPointNmbr = 0;
    }

    protected override void OnDisabled() => Unhook();

    private void Unhook()
    {
        if (!isInitialize)
            return;

        isInitialize = false;
        foreach (Point point in points)
            point.OnPointComplete -= PointComplete;
    }

    private void PointComplete(Point point)
    {
        point.Unlock();
        // With three points the first two completions raise OnPointComplete, the third only
        // OnAllPointsComplete. The index grows before the event, so a listener already reads the
        // next point from GetCurrentPoint.
        if (currentPointNmbr < points.Length - 1)
        {
            currentPointNmbr++;
            OnPointComplete?.Invoke(point);
        }
        else
        {
            OnAllPointsComplete?.Invoke();
        }
    }
}
