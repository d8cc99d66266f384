/*
 * Turns floor outlines into a triangle mesh on which a walker counts as a mere point, and answers
 * where a point lies and what borders what. Bake runs the whole chain: outlines are merged, shrunk
 * or grown, subtracted and triangulated, then the triangles are linked by shared sides and grouped
 * into islands. Each step reads what the one before it stored. Triangles are plain numbers:
 * triangle t has its corners and neighbours at 3t to 3t + 2, and FloorSearch goes from one to the
 * next by Neighbour and Side.
 */
using System.Numerics;
using Clipper2Lib;

namespace Leaflock.Host;

/// <summary>The walkable floor as triangles that know their neighbours.</summary>
internal sealed class FloorMesh
{
    /// <summary>
    /// Clipper's 64-bit paths hold whole numbers, so places are multiplied by this on the way in
    /// and divided on the way out. Corners therefore lie on a grid of 0.001 units.
    /// </summary>
    private const float Fine = 1000;

    private readonly List<Vector2> _corners = [];
    /// <summary>
    /// Indices into _corners, three a triangle, in an order for which Cross isn't negative. Find,
    /// Connect and Room rely on that order.
    /// </summary>
    private readonly List<int> _triangles = [];
    /// <summary>
    /// Only sides without a neighbour, which is enough for LocateEdge: from outside, the nearest
    /// floor lies on its border.
    /// </summary>
    private readonly List<(Vector2 A, Vector2 B, int Triangle)> _edges = [];
    private int[] _neighbours = [];
    /// <summary>
    /// An island is numbered by its lowest triangle, so the numbers have gaps.
    /// </summary>
    private int[] _islands = [];

    /// <summary>Of each island, at its number, as a part of the largest one's.</summary>
    private float[] _rooms = [];

    public int Count => _islands.Length;

    public void Bake(List<FloorPart> areas, List<FloorPart> blocks, float radius)
    {
        Clear();
        // Merged before it shrinks: two areas that touch would otherwise both draw back and leave
        // a gap of twice the radius between them.
        Paths64 walkable = Clipper.InflatePaths(Union(areas), -radius * Fine, JoinType.Miter, EndType.Polygon);
        Paths64 taken = Clipper.InflatePaths(Union(blocks), radius * Fine, JoinType.Square, EndType.Polygon);
        // The tolerance is in fine steps: 2 means 0.002 units.
        Paths64 free = Clipper.SimplifyPaths(Clipper.Difference(walkable, taken, FillRule.NonZero), 2, true);
        // The mesh stays empty then: Count is 0, and the searches answer -1.
        if (free.Count == 0)
            return;

        if (Clipper.Triangulate(free, out Paths64 triangles, true) != TriangulateResult.success)
        {
            Log.Error("The floor can't be divided into triangles: nobody can walk until it changes");
            return;
        }

        AddTriangles(triangles);
        Connect();
        FindIslands();
    }

    public int Island(int triangle) => _islands[triangle];

    public float RoomAround(int triangle) => _rooms[_islands[triangle]];

    public int Neighbour(int triangle, int side) => _neighbours[triangle * 3 + side];

    /// <summary>The ends of a triangle's side, counter-clockwise.</summary>
    public (Vector2 A, Vector2 B) Side(int triangle, int side) =>
        (_corners[_triangles[triangle * 3 + side]], _corners[_triangles[triangle * 3 + (side + 1) % 3]]);

    /// <summary>The triangle in which a point lies, or -1.</summary>
    public int Find(Vector2 point)
    {
        for (int i = 0; i < Count; i++)
        {
            Vector2 a = _corners[_triangles[i * 3]], b = _corners[_triangles[i * 3 + 1]], c = _corners[_triangles[i * 3 + 2]];
            // Cross is the side's length times the distance from it, so beside a side of 2 units a
            // point may lie 0.00005 outside. Without this, rounding could lose points on a shared
            // side; there the lower triangle wins.
            const float Edge = -1e-4f;
            if (Cross(a, b, point) >= Edge && Cross(b, c, point) >= Edge && Cross(c, a, point) >= Edge)
                return i;
        }

        return -1;
    }

    /// <summary>Moves a point onto the nearest floor, of one island when asked, and tells the triangle; -1 when there is none.</summary>
    public int Locate(ref Vector2 point, int island = -1)
    {
        int found = Find(point);
        // A point on the wrong island counts as off the floor and is moved to the border of the
        // island asked for.
        return found >= 0 && (island < 0 || _islands[found] == island) ? found : LocateEdge(ref point, island);
    }

    public int LocateEdge(ref Vector2 point, int island = -1)
    {
        // The point is overwritten by each better candidate, while distances must still be
        // measured from where it was.
        Vector2 asked = point;
        int found = -1;
        float shortest = float.MaxValue;
        foreach ((Vector2 a, Vector2 b, int triangle) in _edges)
        {
            if (island >= 0 && _islands[triangle] != island)
                continue;

            Vector2 closest = Outlines.ClosestOnLine(a, b, asked);
            float distance = Vector2.DistanceSquared(closest, asked);
            if (distance >= shortest)
                continue;

            (shortest, point, found) = (distance, closest, triangle);
        }

        return found;
    }

    public static float Cross(Vector2 a, Vector2 b, Vector2 c) => Outlines.Cross(b - a, c - a);

    private static Paths64 Union(List<FloorPart> parts)
    {
        Paths64 outlines = [];
        foreach (FloorPart part in parts)
        {
            Matrix3x2 place = part.Owner.Flat;
            Path64 outline = new(part.Outline.Length);
            foreach (Vector2 corner in part.Outline)
            {
                Vector2 world = Vector2.Transform(corner, place) * Fine;
                outline.Add(new Point64(world.X, world.Y));
            }

            // Mirrored furniture turns its outline round; a hole would be the result.
            if (!Clipper.IsPositive(outline))
                outline.Reverse();
            outlines.Add(outline);
        }

        return Clipper.Union(outlines, FillRule.NonZero);
    }

    private void Clear()
    {
        _corners.Clear();
        _triangles.Clear();
        _edges.Clear();
        _neighbours = _islands = [];
    }

    private void AddTriangles(Paths64 triangles)
    {
        Dictionary<Point64, int> known = [];
        foreach (Path64 triangle in triangles)
        {
            int a = Corner(triangle[0], known), b = Corner(triangle[1], known), c = Corner(triangle[2], known);
            // Swapping two corners reverses the order of a triangle that came clockwise.
            if (Cross(_corners[a], _corners[b], _corners[c]) < 0)
                (b, c) = (c, b);
            _triangles.AddRange([a, b, c]);
        }
    }

    private int Corner(Point64 point, Dictionary<Point64, int> known)
    {
        // Compared as whole numbers, so triangles that meet share one index; Connect finds
        // neighbours by equal indices.
        if (known.TryGetValue(point, out int corner))
            return corner;

        _corners.Add(new Vector2(point.X / Fine, point.Y / Fine));
        return known[point] = _corners.Count - 1;
    }

    private void Connect()
    {
        _neighbours = new int[_triangles.Count];
        Array.Fill(_neighbours, -1);
        Dictionary<(int, int), int> open = [];
        for (int i = 0; i < _neighbours.Length; i++)
        {
            // Side i runs to the next corner of its own triangle: for i = 5, the last side of
            // triangle 1, that is 3 + 6 % 3 = 3, its first corner.
            int from = _triangles[i], to = _triangles[i / 3 * 3 + (i + 1) % 3];
            // Two triangles of the same turn run along their common side in opposite directions,
            // so the partner is stored the other way round.
            if (open.Remove((to, from), out int other))
                (_neighbours[i], _neighbours[other]) = (other / 3, i / 3);
            else
                open[(from, to)] = i;
        }

        foreach (((int from, int to), int side) in open)
            _edges.Add((_corners[from], _corners[to], side / 3));
    }

    private void FindIslands()
    {
        // Comes before the rooms, whose size is taken from Count and so from this array.
        _islands = new int[_triangles.Count / 3];
        Array.Fill(_islands, -1);
        _rooms = new float[Count];
        Stack<int> open = [];
        for (int start = 0; start < Count; start++)
        {
            if (_islands[start] >= 0)
                continue;

            _islands[start] = start;
            open.Push(start);
            while (open.TryPop(out int triangle))
            {
                _rooms[start] += Room(triangle);
                for (int side = 0; side < 3; side++)
                    if (Neighbour(triangle, side) is >= 0 and int next && _islands[next] < 0)
                    {
                        // Marked when pushed, not when popped: a triangle reached from two sides
                        // would otherwise add its room twice.
                        _islands[next] = start;
                        open.Push(next);
                    }
            }
        }

        // Rooms of 8 and 2 become 1 and 0.25; that Room gives twice the area cancels out here.
        // DefaultIfEmpty keeps Max from throwing when there are no triangles.
        float most = _rooms.DefaultIfEmpty().Max();
        _rooms = [.. _rooms.Select(room => room / most)];
    }

    /// <summary>Twice its area.</summary>
    private float Room(int triangle) =>
        Cross(_corners[_triangles[triangle * 3]], _corners[_triangles[triangle * 3 + 1]], _corners[_triangles[triangle * 3 + 2]]);
}
