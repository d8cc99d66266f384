using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>A place at a rock where a monster may come up.</summary>
public sealed class SpawnPoint
{
    internal SceneObject point = null!;
    internal float rotation;
    internal float scale = 1;

    public Vector3 GetSpawnPoint => point.Position;
    public float GetRotation => rotation;
    public float GetScale => scale;
}
