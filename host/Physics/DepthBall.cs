using System.Numerics;

namespace Leaflock.Host;

/// <summary>A ball that also flies into the picture: a mere point with a mass and a radius. It meets <see cref="DepthZone"/>s.</summary>
public sealed class DepthBall : Component
{
    private readonly List<DepthZone> _inside = [];

    public float Radius { get; set; } = 0.5f;
    public float Mass { get; set; } = 1;

    /// <summary>Share of the usual gravity.</summary>
    public float Gravity { get; set; } = 1;

    public bool IsKinematic { get; set; }
    public Vector3 Velocity { get; set; }

    /// <summary>Raised once for each zone that it gets into.</summary>
    public event Action<DepthZone>? OnEntered;

    public void Push(Vector3 impulse) => Velocity += impulse / Mass;

    protected internal override void OnPhysicsStep()
    {
        const float Seconds = (float)Clock.PhysicsStep;
        Vector3 from = Owner.Position;
        if (!IsKinematic)
        {
            Velocity += new Vector3(Owner.Stage!.Physics.Gravity, 0) * Gravity * Seconds;
            Owner.Position = from + Velocity * Seconds;
        }

        Meet(from, Owner.Position);
    }

    protected internal override void OnDisabled() => _inside.Clear();

    private void Meet(Vector3 from, Vector3 to)
    {
        List<DepthZone> zones = Owner.Stage!.Physics.DepthZones;
        _inside.RemoveAll(static zone => !zone.IsRunning);
        for (int i = zones.Count - 1; i >= 0 && IsRunning; i--)
        {
            DepthZone zone = zones[i];
            bool wasInside = _inside.Contains(zone);
            if (zone.IsDestroyed || zone.Meets(from, to, Radius) == wasInside)
                continue;

            if (wasInside)
            {
                _inside.Remove(zone);
                continue;
            }

            _inside.Add(zone);
            OnEntered?.Invoke(zone);

            // The listener may have switched off several at once.
            i = Math.Min(i, zones.Count);
        }
    }
}
