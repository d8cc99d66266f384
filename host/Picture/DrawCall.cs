using System.Numerics;

namespace Leaflock.Host;

public enum Blend { Normal, Add, Multiply, Screen }

/// <summary>
/// What a run of triangles does with the mask: nothing, write it where its picture is opaque, keep to it, keep out of
/// it, or wipe it (then it has no triangles).
/// </summary>
public enum MaskStep { None, Write, Inside, Outside, Clear }

/// <summary>A run of triangles that share everything but their corners.</summary>
public readonly record struct DrawCall
{
    /// <summary>From the corners' places to the screen, -1 to 1 with y up.</summary>
    public Matrix3x2 View { get; init; }

    /// <summary>-1 for plain colour.</summary>
    public int Page { get; init; }

    public Blend Blend { get; init; }
    public MaskStep Mask { get; init; }

    /// <summary>Pixels of the window from its lower left corner; none draws everywhere.</summary>
    public Rect? Clip { get; init; }

    /// <summary>Colour to fill the clip with. Such a call has no triangles.</summary>
    public Color? Wipe { get; init; }

    public int FirstVertex { get; init; }
    public int FirstIndex { get; init; }
    public int Indices { get; init; }
}
