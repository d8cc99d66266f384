namespace Leaflock.Host;

/// <summary>
/// One piece of a person in its colours, or the grown outline that lies below it. Its cell is measured in world units
/// around the joint.
/// </summary>
public sealed class FigurePart(string symbol, RigColours colours, bool outline) : Picture("", default)
{
    public string Symbol { get; } = symbol;
    public RigColours Colours { get; } = colours;
    public bool Outline { get; } = outline;
}
