using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lays a texture over the area as well, once over each piece of that size.</summary>
public sealed class ColliderToMeshGeneratorUV : ColliderToMeshGenerator
{
    internal float _uvMaxSizeX = 1;
    internal float _uvMaxSizeY = 1;
    internal Vector2 _uvOffSet;

    protected override void GenerateMeshFromCollider() => Show(point => new Vector2(Share(point.X, _uvMaxSizeX), Share(point.Y, _uvMaxSizeY)) + _uvOffSet);

    private static float Share(float place, float size) => size == 0 ? 0 : place / size;
}
