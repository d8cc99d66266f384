using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// Points and the triangles between them, three numbers of points for each. Texture places count over the picture from
/// its lower left corner, and begin again beyond 0 to 1.
/// </summary>
public sealed class Mesh
{
    private readonly ushort[] _corners;

    /// <param name="texturePlaces">One for each point; without them the texture's lower left pixel colours all.</param>
    public Mesh(Vector2[] points, int[] triangles, Vector2[]? texturePlaces = null)
    {
        if (triangles.Length % 3 != 0 || Array.Exists(triangles, at => at < 0 || at >= points.Length) || points.Length > ushort.MaxValue)
            throw new ArgumentException("Triangles need three points each, and only such as there are");
        if (texturePlaces is not null && texturePlaces.Length != points.Length)
            throw new ArgumentException("Each point needs a texture place");

        (Points, Triangles, TexturePlaces) = (points, triangles, texturePlaces ?? new Vector2[points.Length]);
        _corners = Array.ConvertAll(triangles, static at => (ushort)at);
        if (points.Length > 0)
            Bounds = Rect.Between(points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
    }

    public IReadOnlyList<Vector2> Points { get; }
    public IReadOnlyList<int> Triangles { get; }
    public IReadOnlyList<Vector2> TexturePlaces { get; }
    public Rect Bounds { get; }

    internal ReadOnlySpan<ushort> Corners => _corners;
}
