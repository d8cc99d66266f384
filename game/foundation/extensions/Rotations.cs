using System.Numerics;

namespace Leaflock.Game;

/// <summary>Turns about all three axes as one value, for what mixes or adds them up.</summary>
internal static class Rotations
{
    private const float StraightUp = 0.99999f;

    public static Quaternion FromDegrees(Vector3 turn) => Quaternion.CreateFromYawPitchRoll(
        float.DegreesToRadians(turn.Y), float.DegreesToRadians(turn.X), float.DegreesToRadians(turn.Z));

    /// <summary>As objects keep them: first about the view's axis, then the right one, then the one that points up.</summary>
    public static Vector3 ToDegrees(Quaternion turn)
    {
        if (turn.LengthSquared() is not (> 0 and < float.PositiveInfinity))
            return default;

        Quaternion q = Quaternion.Normalize(turn);
        float rise = 2 * (q.W * q.X - q.Y * q.Z);

        // Looking straight up or down, the other two axes are one.
        Vector3 radians = Math.Abs(rise) > StraightUp
            ? new Vector3(MathF.CopySign(MathF.PI / 2, rise), 2 * MathF.Atan2(q.Y, q.W), 0)
            : new Vector3(
                MathF.Asin(rise),
                MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)),
                MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)));
        return radians * (180 / MathF.PI);
    }

    public static Quaternion LocalRotation(this SceneObject x) => FromDegrees(x.LocalTurn);

    public static void SetLocalRotation(this SceneObject x, Quaternion turn) => x.LocalTurn = ToDegrees(turn);

    public static Quaternion Rotation(this SceneObject x)
    {
        Quaternion turn = x.LocalRotation();
        for (SceneObject? above = x.Parent; above is not null; above = above.Parent)
            turn = above.LocalRotation() * turn;
        return turn;
    }

    public static void SetRotation(this SceneObject x, Quaternion turn) =>
        x.SetLocalRotation(x.Parent is { } above ? Quaternion.Inverse(above.Rotation()) * turn : turn);
}
