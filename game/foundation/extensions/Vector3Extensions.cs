using System.Numerics;

namespace Leaflock.Game;

/// <summary>Scales, part by part.</summary>
public static class Vector3Extensions
{
    private const float AlmostNothing = 8 * float.Epsilon;

    public static Vector3 GetScaled(this Vector3 v, Vector3 a) => v * a;

    public static Vector3 GetScaled(this Vector3 v, Vector3 a, Vector3 b) => v * a * b;

    public static Vector3 GetScaled(this Vector3 v, Vector3 a, Vector3 b, Vector3 c) => v * a * b * c;

    /// <summary>What has no size keeps a factor of 1.</summary>
    public static Vector3 Inverse(this Vector3 v) => new(Inverse(v.X), Inverse(v.Y), Inverse(v.Z));

    /// <summary>A scale at which something can be seen.</summary>
    public static bool IsVisible(this Vector3 v) => v.X * v.Y * v.Z != 0;

    public static Vector3 RandomInsideUnitSphere(float magnitude)
    {
        // Points of a cube until one lies in the sphere: that way they are spread evenly.
        Vector3 point;
        do
            point = new Vector3(Dice.Range(-1f, 1f), Dice.Range(-1f, 1f), Dice.Range(-1f, 1f));
        while (point.LengthSquared() > 1);
        return point * magnitude;
    }

    private static float Inverse(float x) => Math.Abs(x) < AlmostNothing ? 1 : 1 / x;
}
