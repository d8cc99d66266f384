using System.Numerics;

namespace Leaflock.Host;

/// <summary>A polygon that walkers go round: a sofa's footprint.</summary>
public sealed class FloorBlock : FloorPart
{
    /// <summary>Whether the straight way from one point to another leads over it.</summary>
    public bool IsBetween(Vector2 from, Vector2 to) => Outlines.Touch([Owner.ToLocal(from), Owner.ToLocal(to)], Outline);
}
