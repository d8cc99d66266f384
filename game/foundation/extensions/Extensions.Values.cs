/*
 * Works with angles in degrees, distances and arrays of positions. The distance from a scene
 * object takes its Position and goes on to the vector overload.
 */
using System.Numerics;

namespace Leaflock.Game;

public static partial class Extensions
{
    /// <summary>Up to half a turn, to either side.</summary>
    public static float WrapAngle(this float angle)
    {
        float rest = angle % 360;
        return rest > 180 ? rest - 360 : rest;
    }

    /// <summary>Never negative.</summary>
    public static float UnwrapAngle(this float angle) => angle >= 0 ? angle : 360 - -angle % 360;

    /// <summary>In the picture's plane, whatever the depth.</summary>
    public static float GetDistanceNoY(this SceneObject transform, Vector3 point) => transform.Position.GetDistanceNoY(point);

    /// <summary>
    /// Leaves out Z, not Y as the name has it: (0, 0, 5) and (3, 4, 9) are 5 apart.
    /// </summary>
    public static float GetDistanceNoY(this Vector3 a, Vector3 b) => Vector2.Distance(new Vector2(a.X, a.Y), new Vector2(b.X, b.Y));

    public static Vector3[] TransformPositionListToVector3Array(this List<SceneObject> transforms) => transforms.ToVector3Array();

    public static Vector3[] TransformPositionToVector3Array(this SceneObject[] transforms) => transforms.ToVector3Array();

    /// <summary>
    /// A new array, so later changes to the list don't reach it.
    /// </summary>
    public static Vector3[] ListToVector3Array(this List<Vector3> list) => [.. list];
}
