/*
 * Draws a filled sector as a fan of triangles round the middle of the shape, its outer corners on
 * the edge of the rectangle. Corners are first made in shares of the shape from 0 to 1, which
 * serve as texture places too. These are moved into the picture's cell just before the mesh is
 * handed to the list.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Draws a picture like the face of a clock: from the top, clockwise, up to an amount.</summary>
internal static class RoundFill
{
    public static void Draw(DrawList list, Picture? picture, Rect shape, float amount, in Matrix3x2 place, Color color)
    {
        Rect texture = default;
        int page = -1;
        if (picture is not null)
        {
            if (list.Find(picture, Matrix3x2.CreateScale(shape.Size / picture.Bounds.Size) * place) is not { } cell)
                return;
            (texture, page) = (cell.Texture, cell.Page);
        }

        // Round the edge: the top middle, the corners that were passed, and the hand's end.
        Span<Vertex> corners = stackalloc Vertex[7];
        // The middle, the top, four corners and the hand's end make seven points at most, and so
        // five triangles of three indices.
        Span<ushort> indices = stackalloc ushort[15];
        uint packed = Vertex.Pack(color);
        int count = 0;
        corners[count++] = Corner(new Vector2(0.5f), shape, place, packed);
        corners[count++] = Corner(new Vector2(0.5f, 1), shape, place, packed);
        ReadOnlySpan<Vector2> edge = [new(1, 1), new(1, 0), new(0, 0), new(0, 1)];
        // The corners lie at 0.125, 0.375, 0.625 and 0.875 of the turn; an amount of 0.5 passes
        // two.
        for (int i = 0; i < 4 && amount > 0.125f + i * 0.25f; i++)
            corners[count++] = Corner(edge[i], shape, place, packed);

        (float sin, float cos) = MathF.SinCos(amount * MathF.Tau);
        Vector2 hand = new(sin, cos);
        // Dividing by the larger part stretches the hand from a circle to the edge: at 0.25 it is
        // (1, 0) and ends at (1, 0.5).
        corners[count++] = Corner(new Vector2(0.5f) + hand / (2 * Math.Max(Math.Abs(sin), Math.Abs(cos))), shape, place, packed);

        int used = 0;
        for (ushort i = 2; i < count; i++)
        {
            indices[used++] = 0;
            indices[used++] = (ushort)(i - 1);
            indices[used++] = i;
        }

        foreach (ref Vertex corner in corners[..count])
            corner.Texture = texture.Min + corner.Texture * texture.Size;
        list.Begin(page, Blend.Normal);
        list.Mesh(corners[..count], indices[..used]);
    }

    /// <summary>
    /// The share counts y up but the texture down, hence 1 - share.Y.
    /// </summary>
    private static Vertex Corner(Vector2 share, Rect shape, in Matrix3x2 place, uint color) =>
        new(Vector2.Transform(shape.Min + share * shape.Size, place), new Vector2(share.X, 1 - share.Y), color);
}
