namespace Leaflock.Host;

/// <summary>A polygon that walkers go round: a sofa's footprint.</summary>
public sealed class FloorBlock : FloorPart;
