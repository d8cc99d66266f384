using System.Numerics;

namespace Leaflock.Host;

/// <summary>An area with points and texture places of its own: water, floors, painted ground.</summary>
public sealed class Surface : Visual, ITextured
{
    private Vertex[] _corners = [];

    public Mesh? Mesh { get; set; }

    /// <summary>Repeated over the area; none fills it with the tint.</summary>
    public Picture? Texture { get; set => field = value?.Repeating; }

    public Vector2 TextureShift { get; set; }

    public override Rect LocalBounds => Mesh?.Bounds ?? default;

    protected internal override void Draw(DrawList list)
    {
        if (Mesh is not { Triangles.Count: > 0 } mesh)
            return;

        if (_corners.Length < mesh.Points.Count)
            _corners = new Vertex[mesh.Points.Count];

        // Only the rest counts: after hours the sum would be too coarse to move smoothly.
        Vector2 shift = TextureShift - Floor(TextureShift);
        Matrix3x2 place = Owner.Flat;
        uint color = Vertex.Pack(Tint);
        for (int i = 0; i < mesh.Points.Count; i++)
        {
            Vector2 texture = mesh.TexturePlaces[i] + shift;
            _corners[i] = new Vertex(Vector2.Transform(mesh.Points[i], place), texture with { Y = 1 - texture.Y }, color);
        }

        list.Triangles(_corners.AsSpan(0, mesh.Points.Count), mesh.Corners, Texture);
    }

    private static Vector2 Floor(Vector2 v) => new(MathF.Floor(v.X), MathF.Floor(v.Y));
}
