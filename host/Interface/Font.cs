using System.Buffers.Binary;

namespace Leaflock.Host;

/// <summary>The measures of the game's one font, read without any drawing library. All lengths are shares of the letter size.</summary>
public static class Font
{
    /// <summary>The font's own lines are loose; texts on buttons want less air.</summary>
    private const float Tight = 0.9f;

    /// <summary>Letters are drawn with a thin round stroke, which makes them a little wider.</summary>
    private const float Stroke = 0.035f;

    private static readonly byte[] _data = Load();
    private static readonly float _unitsPerSize = U16(Table("head") + 18);
    private static readonly int _wideGlyphs = U16(Table("hhea") + 34);
    private static readonly int _widths = Table("hmtx");
    private static readonly int _letters = FindLetters();

    /// <summary>From the base line to the top of a line.</summary>
    public static float Ascent { get; } = (short)U16(Table("hhea") + 4) / _unitsPerSize * Tight;

    /// <summary>From the base line down to the bottom of a line.</summary>
    public static float Descent { get; } = -(short)U16(Table("hhea") + 6) / _unitsPerSize * Tight;

    public static float LineHeight => Ascent + Descent;

    public static bool Has(char letter) => letter is '\n' || GlyphOf(letter) != 0;

    /// <summary>How far the pen moves.</summary>
    public static float Advance(char letter) =>
        U16(_widths + 4 * Math.Min(GlyphOf(letter), _wideGlyphs - 1)) / _unitsPerSize + Stroke;

    private static byte[] Load()
    {
        using Stream stream = typeof(Font).Assembly.GetManifestResourceStream("ui.ttf")
            ?? throw new InvalidOperationException("The program was built without its font");
        byte[] data = new byte[stream.Length];
        stream.ReadExactly(data);
        return data;
    }

    private static int Table(string name)
    {
        for (int i = 0, at = 12; i < U16(4); i++, at += 16)
            if (name[0] == _data[at] && name[1] == _data[at + 1] && name[2] == _data[at + 2] && name[3] == _data[at + 3])
                return S32(at + 8);
        throw new InvalidOperationException($"The font has no table {name}");
    }

    /// <summary>The table that leads from letters of the basic plane to glyphs (format 4).</summary>
    private static int FindLetters()
    {
        int map = Table("cmap");
        for (int i = 0; i < U16(map + 2); i++)
        {
            int at = map + S32(map + 8 + 8 * i);
            if (U16(at) == 4)
                return at;
        }

        throw new InvalidOperationException("The font has no table of letters that can be read");
    }

    private static int GlyphOf(char letter)
    {
        // Four columns of equal length: last letters, first letters, shifts, and places in a list of glyphs.
        int column = U16(_letters + 6), lasts = _letters + 14, firsts = lasts + column + 2;
        int low = 0, high = column / 2 - 1;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (U16(lasts + 2 * middle) < letter)
                low = middle + 1;
            else
                high = middle;
        }

        int first = U16(firsts + 2 * low), place = firsts + 2 * column + 2 * low, list = U16(place);
        if (letter < first)
            return 0;

        int shift = U16(firsts + column + 2 * low);
        if (list == 0)
            return letter + shift & 0xffff;
        int glyph = U16(place + list + 2 * (letter - first));
        return glyph == 0 ? 0 : glyph + shift & 0xffff;
    }

    private static int U16(int at) => BinaryPrimitives.ReadUInt16BigEndian(_data.AsSpan(at));

    private static int S32(int at) => BinaryPrimitives.ReadInt32BigEndian(_data.AsSpan(at));
}
