/*
 * Gives the zoom code its float comparison, directions and angles, with a fixed answer where the
 * plain formula would divide by zero.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Small sums of the zooming camera.</summary>
internal static class CameraMath
{
    private const float Tiny = 0.00001f;

    /// <summary>
    /// The tolerance grows with the numbers: 100 and 100.00005 are the same, but only a handful of
    /// denormal numbers match 0.
    /// </summary>
    public static bool Same(float a, float b) =>
        Math.Abs(a - b) < Math.Max(0.000001f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);

    /// <summary>No direction at all below a certain length.</summary>
    public static Vector2 Unit(Vector2 x) => x.Length() > Tiny ? Vector2.Normalize(x) : default;

    public static Vector3 Unit(Vector3 x) => x.Length() > Tiny ? Vector3.Normalize(x) : default;

    /// <summary>
    /// Between 0 and 180, without a sign. The clamp keeps rounding from pushing the cosine past 1,
    /// where Acos gives NaN.
    /// </summary>
    public static float Degrees(Vector3 a, Vector3 b)
    {
        float lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)));
    }
}
