using System.Numerics;

namespace Leaflock.Host;

public enum TextPlace { Left, Center, Right }

/// <summary>A text. Marks within it: <c>&lt;b&gt;</c>, <c>&lt;color=#ee6c5d&gt;</c>, <c>&lt;size=30&gt;</c> and their ends.</summary>
public sealed class Label : Element
{
    private readonly TextLayout _layout = new();
    private readonly List<(Glyph Fill, Glyph Outline)> _glyphs = [];
    private (string, float, float, bool, Vector2, TextPlace, bool) _laidOut;
    private float _glyphScale;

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

    /// <summary>Off, everything is shown as it is written.</summary>
    public bool ReadsMarks { get; set; } = true;

    /// <summary>The room that the text takes at its present width.</summary>
    public Vector2 TextSize => LayOut().Size;

    /// <summary>The size of its letters after shrinking.</summary>
    public float ShownSize => LayOut().FontSize;

    /// <summary>Whether letters leave the rectangle: a fault in any language.</summary>
    public bool IsClipped => !LayOut().Fits(Area.Bounds.Size);

    protected internal override void Draw(DrawList list)
    {
        if (string.IsNullOrEmpty(Text))
            return;

        TextLayout layout = LayOut();
        FindGlyphs(layout);
        Rect room = Area.Bounds;
        float free = room.Width - layout.Size.X;
        Vector2 corner = new(
            room.Min.X + Horizontal switch { TextPlace.Left => 0, TextPlace.Right => free, _ => free / 2 },
            room.Min.Y + layout.Size.Y + (room.Height - layout.Size.Y) * Vertical);

        // All outlines first: that of a letter would cover its neighbour.
        if (Outline.A > 0)
            DrawLetters(list, corner, outline: true);
        int first = list.CornerCount;
        DrawLetters(list, corner, outline: false);
        Recolor(list, first);
    }

    private void DrawLetters(DrawList list, Vector2 corner, bool outline)
    {
        Matrix3x2 flat = Owner.Flat;
        for (int i = 0; i < _glyphs.Count; i++)
        {
            (MarkedLetter letter, Vector2 place, float size) = _layout.Placed[i];
            Glyph glyph = outline ? _glyphs[i].Outline : _glyphs[i].Fill;
            Color tint = Shown(outline ? Outline with { A = Outline.A * Tint.A } : letter.Color is { } own ? own with { A = own.A * Tint.A } : Tint);
            float scale = size / glyph.Pixels;
            Matrix3x2 at = new(scale, 0, 0, scale, corner.X + place.X, corner.Y + place.Y);
            list.Picture(glyph, at * flat, tint);
            if (!letter.Bold)
                continue;

            // The only font is a heavy one already; bold is the same letter drawn twice.
            at.M31 += size * 0.035f;
            list.Picture(glyph, at * flat, tint);
        }
    }

    private TextLayout LayOut()
    {
        var wanted = (Text ?? "", FontSize, SmallestSize, Wraps, Area.Bounds.Size, Horizontal, ReadsMarks);
        if (wanted == _laidOut)
            return _layout;

        _laidOut = wanted;
        _glyphScale = 0;
        _layout.Arrange(wanted.Item1, ReadsMarks, FontSize, SmallestSize, Wraps, wanted.Size, Horizontal);
        return _layout;
    }

    /// <summary>Letters are drawn at their size on the window.</summary>
    private void FindGlyphs(TextLayout layout)
    {
        float scale = Area.Canvas?.GlyphScale ?? 1;
        if (scale == _glyphScale)
            return;

        _glyphScale = scale;
        _glyphs.Clear();
        Interfaces interfaces = Owner.Stage!.Interfaces;
        foreach ((MarkedLetter letter, _, float size) in layout.Placed)
        {
            int pixels = Math.Clamp((int)MathF.Round(size * scale), 8, 200);
            _glyphs.Add((interfaces.Glyph(letter.Letter, pixels, outline: false), interfaces.Glyph(letter.Letter, pixels, outline: true)));
        }
    }
}
