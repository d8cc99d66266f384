using System.Numerics;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>One of the lanes on the river: where things come in, how large they are there, and before what they are drawn.</summary>
public sealed class MoveLine
{
    internal SceneObject spawnPoint = null!;
    internal float scale = 1;
    internal int sortingOrder;

    public Vector2 GetSpawnPoint => spawnPoint.Place;
    public float GetScale => scale;
    public int GetSortingOrder => sortingOrder;
}
