using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// A bright stripe across a picture: strength 0 to 1, place 0 to 1 on its way from left to right, width as a share of the picture.
/// </summary>
public readonly record struct Shine(float Strength, float Place, float Width = 0.16f);

/// <summary>A slanted bright stripe on a picture: the picture itself added once more, so that it never leaves its outline.</summary>
internal static class Shining
{
    private const float Slant = 0.12f;

    private static readonly ushort[] _indices = [0, 1, 3, 0, 3, 2, 2, 3, 5, 2, 5, 4];

    public static void Draw(DrawList list, in AtlasCell cell, in Matrix3x2 place, in Shine shine)
    {
        // From just outside on the left to just outside on the right.
        (float strength, float at, float width) = shine;
        float middle = -width - Slant + at * (1 + 2 * (width + Slant));
        uint bright = Vertex.Pack(new Color(strength, strength, strength, 1)) & 0xffffff;

        Span<Vertex> corners = stackalloc Vertex[6];
        for (int i = 0; i < 3; i++)
        {
            float x = middle + (i - 1) * width;
            corners[2 * i] = Corner(cell, place, x - Slant, 0, i == 1 ? bright : 0);
            corners[2 * i + 1] = Corner(cell, place, x + Slant, 1, i == 1 ? bright : 0);
        }

        list.Begin(cell.Page, Blend.Add);
        list.Mesh(corners, _indices);
    }

    private static Vertex Corner(in AtlasCell cell, in Matrix3x2 place, float x, float y, uint color)
    {
        x = Math.Clamp(x, 0, 1);
        return new Vertex(
            Vector2.Transform(cell.Bounds.Min + new Vector2(x, y) * cell.Bounds.Size, place),
            cell.Texture.Min + new Vector2(x, 1 - y) * cell.Texture.Size, color);
    }
}
