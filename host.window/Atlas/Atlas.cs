using System.Diagnostics;
using Silk.NET.OpenGL;

namespace Leaflock.Host.Window;

/// <summary>
/// Keeps pictures in large textures. Workers draw them at the screen's scale when first needed; the game's thread sends
/// them to the graphics card.
/// </summary>
internal sealed unsafe class Atlas : IAtlas
{
    /// <summary>One as high as it is wide would take as long to make as a whole frame may.</summary>
    private const int PageWidth = 2048, PageHeight = 1024;

    private const int SomeSeconds = 600;

    private readonly GL _gl;
    private readonly Workshop _workshop = new();
    private readonly Dictionary<Type, IPainter> _painters = [];
    private readonly Dictionary<object, AtlasEntry> _entries = [];
    private readonly List<AtlasPage?> _pages = [];
    private readonly PixelPages _pixels;
    private readonly IPainter _art;
    private readonly List<AtlasEntry> _missing = [];
    private int _frame, _newPage;

    public Atlas(GL gl, RasterCache? drawn)
    {
        _gl = gl;
        _art = new ArtPainter(drawn);
        _pixels = new PixelPages(gl);
        AddPainter<Glyph>(new GlyphPainter());
        AddPainter<FigurePart>(new FigurePainter(drawn));
    }

    /// <summary>Something in the last drawn list was left out because its pixels are still being drawn.</summary>
    public bool HasMissing => _missing.Count > 0;

    public long Bytes => _pages.Sum(static page => page?.Bytes ?? 0);

    public void AddPainter<T>(IPainter painter) where T : Picture => _painters[typeof(T)] = painter;

    public AtlasCell? Find(Picture picture, float pixelsPerUnit)
    {
        if (picture.Native is AtlasEntry known && known.Owner == this && known.Exact(pixelsPerUnit, _frame) is { } cell)
            return cell;

        if (picture is PixelPicture pixels)
            return _pixels.Find(pixels, _pages);

        AtlasEntry entry = EntryOf(picture);
        if (entry.IsEmpty || !(pixelsPerUnit > 0))
            return null;
        if (entry.Exact(pixelsPerUnit, _frame) is { } exact)
            return exact;

        AtlasCell? nearest = entry.Nearest(pixelsPerUnit, _frame);
        if (!entry.IsAwaited)
        {
            // Whoever comes nearer will come nearer still: a bit finer than asked saves drawing it again at once.
            entry.Order = _workshop.Paint(entry, nearest is null ? pixelsPerUnit : pixelsPerUnit * 1.4f, urgent: nearest is null);
        }
        else if (nearest is null && !entry.WasWaitedFor)
        {
            _workshop.Hurry(entry.Order!);
        }

        if (nearest is null && !entry.WasWaitedFor)
        {
            entry.WasWaitedFor = true;
            _missing.Add(entry);
        }

        return nearest;
    }

    /// <summary>Draws pictures before anybody looks at them.</summary>
    /// <param name="later">Those of them that come last, and aren't waited for.</param>
    /// <returns>Tells how far it is, 0 to 1.</returns>
    public Func<float> Prepare(IEnumerable<(Picture Picture, float Scale)> pictures, IReadOnlySet<Picture>? later = null)
    {
        if (later is { Count: > 0 })
        {
            ILookup<bool, (Picture, float)> sorted = pictures.ToLookup(asked => later.Contains(asked.Picture));
            Func<float> progress = Prepare(sorted[false]);
            Prepare(sorted[true]);
            return progress;
        }

        List<AtlasEntry> asked = [];
        foreach ((Picture picture, float scale) in pictures)
        {
            AtlasEntry entry = EntryOf(picture);
            if (entry.IsEmpty || entry.Exact(scale, _frame) is not null)
                continue;

            asked.Add(entry);
            entry.Order ??= _workshop.Paint(entry, scale, urgent: false);
        }

        int all = asked.Count;
        return () =>
        {
            asked.RemoveAll(static entry => !entry.IsAwaited);
            return all == 0 ? 1 : 1 - ((float)asked.Count / all);
        };
    }

    public uint Texture(int page) => _pages[page]?.Texture ?? 0;

    /// <summary>Sends finished pictures to the card, for about so long. A new page takes longer than filling it: the rest comes with the next frame.</summary>
    public void Collect(double milliseconds)
    {
        if (_workshop.Collect() is not { } first)
            return;

        // The first may have to wait until the card is done with the last frame. That time is lost anyway.
        Take(first);
        long start = Stopwatch.GetTimestamp();
        while (_newPage != _frame && Stopwatch.GetElapsedTime(start).TotalMilliseconds < milliseconds && _workshop.Collect() is { } next)
            Take(next);
    }

    /// <summary>Waits for what the player should be seeing by now, and leaves the rest of what is finished for later.</summary>
    public void AwaitMissing(int milliseconds)
    {
        long start = Stopwatch.GetTimestamp();
        while (IsAnyMissing() && Stopwatch.GetElapsedTime(start).TotalMilliseconds < milliseconds)
            _workshop.Wait(5);
        _missing.Clear();

        bool IsAnyMissing()
        {
            _missing.RemoveAll(IsHere);
            return _missing.Count > 0;
        }
    }

    /// <summary>Waits for one picture that is being drawn; false when it isn't.</summary>
    public bool Await(Picture picture)
    {
        if (picture.Native is not AtlasEntry { IsAwaited: true } entry)
            return false;

        while (!IsHere(entry))
            _workshop.Wait(5);
        return true;
    }

    /// <param name="screenPixels">How many the screen has, as fine as they are painted.</param>
    public void NextFrame(float screenPixels)
    {
        _frame++;
        if (_frame % SomeSeconds != 0)
            return;

        _pixels.Sweep(_pages);
        while (PageRoom.FindSpare(_pages, PageRoom.For(screenPixels), _frame - SomeSeconds) is { } spare)
            Drop(spare);
    }

    /// <summary>The number under which draw calls name a page; numbers of pages that are gone are given again.</summary>
    internal static int Number(List<AtlasPage?> pages, AtlasPage page)
    {
        int free = pages.IndexOf(null);
        if (free < 0)
        {
            free = pages.Count;
            pages.Add(null);
        }

        pages[free] = page;
        return free;
    }

    private AtlasEntry EntryOf(Picture picture)
    {
        if (picture.Native is AtlasEntry known && known.Owner == this)
            return known;

        IPainter painter = _painters.GetValueOrDefault(picture.GetType(), _art);
        object key = painter.KeyOf(picture);
        if (!_entries.TryGetValue(key, out AtlasEntry? entry))
            _entries[key] = entry = new AtlasEntry(this, painter, picture);
        picture.Native = entry;
        return entry;
    }

    private bool IsHere(AtlasEntry entry)
    {
        if (entry.Order is { IsDone: true } order)
            Take(order);
        return !entry.IsAwaited;
    }

    private void Take(Workshop.Order done)
    {
        done.IsTaken = true;
        done.Entry.Order = null;
        if (done.Fault is not null)
            Log.Error($"The picture {done.Entry.Picture.Path} can't be drawn: {done.Fault}");
        if (done.Raster is null)
        {
            done.Entry.IsEmpty = true;
            return;
        }

        using Raster raster = done.Raster;
        if (done.Entry.Picture.Repeats)
        {
            AtlasPage own = PlaceAlone(raster);
            done.Entry.Add(done.Scale, new AtlasCell(_pages.IndexOf(own), new Rect(0, 0, 1, 1), raster.Bounds), own);
            return;
        }

        AtlasPage page = Place(raster.Width, raster.Height, out int x, out int y);
        page.Used = _frame; // or what was drawn in good time could go before anybody has seen it
        Textures.Write(_gl, page.Texture, x, y, raster.Width, raster.Height, (void*)raster.Pixels.GetPixels());
        Rect texture = new((x + Raster.Border) / (float)page.Width, (y + Raster.Border) / (float)page.Height,
            (raster.Width - (2 * Raster.Border)) / (float)page.Width, (raster.Height - (2 * Raster.Border)) / (float)page.Height);
        done.Entry.Add(done.Scale, new AtlasCell(_pages.IndexOf(page), texture, raster.Bounds), page);
    }

    private AtlasPage Place(int width, int height, out int x, out int y)
    {
        foreach (AtlasPage? page in _pages)
            if (page is { Width: PageWidth, Height: PageHeight, IsPrivate: false } && page.TryPlace(width, height, out x, out y))
                return page;

        // Walls and skies may be larger than a page; they get one of their own.
        bool large = width > PageWidth || height > PageHeight;
        (int pageWidth, int pageHeight) = large ? (width, height) : (PageWidth, PageHeight);
        AtlasPage added = new(pageWidth, pageHeight, Textures.Create(_gl, pageWidth, pageHeight, null));
        Number(_pages, added);
        _newPage = _frame;
        added.TryPlace(width, height, out x, out y);
        return added;
    }

    /// <summary>What repeats needs a whole texture: only that begins again at its edge.</summary>
    private AtlasPage PlaceAlone(Raster raster)
    {
        int width = raster.Width - (2 * Raster.Border), height = raster.Height - (2 * Raster.Border);
        uint* inner = (uint*)raster.Pixels.GetPixels() + (Raster.Border * raster.Width) + Raster.Border;
        AtlasPage page = new(width, height, Textures.Create(_gl, width, height, inner, repeats: true, rowLength: raster.Width));
        Number(_pages, page);
        page.TryPlace(width, height, out _, out _);
        return page;
    }

    private void Drop(AtlasPage page)
    {
        foreach (AtlasEntry entry in _entries.Values)
            entry.Forget(page);
        _gl.DeleteTexture(page.Texture);
        _pages[_pages.IndexOf(page)] = null;
    }
}
