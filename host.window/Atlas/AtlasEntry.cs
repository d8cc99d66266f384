namespace Leaflock.Host.Window;

/// <summary>All that the atlas holds of one picture: its pixels in one or a few sizes.</summary>
internal sealed class AtlasEntry(Atlas owner, IPainter painter, Picture picture)
{
    private readonly List<Size> _sizes = [];
    private Size? _last;

    public Atlas Owner { get; } = owner;
    public IPainter Painter { get; } = painter;
    public Picture Picture { get; } = picture;

    /// <summary>What a worker is drawing, or will.</summary>
    public Workshop.Order? Order { get; set; }

    public bool IsAwaited => Order is not null;

    /// <summary>The player has waited for it once; after that it may come when it comes.</summary>
    public bool WasWaitedFor { get; set; }

    /// <summary>Drawn and found to be nothing: a blank, a broken file.</summary>
    public bool IsEmpty { get; set; }

    /// <summary>Pixels that are right for the scale: neither blurred nor so fine that they shimmer.</summary>
    public AtlasCell? Exact(float scale, int frame)
    {
        if (_last is { } last && last.Fits(scale))
            return last.Use(frame);

        foreach (Size size in _sizes)
        {
            if (!size.Fits(scale))
                continue;
            _last = size;
            return size.Use(frame);
        }

        return null;
    }

    /// <summary>The next best until the right ones are there.</summary>
    public AtlasCell? Nearest(float scale, int frame)
    {
        Size? nearest = null;
        foreach (Size size in _sizes)
            if (nearest is null || size.DistanceTo(scale) < nearest.DistanceTo(scale))
                nearest = size;
        return nearest?.Use(frame);
    }

    public void Add(float scale, AtlasCell cell, AtlasPage page) => _sizes.Add(new Size(scale, cell, page, Painter.Scales));

    public void Forget(AtlasPage page)
    {
        _last = null;
        if (_sizes.RemoveAll(size => size.Page == page) > 0)
            WasWaitedFor = false;
    }

    private sealed class Size(float scale, AtlasCell cell, AtlasPage page, bool scales)
    {
        public AtlasPage Page => page;

        public bool Fits(float wanted) => !scales || (scale >= wanted * 0.97f && scale <= wanted * 2.1f);

        public float DistanceTo(float wanted) => Math.Abs(MathF.Log2(scale / wanted));

        public AtlasCell Use(int frame)
        {
            page.Used = frame;
            return cell;
        }
    }
}
