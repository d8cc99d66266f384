using System.Numerics;

namespace Leaflock.Host;

public enum TextPlace { Left, Center, Right }

/// <summary>A text. Marks within it: <c>&lt;b&gt;</c>, <c>&lt;color=#ee6c5d&gt;</c>, <c>&lt;size=30&gt;</c> and their ends.</summary>
public sealed class Label : Element
{
    public string Text { get; set; } = "";
    public float FontSize { get; set; } = 28;

    /// <summary>Shrinks the letters down to this size until the text fits; 0 never shrinks.</summary>
    public float SmallestSize { get; set; }

    public bool Wraps { get; set; } = true;
    public TextPlace Horizontal { get; set; } = TextPlace.Center;

    /// <summary>0 bottom, 0.5 middle, 1 top.</summary>
    public float Vertical { get; set; } = 0.5f;

    /// <summary>None draws no outline.</summary>
    public Color Outline { get; set; } = Color.Clear;

    /// <summary>The room that the text takes at its present width.</summary>
    public Vector2 TextSize => throw new NotImplementedException();

    /// <summary>Whether letters leave the rectangle: a fault in any language.</summary>
    public bool IsClipped => throw new NotImplementedException();

    protected internal override void Draw(DrawList list) => throw new NotImplementedException();
}
