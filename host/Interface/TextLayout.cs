/*
 * Turns a text into lines and then into pen places for its letters. Arrange reads the marks once,
 * lets Break cut lines at the current FontSize, repeats this with smaller letters while the text
 * doesn't fit, and ends with PlaceLetters. Break leaves _lines and Size behind, on which Fits and
 * PlaceLetters rely. The lists are cleared and filled again, so one instance can arrange text
 * after text.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Where the letters of a text stand in a room of some width.</summary>
internal sealed class TextLayout
{
    private readonly List<MarkedLetter> _letters = [];
    private readonly List<Line> _lines = [];

    /// <summary>Pen places from the upper left corner of the text, y up; its lines still begin at 0.</summary>
    public List<(MarkedLetter Letter, Vector2 Place, float Size)> Placed { get; } = [];

    /// <summary>The letter size after shrinking.</summary>
    public float FontSize { get; private set; }

    public Vector2 Size { get; private set; }

    public void Arrange(string text, bool readsMarks, float fontSize, float smallest, bool wraps, Vector2 room, TextPlace place)
    {
        TextMarks.Read(text, readsMarks, fontSize, _letters);
        FontSize = fontSize;
        Break(wraps ? room.X : float.MaxValue);
        // Each step takes 4 percent, 24 to 23.04, but at least 0.5, and needs new breaks since
        // smaller letters wrap elsewhere. A text too large even at the smallest size stays so and
        // runs over.
        while (smallest > 0 && FontSize > smallest && !Fits(room))
        {
            FontSize = Math.Max(smallest, FontSize - Math.Max(0.5f, FontSize * 0.04f));
            Break(wraps ? room.X : float.MaxValue);
        }

        PlaceLetters(place);
    }

    public bool Fits(Vector2 room) => Size.X <= room.X + 0.5f && Size.Y <= room.Y + 0.5f;

    private float Width(in MarkedLetter letter) => Font.Advance(letter.Letter) * letter.Share * FontSize;

    /// <summary>Cuts the letters into lines. Spaces at a break hang over and take no room.</summary>
    private void Break(float room)
    {
        _lines.Clear();
        int start = 0, space = -1;
        float width = 0, widthToSpace = 0;
        for (int i = 0; i < _letters.Count; i++)
        {
            char letter = _letters[i].Letter;
            if (letter == '\n')
            {
                End(i, i + 1, width);
                continue;
            }

            // The width is noted before the space is added, so a line that ends here doesn't count
            // it.
            if (letter == ' ')
                (space, widthToSpace) = (i, width);
            width += Width(_letters[i]);
            // A word without a space before it in its line is never cut; it runs over the room.
            if (letter == ' ' || width <= room || space < start)
                continue;

            End(space, space + 1, widthToSpace);
            // Goes back to the letter after the space, as the new line's width starts at 0. With
            // letters 10 wide and a room of 45, "ab cd" overflows at d; the first line ends with
            // width 20 and reading resumes at c.
            i = start - 1;
        }

        // The last line is closed even when empty, so an empty text still has the height of one
        // line.
        End(_letters.Count, _letters.Count, width);
        Size = default;
        foreach (Line line in _lines)
            Size = new Vector2(Math.Max(Size.X, line.Width), Size.Y + line.Largest * Font.LineHeight);

        void End(int end, int next, float lineWidth)
        {
            _lines.Add(new Line(start, end, lineWidth, Largest(start, end)));
            (start, space, width) = (next, -1, 0);
        }
    }

    /// <summary>The largest letter makes the height of its line, or lines would touch.</summary>
    private float Largest(int start, int end)
    {
        // An empty line has no letter to measure and takes the text's own size.
        float share = start < end ? 0 : 1;
        for (int i = start; i < end; i++)
            share = Math.Max(share, _letters[i].Share);
        return share * FontSize;
    }

    private void PlaceLetters(TextPlace place)
    {
        Placed.Clear();
        float top = 0;
        foreach (Line line in _lines)
        {
            // Lines are aligned within the widest one, not within the room.
            float free = Size.X - line.Width;
            Vector2 pen = new(
                place switch { TextPlace.Left => 0, TextPlace.Right => free, _ => free / 2 },
                top - line.Largest * Font.Ascent);
            for (int i = line.Start; i < line.End; i++)
            {
                // Spaces are not placed, but still move the pen.
                if (_letters[i].Letter != ' ')
                    Placed.Add((_letters[i], pen, _letters[i].Share * FontSize));
                pen.X += Width(_letters[i]);
            }

            top -= line.Largest * Font.LineHeight;
        }
    }

    private readonly record struct Line(int Start, int End, float Width, float Largest);
}
