using System.Numerics;

namespace Leaflock.Game.Pallumera;

/// <summary>Directions in the plane.</summary>
public static class Vector2Extensions
{
    /// <summary>The larger part becomes 1 or -1.</summary>
    public static Vector2 NormalizeBox(this Vector2 v)
    {
        float largest = Math.Max(Math.Abs(v.X), Math.Abs(v.Y));
        return largest == 0 ? default : v / largest;
    }

    public static Vector2 normalizedBox(this Vector2 v) => v.NormalizeBox();

    public static Vector2 RotateBy(this Vector2 v, float angleInRad) => v.RotateBy(angleInRad, angleInRad);

    /// <summary>Both are angles: one for the sine, one for the cosine.</summary>
    public static Vector2 RotateBy(this Vector2 v, float angleInRadSin, float angleInRadCos)
    {
        (float s, float c) = (MathF.Sin(angleInRadSin), MathF.Cos(angleInRadCos));
        return new Vector2(v.X * c - v.Y * s, v.X * s + v.Y * c);
    }

    public static Vector2 GetNormal(this Vector2 first, Vector2 second)
    {
        Vector2 d = second - first;
        float sum = d.X + d.Y;
        return sum == 0 ? default : new Vector2(-d.Y, d.X) / sum;
    }
}
