using System.Numerics;

namespace Leaflock.Game;

/// <summary>Three marks that move along with their furniture.</summary>
public struct TriangleTransform
{
    internal SceneObject point1;
    internal SceneObject point2;
    internal SceneObject point3;
}

/// <summary>Which seats belong to a table, and which food to a chair.</summary>
public sealed class TriangleZoneVisualiser : Component
{
    internal List<TriangleTransform> triangles = [];

    /// <summary>Where they lie right now.</summary>
    public List<Triangle> GetAllTrianglesGlobal() =>
        triangles.ConvertAll(static x => new Triangle(x.point1.Place, x.point2.Place, x.point3.Place));

    public bool IsPositionInTriangle(Vector2 point) => GetAllTrianglesGlobal().Exists(triangle => triangle.IsPositionInTriangle(point));

    /// <summary>The side from the second to the third corner lies outside, so that neighbours don't share a point.</summary>
    public sealed class Triangle(Vector2 point1, Vector2 point2, Vector2 point3)
    {
        public bool IsPositionInTriangle(Vector2 point)
        {
            Vector2 a = point2 - point1, b = point3 - point1, c = point - point1;
            float aa = Vector2.Dot(a, a), ab = Vector2.Dot(a, b), ac = Vector2.Dot(a, c), bb = Vector2.Dot(b, b), bc = Vector2.Dot(b, c);
            float inverse = 1 / (aa * bb - ab * ab);
            float u = (bb * ac - ab * bc) * inverse, v = (aa * bc - ab * ac) * inverse;
            return u >= 0 && v >= 0 && u + v < 1;
        }
    }
}
