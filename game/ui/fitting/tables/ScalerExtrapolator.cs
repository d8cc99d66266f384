/*
 * Blends two stored arrangements in a straight line by where the aspect c lies between theirs, and
 * keeps to one of them outside that range. IsCanBeExtrapolate tests the range,
 * CalculateAspectRatioFactor turns c into a share, and the Extrapolate methods apply that share.
 * Those for vectors and rotations do not test the range themselves.
 */
using System.Numerics;

namespace Leaflock.Game.CameraScaler;

/// <summary>What lies between two arrangements when the window's shape lies between theirs.</summary>
public static class ScalerExtrapolator
{
    /// <summary>
    /// The two ends count as inside and may come in either order; if they are equal, only that same
    /// value passes.
    /// </summary>
    public static bool IsCanBeExtrapolate(float A, float B, float c) => A < B ? A <= c && c <= B : B <= c && c <= A;

    /// <summary>A tie picks the first.</summary>
    public static float GetNearestValue(float A, float B, float c) => Math.Abs(A - c) > Math.Abs(B - c) ? B : A;

    /// <summary>0 at the first shape, 1 at the second; two of the same shape count as the first.</summary>
    public static float CalculateAspectRatioFactor(float A, float B, float c) => A == B ? 0 : Math.Abs((A - c) / (A - B));

    /// <summary>
    /// With 10 at aspect 1.5 and 20 at aspect 2, an aspect of 1.6 has the factor 0.2 and gives 12,
    /// while 2.5 lies outside and gives the nearer value, 20.
    /// </summary>
    public static float ExtrapolateFloat(float a, float b, float A, float B, float c)
    {
        if (IsCanBeExtrapolate(A, B, c))
            return a + (b - a) * CalculateAspectRatioFactor(A, B, c);
        return GetNearestValue(A, B, c) == A ? a : b;
    }

    public static float ExtrapolateFloat(UIParameterValue a, UIParameterValue b, float c) =>
        ExtrapolateFloat(a.value, b.value, a.aspect, b.aspect, c);

    public static Vector3 ExtrapolateVector3(Vector3 a, Vector3 b, float f) => a + (b - a) * f;

    public static Quaternion ExtrapolateQuaternion(Quaternion a, Quaternion b, float f) => a + (b - a) * f;

    public static AspectRatioItemsStats ExtrapolateAspectRatioItemsStats(AspectRatioItemsStats a, AspectRatioItemsStats b, float c)
    {
        // No search for the nearer one here: the caller has to pass it first, as ItemAutoScaler
        // does. What comes back is then the stored object itself, so changing it would change the
        // table.
        if (!IsCanBeExtrapolate(a.aspect, b.aspect, c))
            return a;

        float f = CalculateAspectRatioFactor(a.aspect, b.aspect, c);
        return new AspectRatioItemsStats
        {
            aspect = c,
            localpoint = ExtrapolateVector3(a.localpoint, b.localpoint, f),
            localscale = ExtrapolateVector3(a.localscale, b.localscale, f),
            localrotation = ExtrapolateQuaternion(a.localrotation, b.localrotation, f),
            point = ExtrapolateVector3(a.point, b.point, f),
            scale = ExtrapolateVector3(a.scale, b.scale, f),
            rotation = ExtrapolateQuaternion(a.rotation, b.rotation, f),
        };
    }
}
