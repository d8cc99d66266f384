using System.Numerics;

namespace Leaflock.Host;

/// <summary>An upright box in the depth of the picture, or a sphere when it has a radius. Tells balls that they hit it.</summary>
public sealed class DepthZone : Component
{
    public Vector3 Offset { get; set; }
    public Vector3 Size { get; set; } = Vector3.One;
    public float Radius { get; set; }

    protected internal override void OnEnabled() => Owner.Stage!.Physics.DepthZones.Add(this);

    protected internal override void OnDisabled() => Owner.Stage!.Physics.DepthZones.Remove(this);

    /// <summary>Whether a ball touches it anywhere on a straight way: a fast one doesn't fly through.</summary>
    internal bool Meets(Vector3 from, Vector3 to, float ball)
    {
        Vector3 middle = Owner.ToWorld(Offset), way = to - from, scale = Vector3.Abs(Owner.WorldScale);
        if (Radius > 0)
        {
            float along = Math.Clamp(Vector3.Dot(middle - from, way) / Math.Max(1e-9f, way.LengthSquared()), 0, 1);
            float reach = Radius * Math.Max(scale.X, Math.Max(scale.Y, scale.Z)) + ball;
            return Vector3.DistanceSquared(from + way * along, middle) <= reach * reach;
        }

        Vector3 half = Size * scale / 2 + new Vector3(ball);
        float enter = 0, leave = 1;
        return Cross(from.X - middle.X, way.X, half.X, ref enter, ref leave)
            && Cross(from.Y - middle.Y, way.Y, half.Y, ref enter, ref leave)
            && Cross(from.Z - middle.Z, way.Z, half.Z, ref enter, ref leave);
    }

    /// <summary>Narrows the part of the way that lies between two opposite sides.</summary>
    private static bool Cross(float from, float way, float half, ref float enter, ref float leave)
    {
        if (Math.Abs(way) < 1e-9f)
            return Math.Abs(from) <= half;

        float a = (-half - from) / way, b = (half - from) / way;
        enter = Math.Max(enter, Math.Min(a, b));
        leave = Math.Min(leave, Math.Max(a, b));
        return enter <= leave;
    }
}
