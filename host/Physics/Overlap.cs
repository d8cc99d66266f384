using System.Numerics;

namespace Leaflock.Host;

/// <summary>How a collider that has run into another gets out of it: in which direction, and how far.</summary>
public readonly record struct Overlap(Vector2 Direction, float Depth)
{
    /// <summary>Two that lie edge to edge still touch.</summary>
    private const float Hair = 1e-3f;

    /// <summary>None when they are apart, or only touch.</summary>
    internal static Overlap? Of(Collider own, Collider other)
    {
        if (!Outlines.Touch(own, other))
            return null;

        Vector2 way = (own.Reach > 0, other.Reach > 0) switch
        {
            (true, true) => Apart(own.Corners[0] - other.Corners[0], own.Reach + other.Reach),
            (true, false) => OutOf(other.Corners, own.Corners[0], own.Reach),
            (false, true) => -OutOf(own.Corners, other.Corners[0], other.Reach),
            _ => Part(own, other),
        };
        float depth = way.Length();
        return depth > 1e-6f ? new Overlap(way / depth, depth) : null;
    }

    private static Vector2 Apart(Vector2 between, float distance)
    {
        float now = between.Length();
        return now < 1e-6f ? new Vector2(0, distance) : between * ((distance - now) / now);
    }

    /// <summary>How a round thing leaves an outline.</summary>
    private static Vector2 OutOf(ReadOnlySpan<Vector2> outline, Vector2 middle, float radius)
    {
        Vector2 way = middle - Outlines.Closest(outline, middle);
        float distance = way.Length();
        if (distance < 1e-6f)
            return default;
        return Outlines.Contains(outline, middle) ? -way * ((distance + radius) / distance) : way * ((radius - distance) / distance);
    }

    /// <summary>Straight out over an edge of either: the shortest such way that really leads out.</summary>
    private static Vector2 Part(Collider own, Collider other)
    {
        Vector2 best = Across(own.Bounds, other.Bounds);
        Try(own, own.Corners, other.Corners, 1, other.Corners, ref best);
        Try(own, other.Corners, own.Corners, -1, other.Corners, ref best);
        return best;
    }

    /// <param name="sign">-1 when the corners are the other's: then the own outline goes the opposite way.</param>
    private static void Try(Collider own, ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> outline, int sign, ReadOnlySpan<Vector2> other, ref Vector2 best)
    {
        float turn = Outlines.Area(outline) < 0 ? -1 : 1;
        for (int i = 0, last = outline.Length - 1; i < outline.Length; last = i++)
        {
            Vector2 edge = outline[i] - outline[last];
            if (edge == default)
                continue;

            Vector2 outwards = Vector2.Normalize(new Vector2(edge.Y, -edge.X)) * turn;
            float depth = 0;
            foreach (Vector2 corner in corners)
                if (Outlines.Contains(outline, corner))
                    depth = Math.Max(depth, Vector2.Dot(outline[i] - corner, outwards));
            if (depth > 0 && depth * depth < best.LengthSquared() && IsOut(own.Corners, outwards * (sign * (depth + Hair)), other))
                best = outwards * (sign * depth);
        }
    }

    private static bool IsOut(ReadOnlySpan<Vector2> own, Vector2 moved, ReadOnlySpan<Vector2> other)
    {
        Span<Vector2> corners = own.Length <= 64 ? stackalloc Vector2[own.Length] : new Vector2[own.Length];
        for (int i = 0; i < own.Length; i++)
            corners[i] = own[i] + moved;
        return !Outlines.Touch(corners, other);
    }

    /// <summary>Past the whole of it, to the nearer side: always leads out.</summary>
    private static Vector2 Across(Rect own, Rect other)
    {
        Vector2 way = own.Center - other.Center, room = (own.Size + other.Size) / 2 - Vector2.Abs(way);
        return room.X < room.Y ? new Vector2(way.X < 0 ? -room.X : room.X, 0) : new Vector2(0, way.Y < 0 ? -room.Y : room.Y);
    }
}
