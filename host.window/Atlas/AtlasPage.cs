namespace Leaflock.Host.Window;

/// <summary>One texture that pictures share, filled in rows of like heights.</summary>
internal sealed class AtlasPage(int width, int height, uint texture)
{
    private readonly List<Row> _rows = [];
    private int _top;

    public int Width { get; } = width;
    public int Height { get; } = height;
    public uint Texture { get; } = texture;
    public long Bytes => 4L * Width * Height;

    /// <summary>Belongs to one picture that the game paints, and is never given to others.</summary>
    public bool IsPrivate { get; init; }

    /// <summary>The last frame that drew something of it.</summary>
    public int Used { get; set; }

    public bool TryPlace(int width, int height, out int x, out int y)
    {
        Row? best = null;
        foreach (Row row in _rows)
            if (row.Left + width <= Width && row.Height >= height && row.Height <= height + 8 + (height / 4) && row.Height < (best?.Height ?? int.MaxValue))
                best = row;

        if (best is null && _top + height <= Height && width <= Width)
        {
            // A little air, so that the next ones of about this height fit as well.
            best = new Row(_top, Math.Min(Height - _top, (height + 7) & ~7));
            _top += best.Height;
            _rows.Add(best);
        }

        (x, y) = (best?.Left ?? 0, best?.Top ?? 0);
        if (best is not null)
            best.Left += width;
        return best is not null;
    }

    private sealed class Row(int top, int height)
    {
        public int Top { get; } = top;
        public int Height { get; } = height;
        public int Left { get; set; }
    }
}
