/*
 * Multiplies and normalizes vectors part by part.
 */
using System.Numerics;

namespace Leaflock.Game.Pallumera;

/// <summary>Sizes in space.</summary>
public static class Vector3Extensions
{
    public static Vector3 Multiply(this Vector3 v, Vector3 multiplier) => v * multiplier;

    /// <summary>The largest part becomes 1 or -1.</summary>
    public static Vector3 NormalizeBox(this Vector3 v)
    {
        // For (2, -8, 4) this is 8, and the result is (0.25, -1, 0.5): signs and direction stay.
        float largest = Math.Max(Math.Abs(v.X), Math.Max(Math.Abs(v.Y), Math.Abs(v.Z)));
        // Dividing by zero would give NaN parts.
        return largest == 0 ? default : v / largest;
    }

    public static Vector3 normalizedBox(this Vector3 v) => v.NormalizeBox();
}
