namespace Leaflock.Host;

/// <summary>A polygon on which people can walk.</summary>
public sealed class FloorArea : FloorPart;
