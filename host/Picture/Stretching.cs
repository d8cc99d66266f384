using System.Numerics;

namespace Leaflock.Host;

/// <summary>Lays a picture over a rectangle that has another size.</summary>
internal static class Stretching
{
    /// <summary>The corners keep their size, the edges grow along themselves, the middle both ways.</summary>
    public static void Slice(DrawList list, Picture picture, in AtlasCell cell, Rect over, in Matrix3x2 place, uint color)
    {
        Rect whole = picture.Bounds.Width > 0 ? picture.Bounds : cell.Bounds;
        Vector4 border = picture.Slices / 100;
        if (border == default)
        {
            list.Quad(over, Texture(cell, whole), place, color);
            return;
        }

        // Too small for both borders: they share what there is.
        float shrinkX = Math.Min(1, over.Width / Math.Max(1e-6f, border.X + border.Z));
        float shrinkY = Math.Min(1, over.Height / Math.Max(1e-6f, border.Y + border.W));
        Span<float> fromX = [whole.Min.X, whole.Min.X + border.X, whole.Max.X - border.Z, whole.Max.X];
        Span<float> fromY = [whole.Min.Y, whole.Min.Y + border.W, whole.Max.Y - border.Y, whole.Max.Y];
        Span<float> toX = [over.Min.X, over.Min.X + border.X * shrinkX, over.Max.X - border.Z * shrinkX, over.Max.X];
        Span<float> toY = [over.Min.Y, over.Min.Y + border.W * shrinkY, over.Max.Y - border.Y * shrinkY, over.Max.Y];

        for (int y = 0; y < 3; y++)
            for (int x = 0; x < 3; x++)
            {
                Rect target = new(toX[x], toY[y], toX[x + 1] - toX[x], toY[y + 1] - toY[y]);
                if (target.Width > 1e-5f && target.Height > 1e-5f)
                    list.Quad(target, Texture(cell, new Rect(fromX[x], fromY[y], fromX[x + 1] - fromX[x], fromY[y + 1] - fromY[y])), place, color);
            }
    }

    /// <summary>Whole tiles from the lower left; the last ones are cut.</summary>
    public static void Tile(DrawList list, Picture picture, in AtlasCell cell, Rect over, in Matrix3x2 place, uint color)
    {
        Rect whole = picture.Bounds;
        if (whole.Width <= 0 || whole.Height <= 0)
            return;

        for (float y = over.Min.Y; y < over.Max.Y - 1e-4f; y += whole.Height)
            for (float x = over.Min.X; x < over.Max.X - 1e-4f; x += whole.Width)
            {
                Vector2 size = Vector2.Min(whole.Size, over.Max - new Vector2(x, y));
                list.Quad(new Rect(new Vector2(x, y), size), Texture(cell, whole with { Size = size }), place, color);
            }
    }

    /// <summary>The part of the page that shows a part of the picture.</summary>
    private static Rect Texture(in AtlasCell cell, Rect part)
    {
        Vector2 scale = cell.Texture.Size / cell.Bounds.Size;
        return new Rect(
            cell.Texture.Min + new Vector2(part.Min.X - cell.Bounds.Min.X, cell.Bounds.Max.Y - part.Max.Y) * scale,
            part.Size * scale);
    }
}
