using System.Numerics;

namespace Leaflock.Host;

/// <summary>One touched collider and where.</summary>
public readonly record struct Hit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);
