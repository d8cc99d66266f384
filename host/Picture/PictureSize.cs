using System.Buffers.Binary;
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Leaflock.Host;

/// <summary>Reads how large a drawing is, and where its pivot lies, from the first bytes of its file.</summary>
internal static partial class PictureSize
{
    private const int Head = 2048;
    private const float Unit = 0.01f;

    /// <summary>None when the file tells no size.</summary>
    public static Rect? Read(string file)
    {
        Span<byte> bytes = stackalloc byte[Head];
        using (FileStream stream = new(file, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0))
            bytes = bytes[..stream.ReadAtLeast(bytes, Head, throwOnEndOfStream: false)];
        return Path.GetExtension(file) == ".png" ? OfBitmap(bytes) : OfDrawing(Encoding.UTF8.GetString(bytes));
    }

    /// <summary>A bitmap's pivot is its middle; a drawing's is its own origin.</summary>
    private static Rect? OfBitmap(ReadOnlySpan<byte> head)
    {
        if (head.Length < 24)
            return null;

        float width = BinaryPrimitives.ReadInt32BigEndian(head[16..]) * Unit, height = BinaryPrimitives.ReadInt32BigEndian(head[20..]) * Unit;
        return new Rect(-width / 2, -height / 2, width, height);
    }

    private static Rect? OfDrawing(string head)
    {
        Match match = ViewBox().Match(head);
        if (!match.Success)
            return null;

        float x = Number(match, 1), y = Number(match, 2), width = Number(match, 3), height = Number(match, 4);
        return new Rect(x * Unit, -(y + height) * Unit, width * Unit, height * Unit);
    }

    private static float Number(Match match, int group) => float.Parse(match.Groups[group].ValueSpan, CultureInfo.InvariantCulture);

    [GeneratedRegex("""viewBox=["']\s*([-+.\deE]+)[\s,]+([-+.\deE]+)[\s,]+([-+.\deE]+)[\s,]+([-+.\deE]+)""")]
    private static partial Regex ViewBox();
}
