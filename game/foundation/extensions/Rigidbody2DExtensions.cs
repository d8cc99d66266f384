using System.Numerics;

namespace Leaflock.Game;

/// <summary>Pushes that need some reckoning.</summary>
public static class Rigidbody2DExtensions
{
    private const float TooShort = 0.00001f;

    /// <summary>One push that lets it fly in an arc to a point. Nothing happens when no such arc leads there.</summary>
    public static void JumpTo(this Body body, Vector2 target, float angle)
    {
        Vector2 way = target - body.Owner.Place;
        float steep = float.DegreesToRadians(angle), rise = MathF.Tan(steep), distance = Math.Abs(way.X);
        float gravity = Stage.Current.Physics.Gravity.Length();
        float speed = MathF.Sqrt(gravity * (distance + way.Y / rise) / MathF.Sin(2 * steep));
        if (float.IsFinite(speed))
            body.Push(body.Mass * speed * Normalize(new Vector2(way.X, distance * rise)));
    }

    /// <summary>Weaker with distance; beyond the radius it pulls.</summary>
    public static void AddExplosionForce(this Body body, float force, Vector3 position, float radius)
    {
        Vector3 way = body.Owner.Position - position;
        float distance = way.Length();
        if (distance > TooShort)
            body.AddForce((1 - distance / radius) * force * new Vector2(way.X, way.Y) / distance);
    }

    private static Vector2 Normalize(Vector2 v) => v.Length() > TooShort ? Vector2.Normalize(v) : default;
}
