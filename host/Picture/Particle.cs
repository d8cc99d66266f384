using System.Numerics;

namespace Leaflock.Host;

/// <summary>One small picture on its way.</summary>
internal struct Particle
{
    public Picture? Picture;
    public Vector2 Place;
    public Vector2 Speed;
    public float Angle;
    public float Spin;
    public float Size;
    public float Age;
    public float Life;
}
