using System.Numerics;

namespace Leaflock.Host;

internal static class MatrixExtensions
{
    /// <summary>How much longer things become at most.</summary>
    public static float Stretch(this in Matrix3x2 place) =>
        MathF.Sqrt(Math.Max(place.M11 * place.M11 + place.M12 * place.M12, place.M21 * place.M21 + place.M22 * place.M22));
}
