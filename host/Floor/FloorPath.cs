using System.Numerics;

namespace Leaflock.Host;

/// <summary>A way over the floor: its corners from start to end. May be kept and filled again.</summary>
public sealed class FloorPath
{
    public List<Vector2> Corners { get; } = [];
    public float Length { get; internal set; }

    /// <summary>False when the goal can't be reached; the corners then lead to the nearest reachable point.</summary>
    public bool IsComplete { get; internal set; }

    internal void Clear()
    {
        Corners.Clear();
        (Length, IsComplete) = (0, false);
    }

    internal void Add(Vector2 corner)
    {
        if (Corners.Count > 0)
        {
            float step = Vector2.Distance(Corners[^1], corner);
            if (step < 1e-5f)
                return;
            Length += step;
        }

        Corners.Add(corner);
    }
}
