namespace Leaflock.Game;

/// <summary>Places among which somebody is sent about, never twice in a row to the same one.</summary>
public sealed class RandomWayPointsHolder : Component
{
    internal List<SceneObject> _points = [];
    private SceneObject? _prevPoint;

    public SceneObject? GetPoint()
    {
        SceneObject[] others = [.. _points.Where(point => point != _prevPoint)];
        return others.Length == 0 ? _prevPoint : _prevPoint = Utils.GetRandomElement(others);
    }
}
