/*
 * Sets the place of an object, whole or one coordinate at a time, and collects the places of many.
 * A one-coordinate setter reads the vector, copies it with that part replaced and assigns it back
 * whole, because the parts of a struct returned by a property can't be set directly.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Places of objects, one part at a time.</summary>
public static class TransformExtensions
{
    public static void SetInPosition(this SceneObject t, Vector3 position) => t.Position = position;

    public static void SetX(this SceneObject t, float value) => t.Position = t.Position with { X = value };

    public static void SetY(this SceneObject t, float value) => t.Position = t.Position with { Y = value };

    public static void SetZ(this SceneObject t, float value) => t.Position = t.Position with { Z = value };

    public static void SetLocalX(this SceneObject t, float value) => t.LocalPosition = t.LocalPosition with { X = value };

    public static void SetLocalY(this SceneObject t, float value) => t.LocalPosition = t.LocalPosition with { Y = value };

    public static void SetLocalZ(this SceneObject t, float value) => t.LocalPosition = t.LocalPosition with { Z = value };

    /// <summary>
    /// The values are copied now, so later moves of the objects don't show in the array.
    /// </summary>
    public static Vector3[] ToVector3Array(this IEnumerable<SceneObject> transforms) => [.. transforms.Select(static t => t.Position)];
}
