using System.Numerics;

namespace Leaflock.Game;

/// <summary>Questions about the walkable floor.</summary>
public static class NavMeshExtensions
{
    private const float SearchRadius = 100;

    /// <summary>The nearest place where a person can stand; the point itself where there is no floor at all.</summary>
    public static Vector3 FindClosestNavMeshPoint(this Vector3 position)
    {
        Host.Floor floor = Stage.Current.Floor;
        Vector2 point = new(position.X, position.Y);
        if (floor.Nearest(point, SearchRadius, out Vector2 found) || floor.ClosestEdge(point, out found, out _))
            return new Vector3(found, position.Z);
        return position;
    }
}
