namespace Leaflock.Game;

/// <summary>Draws a straight line from object to object, wherever they go.</summary>
public sealed class TovrelRopeLine : Component
{
    internal bool isEnabled = true;

    /// <summary>Its line leads through all that lies right below it.</summary>
    internal bool isAutoGetChildren;
    internal List<SceneObject> list_Points = [];

    /// <summary>Come after the children.</summary>
    internal List<SceneObject> list_ManualStartPoints = [];

    /// <summary>Come before the children.</summary>
    internal List<SceneObject> list_ManualEndPoints = [];
    internal Line? lineRenderer;

    public void SetEnableDisable(bool enabled)
    {
        isEnabled = enabled;
        if (!enabled)
            lineRenderer?.Points.Clear();
    }

    protected override void OnInitialized()
    {
        lineRenderer ??= Owner.Get<Line>() ?? Owner.Add(new Line());
        lineRenderer.InWorldSpace = true;
    }

    protected override void OnLateFrame()
    {
        if (!isEnabled || !lineRenderer.IsAlive())
            return;

        if (isAutoGetChildren)
            CollectPoints();
        lineRenderer.Points.Clear();
        foreach (SceneObject point in list_Points)
            if (point.IsAlive())
                lineRenderer.Points.Add(point.Place);
    }

    private void CollectPoints()
    {
        list_Points.Clear();
        list_Points.AddRange(list_ManualEndPoints);
        for (int i = 0; i < Owner.Children.Count; i++)
            list_Points.Add(Owner.Children[i]);
        list_Points.AddRange(list_ManualStartPoints);
    }
}
