/*
 * Changes vectors by copy, one component or all at once, and mirrors objects, finds world
 * positions and draws random signs. The vector methods leave their argument as it is, so results
 * must be assigned or chained. SetRandomSign compares a random share of the value with 0.5, so 0
 * gives -1.
 */
using System.Numerics;

namespace Leaflock.Game;

public static partial class CustomExtensions
{
    public static Vector3 SetX(this Vector3 v, float value) => v with { X = value };

    public static Vector3 SetY(this Vector3 v, float value) => v with { Y = value };

    public static Vector3 SetZ(this Vector3 v, float value) => v with { Z = value };

    public static Vector2 SetX(this Vector2 v, float value) => v with { X = value };

    public static Vector2 SetY(this Vector2 v, float value) => v with { Y = value };

    /// <summary>
    /// Keeps nothing of v, which only lets the call be chained: 2 gives (2, 2, 2).
    /// </summary>
    public static Vector3 SetAll(this Vector3 v, float valueOfXYZ) => new(valueOfXYZ);

    public static Vector3 AddToX(this Vector3 v, float value) => v with { X = v.X + value };

    public static Vector3 AddToY(this Vector3 v, float value) => v with { Y = v.Y + value };

    public static Vector3 AddToZ(this Vector3 v, float value) => v with { Z = v.Z + value };

    public static Vector2 AddToX(this Vector2 v, float value) => v with { X = v.X + value };

    public static Vector2 AddToY(this Vector2 v, float value) => v with { Y = v.Y + value };

    /// <summary>
    /// Adds the same number to each component: (1, 2, 3) and 2 give (3, 4, 5).
    /// </summary>
    public static Vector3 AddFloat(this Vector3 v, float floatValue) => v + new Vector3(floatValue);

    public static Vector2 AddFloat(this Vector2 v, float floatValue) => v + new Vector2(floatValue);

    /// <summary>
    /// A factor of -1 mirrors this component and 0 flattens it.
    /// </summary>
    public static Vector3 MultX(this Vector3 v, float value) => v with { X = v.X * value };

    public static Vector3 MultY(this Vector3 v, float value) => v with { Y = v.Y * value };

    public static Vector3 MultZ(this Vector3 v, float value) => v with { Z = v.Z * value };

    public static Vector2 MultX(this Vector2 v, float value) => v with { X = v.X * value };

    public static Vector2 MultY(this Vector2 v, float value) => v with { Y = v.Y * value };

    /// <summary>Looks the other way, whichever way it looked before.</summary>
    public static void FlipX(this SceneObject x, bool flip)
    {
        // Abs drops the present sign, so the outcome depends on flip alone and repeating a call
        // changes nothing: a scale of -2 becomes 2 for false and stays -2 for true.
        float size = Math.Abs(x.LocalScale.X);
        x.LocalScale = x.LocalScale with { X = flip ? -size : size };
    }

    public static void FlipY(this SceneObject x, bool flip)
    {
        // Only the sign of Y is decided here; its size and the other axes stay.
        float size = Math.Abs(x.LocalScale.Y);
        x.LocalScale = x.LocalScale with { Y = flip ? -size : size };
    }

    /// <summary>From pixels of the window, a depth away from the main camera.</summary>
    public static Vector3 ToWorldPosition(this Vector2 vector, float z = 0) =>
        Camera.Main is { } camera ? new Vector3(camera.ToWorld(vector), camera.Owner.Position.Z + z) : default;

    /// <summary>
    /// The vector's own Z is ignored. Depth is z added to the main camera's, and without such a
    /// camera the result is zero.
    /// </summary>
    public static Vector3 ToWorldPosition(this Vector3 vector, float z = 0) => new Vector2(vector.X, vector.Y).ToWorldPosition(z);

    public static bool RandomBool() => Utils.RandomBool();

    /// <summary>1 or -1; for 1 both are equally likely, larger values favour 1.</summary>
    public static int SetRandomSign(this int value) => Dice.Range(0f, 1f) * value > 0.5f ? 1 : -1;
}
