using System.Numerics;

namespace Leaflock.Host;

/// <summary>Pulls the body of its object to a point or to another body like a rubber band: dragging by a finger, ropes.</summary>
public sealed class Spring : Component
{
    public Body? Other { get; set; }

    /// <summary>Where it pulls when there is no other body.</summary>
    public Vector2 Target { get; set; }

    /// <summary>Where it is tied to its own body, in that object's space.</summary>
    public Vector2 Anchor { get; set; }

    /// <summary>Where it is tied to the other body, in that object's space.</summary>
    public Vector2 OtherAnchor { get; set; }

    /// <summary>The distance at which it rests; 0 pulls both ends together.</summary>
    public float Length { get; set; }

    /// <summary>Swings a second.</summary>
    public float Frequency { get; set; } = 5;

    public float Damping { get; set; } = 0.7f;

    protected internal override void OnEnabled() => Owner.Stage!.Physics.Add(this);

    protected internal override void OnDisabled() => Owner.Stage!.Physics.Remove(this);

    /// <summary>One step's pull, found for the end of the step: however stiff, it never swings itself up.</summary>
    internal void Pull(float seconds)
    {
        Body? own = Owner.Get<Body>(), other = Other.Alive();
        if (own is null || Other is not null && other is null || Frequency <= 0)
            return;

        Vector2 from = Owner.ToWorld(Anchor), to = other?.Owner.ToWorld(OtherAnchor) ?? Target;
        float lightness = own.Lightness(from) + (other?.Lightness(to) ?? 0);
        Vector2 way = to - from, speed = (other?.VelocityAt(to) ?? default) - own.VelocityAt(from);
        if (lightness == 0)
            return;

        if (Length > 0)
        {
            // Like a rod: it minds the distance only.
            float distance = Math.Max(1e-5f, way.Length());
            Vector2 axis = way / distance;
            way = axis * (distance - Length);
            speed = axis * Vector2.Dot(speed, axis);
        }

        float turning = MathF.Tau * Frequency, stiffness = turning * turning * seconds, damping = 2 * Damping * turning;
        float softness = seconds * (damping + stiffness);
        Vector2 impulse = (speed * softness + way * stiffness) / (lightness * (1 + softness));
        own.PushAt(impulse, from);
        other?.PushAt(-impulse, to);
    }
}
