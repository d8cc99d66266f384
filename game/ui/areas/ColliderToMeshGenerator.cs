using System.Numerics;

namespace Leaflock.Game;

/// <summary>Shows the area within an outline that was drawn as a collider. The collider itself may be switched off.</summary>
public class ColliderToMeshGenerator : Component
{
    protected PolygonCollider? polygonCollider;
    protected Surface? meshFilter;

    /// <summary>After the outline has changed.</summary>
    public void UpdateMesh()
    {
        polygonCollider = Owner.Get<PolygonCollider>();
        meshFilter = Owner.Get<Surface>();
        if (polygonCollider is not null && meshFilter is not null)
            GenerateMeshFromCollider();
    }

    public int[] Triangulate(Vector3[] points) => Triangulator.Triangulate(ConvertToVector2(points));

    public Vector2[] ConvertToVector2(Vector3[] points) => Array.ConvertAll(points, static point => new Vector2(point.X, point.Y));

    protected virtual void GenerateMeshFromCollider() => Show(null);

    /// <summary>An outline of fewer than three points has no area.</summary>
    protected void Show(Func<Vector2, Vector2>? texturePlaceOf)
    {
        // A copy: the outline may be changed later, and the mesh only when that is asked for.
        Vector2[] outline = [.. polygonCollider!.Outline];
        meshFilter!.Mesh = outline.Length < 3
            ? null
            : new Mesh(outline, Triangulator.Triangulate(outline), texturePlaceOf is null ? null : [.. outline.Select(texturePlaceOf)]);
    }

    protected override void OnEnabled() => UpdateMesh();
}
