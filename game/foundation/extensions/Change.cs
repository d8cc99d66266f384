/*
 * Gives back a copy of a vector or colour in which one component is replaced and the others are
 * kept. The value passed in doesn't change, so a call whose result isn't assigned has no effect.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Copies with one part replaced.</summary>
public static class Change
{
    public static Vector2 X(Vector2 v, float x) => v with { X = x };

    public static Vector2 Y(Vector2 v, float y) => v with { Y = y };

    public static Vector3 X(Vector3 v, float x) => v with { X = x };

    public static Vector3 Y(Vector3 v, float y) => v with { Y = y };

    public static Vector3 Z(Vector3 v, float z) => v with { Z = z };

    public static Color R(Color c, float r) => c with { R = r };

    public static Color G(Color c, float g) => c with { G = g };

    public static Color B(Color c, float b) => c with { B = b };

    public static Color A(Color c, float a) => c with { A = a };
}
