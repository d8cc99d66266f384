using System.Numerics;

namespace Leaflock.Host;

/// <summary>Puts the active children of its object side by side or, from the top, below one another.</summary>
public sealed class Stack : Arranger
{
    public bool Vertical { get; set; }
    public float Spacing { get; set; }

    /// <summary>0 start, 0.5 middle, 1 end, on both axes; y counts from the bottom.</summary>
    public Vector2 Align { get; set; } = new(0.5f);

    /// <summary>Gives all children the same share of the whole room.</summary>
    public bool Expands { get; set; }

    /// <summary>Makes all children as high as the row, or as wide as the column.</summary>
    public bool Fills { get; set; }

    private protected override Vector2 Measure(List<Area> children, Vector2 size)
    {
        float length = Length(children);
        return Vertical ? size with { Y = length + PaddingSize.Y } : size with { X = length + PaddingSize.X };
    }

    private protected override void Place(List<Area> children, Rect room)
    {
        float whole = Vertical ? room.Height : room.Width;
        float share = Math.Max(0, (whole - Spacing * (children.Count - 1)) / Math.Max(1, children.Count));
        float free = Expands ? 0 : whole - Length(children);
        float at = free * (Vertical ? 1 - Align.Y : Align.X);
        foreach (Area child in children)
        {
            Vector2 size = child.OwnSize;
            if (Expands)
                size = Vertical ? size with { Y = share } : size with { X = share };
            if (Fills)
                size = Vertical ? size with { X = room.Width } : size with { Y = room.Height };

            Vector2 place = room.Min + (room.Size - size) * Align;
            place = Vertical ? place with { Y = room.Max.Y - at - size.Y } : place with { X = room.Min.X + at };
            child.Cell = new Rect(place, size);
            at += (Vertical ? size.Y : size.X) + Spacing;
        }
    }

    private float Length(List<Area> children)
    {
        float length = Spacing * Math.Max(0, children.Count - 1);
        foreach (Area child in children)
            length += Vertical ? child.OwnSize.Y : child.OwnSize.X;
        return length;
    }
}
