/*
 * Fills the inside of a line's outline with triangles. Draw compares the line's points with the
 * copy kept from the last cut and cuts again only on a difference; tint, place and texture are
 * worked out at each call. The triangles are indices into that copy, so points and indices must be
 * replaced together.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Leaflock.Host;

/// <summary>The area within a line, cut into triangles anew only when its points changed.</summary>
internal sealed class AreaShape
{
    private readonly List<Vector2> _known = [];
    private readonly List<int> _left = [];
    private readonly List<ushort> _indices = [];
    private Vertex[] _corners = [];

    public void Draw(DrawList list, Line line, in Matrix3x2 place)
    {
        if (!IsKnown(line.Points))
            Cut(line.Points);
        if (_indices.Count == 0)
            return;

        uint color = Vertex.Pack(line.Tint);
        Rect around = line.LocalBounds;
        for (int i = 0; i < _known.Count; i++)
        {
            // The bounds reach past the points by half the line's width: a unit square with width
            // 0.05 has its lower left corner at 0.025 / 1.05, about 0.024. The height is turned
            // over because texture places count from the top.
            Vector2 share = (_known[i] - around.Min) / around.Size;
            _corners[i] = new Vertex(Vector2.Transform(_known[i], place), new Vector2(share.X, 1 - share.Y), color);
        }

        list.Triangles(_corners.AsSpan(0, _known.Count), CollectionsMarshal.AsSpan(_indices), line.Texture);
    }

    private bool IsKnown(List<Vector2> points)
    {
        if (points.Count != _known.Count)
            return false;
        for (int i = 0; i < points.Count; i++)
            if (points[i] != _known[i])
                return false;
        return true;
    }

    /// <summary>Cuts off one convex corner after the other in which no other point lies.</summary>
    private void Cut(List<Vector2> points)
    {
        _known.Clear();
        _known.AddRange(points);
        _indices.Clear();
        _left.Clear();
        if (_corners.Length < points.Count)
            _corners = new Vertex[points.Count];
        for (int i = 0; i < points.Count; i++)
            _left.Add(i);
        if (Outlines.Area(CollectionsMarshal.AsSpan(_known)) < 0)
            _left.Reverse();

        // An outline that crosses itself has no such corner at some time; any will do then.
        for (int at = 0, failed = 0; _left.Count > 2; at++)
        {
            at %= _left.Count;
            // After a full round of failures the corner is cut anyway, so the loop ends. n points
            // give n - 2 triangles: a convex square gives 3,0,1 and 1,2,3.
            if (!IsEar(at) && failed++ < _left.Count)
                continue;

            failed = 0;
            _indices.Add((ushort)Left(at - 1));
            _indices.Add((ushort)Left(at));
            _indices.Add((ushort)Left(at + 1));
            _left.RemoveAt(at);
        }
    }

    private int Left(int at) => _left[(at + _left.Count) % _left.Count];

    private bool IsEar(int at)
    {
        Vector2 a = _known[Left(at - 1)], b = _known[Left(at)], c = _known[Left(at + 1)];
        // A right turn or a straight run is no convex corner; this relies on the order that Cut
        // has set up.
        if (Outlines.Cross(b - a, c - b) <= 0)
            return false;

        // Skips the three corners themselves. Points on an edge count as inside, but twins of the
        // two neighbours don't block.
        for (int i = 2; i < _left.Count - 1; i++)
        {
            Vector2 point = _known[Left(at + i)];
            if (point != a && point != c
                && Outlines.Cross(b - a, point - a) >= 0 && Outlines.Cross(c - b, point - b) >= 0 && Outlines.Cross(a - c, point - c) >= 0)
                return false;
        }

        return true;
    }
}
