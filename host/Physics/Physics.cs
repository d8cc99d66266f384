using System.Numerics;

namespace Leaflock.Host;

/// <summary>One touched collider and where.</summary>
public readonly record struct Hit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);

/// <summary>Colliders, bodies and questions about them. Hits come topmost drawn first.</summary>
public sealed class Physics
{
    internal void Step(float seconds) { }

    public Vector2 Gravity { get; set; } = new(0, -9.81f);

    /// <summary>By default all layers collide.</summary>
    public void SetCollision(string layerA, string layerB, bool collide) => throw new NotImplementedException();

    /// <summary>The topmost drawn collider at a point of the world.</summary>
    public Collider? At(Vector2 point, int layers = Layers.All) => throw new NotImplementedException();

    /// <summary>All at a point, topmost first. The list is filled anew.</summary>
    public void At(Vector2 point, List<Collider> into, int layers = Layers.All) => throw new NotImplementedException();

    /// <summary>All whose bounds and outline touch the circle, topmost first.</summary>
    public void Near(Vector2 point, float radius, List<Collider> into, int layers = Layers.All) => throw new NotImplementedException();

    /// <summary>The first hit on the way; what the start lies in counts.</summary>
    public Hit? Ray(Vector2 from, Vector2 direction, float length = 1000, int layers = Layers.All) => throw new NotImplementedException();

    public void Ray(Vector2 from, Vector2 direction, float length, List<Hit> into, int layers = Layers.All) => throw new NotImplementedException();

    /// <summary>Whether two colliders overlap now.</summary>
    public bool Touching(Collider a, Collider b) => throw new NotImplementedException();
}
