using System.Numerics;

namespace Leaflock.Host;

public enum FillKind { None, Right, Left, Up, Down, Round }

/// <summary>A picture in the interface: whole, stretched between its borders, or filled up to an amount.</summary>
public sealed class Image : Element
{
    public Image() { }

    public Image(string picture) => Picture = Pictures.Get(picture);

    /// <summary>None fills the rectangle with the tint.</summary>
    public Picture? Picture { get; set; }

    /// <summary>Keeps the picture's proportions within the rectangle.</summary>
    public bool KeepAspect { get; set; }

    /// <summary>Round fills clockwise from the top.</summary>
    public FillKind Fill { get; set; }

    public float FillAmount { get; set; } = 1;

    /// <summary>A hole for the spotlight: middle and size in canvas pixels; 0 leaves none.</summary>
    public Rect Hole { get; set; }

    public Picture? HoleShape { get; set; }

    /// <summary>Touches pass where the picture is (nearly) transparent, and through the hole.</summary>
    public bool OnlyOpaqueCatches { get; set; }

    /// <summary>Makes the rectangle as large as the picture.</summary>
    public void SetNativeSize() => throw new NotImplementedException();

    protected internal override void Draw(DrawList list) => throw new NotImplementedException();
}
