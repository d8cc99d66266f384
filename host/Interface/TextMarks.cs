/*
 * Splits a text into letters, each carrying the size, colour and boldness in force where it
 * stands. Read walks through the text and gives whatever lies between angle brackets to ReadMark,
 * which either changes the current state and returns true, or leaves it alone so that the text
 * stays visible. Sizes and colours lie on stacks, made at first use, so that a closing mark brings
 * back the one before; boldness is a count.
 */
using System.Globalization;

namespace Leaflock.Host;

/// <summary>One letter with the marks that hold for it; <see cref="Share"/> is its size by that of the text.</summary>
internal readonly record struct MarkedLetter(char Letter, float Share, Color? Color, bool Bold);

/// <summary>Reads the marks within a text. What isn't one of them stays as it is written.</summary>
internal static class TextMarks
{
    public static void Read(string text, bool readsMarks, float fontSize, List<MarkedLetter> into)
    {
        into.Clear();
        Stack<float>? sizes = null;
        Stack<Color>? colors = null;
        int bold = 0;
        for (int i = 0; i < text.Length; i++)
        {
            int end = readsMarks && text[i] == '<' ? text.IndexOf('>', i) : -1;
            // When the mark is unknown, only the '<' becomes a letter and reading goes on behind
            // it. In "a < b <b>c" the first '<' reaches as far as the only '>' and fails, yet
            // "<b>" is still found later.
            if (end > 0 && ReadMark(text.AsSpan(i + 1, end - i - 1)))
            {
                i = end;
                continue;
            }

            // Dropping '\r' leaves one '\n' for each Windows line end.
            if (text[i] != '\r')
                into.Add(new MarkedLetter(text[i], sizes is { Count: > 0 } ? sizes.Peek() : 1, colors is { Count: > 0 } ? colors.Peek() : null, bold > 0));
        }

        bool ReadMark(ReadOnlySpan<char> mark)
        {
            switch (mark)
            {
                case "b":
                    bold++;
                    return true;
                case "/b":
                    // A closing mark too many is swallowed without effect, and each kind closes
                    // only its own, so marks may overlap.
                    bold = Math.Max(0, bold - 1);
                    return true;
                case "/size":
                    sizes?.TryPop(out _);
                    return true;
                case "/color":
                    colors?.TryPop(out _);
                    return true;
            }

            // A size of 48 in a text of 24 is kept as share 2, so it shrinks along with the text.
            // An inner size replaces the outer one and isn't multiplied by it. Zero, negative or
            // unreadable sizes leave the mark as text.
            if (mark.StartsWith("size=") && float.TryParse(mark[5..], CultureInfo.InvariantCulture, out float size) && size > 0)
            {
                (sizes ??= []).Push(size / fontSize);
                return true;
            }

            if (!mark.StartsWith("color=") || !TryColor(mark[6..], out Color color))
                return false;
            (colors ??= []).Push(color);
            return true;
        }
    }

    /// <summary>The names that lines of the log use, as they can be read on light and dark ground.</summary>
    private static string? Named(ReadOnlySpan<char> name) => name switch
    {
        "black" => "#000000",
        "blue" => "#3f7fe0",
        "green" => "#3f9f3f",
        "magenta" => "#d04fc0",
        "orange" => "#f08a20",
        "red" => "#e8443a",
        "yellow" => "#d8a400",
        _ => null,
    };

    private static bool TryColor(ReadOnlySpan<char> text, out Color color)
    {
        color = default;
        // Quotes are optional: color="red" and color=red mean the same.
        text = text.Trim('"');
        if (Named(text) is { } named)
        {
            color = Color.Hex(named);
            return true;
        }

        // Takes '#' with six or eight hex digits; "#fff" or "Red" is no colour, and its mark stays
        // as text.
        if (text.Length is not (7 or 9) || text[0] != '#' || !uint.TryParse(text[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out _))
            return false;

        color = Color.Hex(text.ToString());
        return true;
    }
}
