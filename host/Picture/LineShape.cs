/*
 * Turns a line into a strip of quads, one for each piece between neighbouring points, and hands
 * them to the draw list. AddEnd places the two corners at either end of a piece, and Side gives
 * the direction and length of their offset. With a tiling, LayAlong then rewrites the texture
 * places that AddEnd has set, so it must run after it.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>The ribbon of a line: two corners at each point, mitred so that its bends have no gaps.</summary>
internal sealed class LineShape
{
    /// <summary>
    /// In half widths. A right-angled bend needs 1 / 0.707 = 1.41; the limit takes hold once the
    /// line turns by more than about 133 degrees, where the tip would shoot far out.
    /// </summary>
    private const float SharpestMitre = 2.5f;

    private Vertex[] _corners = [];
    private ushort[] _indices = [];

    public void Draw(DrawList list, Line line, in Matrix3x2 place)
    {
        int pieces = line.Closed ? line.Points.Count : line.Points.Count - 1;
        if (pieces < 1 || line.Points.Count < 2)
            return;

        if (_corners.Length < pieces * 4)
            (_corners, _indices) = (new Vertex[pieces * 4], new ushort[pieces * 6]);
        for (int i = 0; i < pieces; i++)
        {
            AddEnd(line, place, i, i, pieces, i * 4);
            AddEnd(line, place, i, i + 1, pieces, i * 4 + 2);
            AddTriangles(i);
        }

        if (line.Tiling is { } tiling)
            LayAlong(line, pieces, tiling);
        list.Triangles(_corners.AsSpan(0, pieces * 4), _indices.AsSpan(0, pieces * 6), line.Tiling is null ? line.Texture : line.Texture?.Repeating);
    }

    private void AddEnd(Line line, in Matrix3x2 place, int piece, int point, int pieces, int at)
    {
        // On a closed line the last end lies on the first point again but has share 1, so it gets
        // the end's width and tint.
        float share = (float)point / pieces;
        float width = line.Width + ((line.EndWidth ?? line.Width) - line.Width) * share;
        uint color = Vertex.Pack(line.EndTint is { } end ? Color.Mix(line.Tint, end, share) : line.Tint);
        Vector2 middle = line.Points[point % line.Points.Count], side = Side(line, point) * (width / 2);
        float along = point == piece ? 0 : 1;
        _corners[at] = new Vertex(Vector2.Transform(middle + side, place), new Vector2(along, 0), color);
        _corners[at + 1] = new Vertex(Vector2.Transform(middle - side, place), new Vector2(along, 1), color);
    }

    /// <summary>The texture runs through all bends at an even pace.</summary>
    private void LayAlong(Line line, int pieces, Vector2 tiling)
    {
        float whole = 0, passed = 0;
        for (int i = 0; i < pieces; i++)
            whole += LengthOf(line, i);
        for (int i = 0; i < pieces; i++)
        {
            float start = passed;
            passed += LengthOf(line, i);
            // Whole repeats look alike, so the fraction is enough: 7.25 becomes 0.25, and -0.25
            // becomes 0.75.
            Vector2 shift = line.TextureShift - new Vector2(MathF.Floor(line.TextureShift.X), MathF.Floor(line.TextureShift.Y));
            for (int corner = i * 4; corner < i * 4 + 4; corner++)
            {
                // Pieces of 1 and 3 units with a tiling of 2 run from 0 to 0.5 and from 0.5 to 2.
                // The lower limit avoids dividing by zero when all points coincide.
                float along = (corner % 4 < 2 ? start : passed) / Math.Max(1e-6f, whole), across = _corners[corner].Texture.Y;
                _corners[corner].Texture = new Vector2(along * tiling.X + shift.X, across * tiling.Y - shift.Y);
            }
        }
    }

    private static float LengthOf(Line line, int piece) => Vector2.Distance(line.Points[piece], line.Points[(piece + 1) % line.Points.Count]);

    private void AddTriangles(int piece)
    {
        int corner = piece * 4, at = piece * 6;
        // Corners 0 and 1 are left and right at the start, 2 and 3 at the end: triangles 0,1,2 and
        // 1,3,2.
        _indices[at] = (ushort)corner;
        _indices[at + 1] = _indices[at + 3] = (ushort)(corner + 1);
        _indices[at + 2] = _indices[at + 5] = (ushort)(corner + 2);
        _indices[at + 4] = (ushort)(corner + 3);
    }

    /// <summary>To the left of the line, longer where it bends.</summary>
    private static Vector2 Side(Line line, int point)
    {
        int count = line.Points.Count;
        Vector2 here = line.Points[point % count];
        bool isFirst = point == 0 && !line.Closed, isLast = point == count - 1 && !line.Closed;
        Vector2 before = isFirst ? default : Left(line.Points[(point + count - 1) % count], here);
        Vector2 after = isLast ? default : Left(here, line.Points[(point + 1) % count]);
        Vector2 sum = before + after;
        // Where the line turns straight back, or has no direction, the sides cancel out and their
        // sum can't be normalised.
        if (sum.LengthSquared() < 1e-6f)
            return before;

        Vector2 middle = Vector2.Normalize(sum);
        float lean = Vector2.Dot(middle, after == default ? before : after);
        return middle * Math.Min(SharpestMitre, 1 / Math.Max(0.01f, lean));
    }

    private static Vector2 Left(Vector2 from, Vector2 to)
    {
        Vector2 way = to - from;
        // Coinciding points have no direction; zero lets the other neighbour decide in Side.
        return way.LengthSquared() < 1e-12f ? default : Vector2.Normalize(new Vector2(-way.Y, way.X));
    }
}
