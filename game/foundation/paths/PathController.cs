using System.Numerics;

namespace Leaflock.Game;

/// <summary>Finds ways over the scene's way points: not always the shortest, but always towards the target.</summary>
public sealed class PathController : Component
{
    internal List<WayPoint> m_Waypoints = [];
    private static PathController? m_Instance;

    protected override void OnInitialized() => m_Instance = this;

    public static WayPoint? GetNearestWayPoint(Vector3 position) => Nearest(m_Instance.Alive()?.m_Waypoints ?? [], Flat(position), static _ => true);

    /// <summary>Where there is no way, the target alone.</summary>
    public static List<Vector3> CalculatePath(WayPoint? from, WayPoint? target)
    {
        if (!from.IsAlive() || !target.IsAlive())
            return [];
        return m_Instance.Alive()?.CalculatePathPrivate(from, target) ?? [target.Owner.Position];
    }

    private List<Vector3> CalculatePathPrivate(WayPoint from, WayPoint target)
    {
        foreach (WayPoint point in m_Waypoints)
            if (point.IsAlive())
                point.Weight = WayPoint.Unreached;

        FindTargetPosition(from, target);
        return [.. FindStartPosition(from, target).Select(static point => point.Owner.Position)];
    }

    /// <summary>Grows from the start, always at the reached point nearest to the target.</summary>
    private void FindTargetPosition(WayPoint from, WayPoint to)
    {
        from.Weight = 0;
        while (Nearest(m_Waypoints, to.Owner.Place, static point => point.Weight != WayPoint.Unreached && point.Neighbors.Exists(IsUnreached)) is { } edge)
            foreach (WayPoint next in edge.Neighbors)
                if (IsUnreached(next))
                    next.Weight = edge.Weight + 1;
    }

    /// <summary>Back from the target, one step at a time.</summary>
    private static List<WayPoint> FindStartPosition(WayPoint from, WayPoint to)
    {
        List<WayPoint> way = [to];
        for (int weight = to.Weight - 1; weight >= 0; weight--)
        {
            // A link that only one of the two knows can't be followed back.
            if (Nearest(way[^1].Neighbors, from.Owner.Place, point => point.Weight == weight) is not { } before)
                return [to];
            way.Add(before);
        }

        way.Reverse();
        return way;
    }

    private static bool IsUnreached(WayPoint point) => point.IsAlive() && point.Weight == WayPoint.Unreached;

    /// <summary>Of equals the one that is listed first.</summary>
    private static WayPoint? Nearest(List<WayPoint> points, Vector2 place, Func<WayPoint, bool> counts) =>
        points.Where(point => point.IsAlive() && counts(point)).MinBy(point => Vector2.DistanceSquared(point.Owner.Place, place));

    private static Vector2 Flat(Vector3 position) => new(position.X, position.Y);
}
