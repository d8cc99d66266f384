/*
 * Gives each PixelPicture a private texture and sends its pixels again when its version changes.
 * Find makes the page on first use, enters it in the atlas's own page list and remembers the entry
 * in the picture's Native. Sweep later frees the textures of collected pictures. Everything here
 * calls OpenGL and shares one buffer, so it belongs on the game's thread.
 */
using Silk.NET.OpenGL;

namespace Leaflock.Host.Window;

/// <summary>Keeps the pictures that the game paints itself, each in a texture of its own, until nobody holds them any more.</summary>
internal sealed unsafe class PixelPages(GL gl)
{
    private readonly List<Entry> _entries = [];
    private uint[] _buffer = [];

    public AtlasCell Find(PixelPicture picture, List<AtlasPage?> pages)
    {
        // A page number only means something in the list it came from, so an entry made for
        // another list is replaced.
        if (picture.Native is not Entry entry || entry.Pages != pages)
        {
            AtlasPage page = new(picture.Width, picture.Height, Textures.Create(gl, picture.Width, picture.Height, null, picture.Repeats)) { IsPrivate = true };
            picture.Native = entry = new Entry(new WeakReference(picture), pages, page, Atlas.Number(pages, page));
            _entries.Add(entry);
        }

        if (entry.Version != picture.Version)
        {
            // The changed part is enough only if the texture holds the very version the changes
            // started from. With ChangedSince 4, a texture at 4 gets the part, one at 3 the whole
            // picture.
            Send(picture, entry.Page, entry.Version == picture.ChangedSince ? picture.Changed : (0, 0, picture.Width, picture.Height));
            entry.Version = picture.Version;
            picture.NoteSent();
        }

        return new AtlasCell(entry.Number, new Rect(0, 0, 1, 1), picture.Bounds);
    }

    /// <summary>Now and then: gives back the textures of pictures that are gone.</summary>
    public void Sweep(List<AtlasPage?> pages)
    {
        // Runs backwards because RemoveAt shifts the later entries down.
        for (int i = _entries.Count - 1; i >= 0; i--)
        {
            Entry entry = _entries[i];
            if (entry.Picture.IsAlive)
                continue;

            gl.DeleteTexture(entry.Page.Texture);
            // The emptied slot keeps the other numbers valid, and Atlas.Number hands it out again.
            pages[entry.Number] = null;
            _entries.RemoveAt(i);
        }
    }

    private void Send(PixelPicture picture, AtlasPage page, (int Left, int Top, int Right, int Bottom) part)
    {
        int width = part.Right - part.Left, height = part.Bottom - part.Top;
        // Only grows, so it may be longer than needed; rows are packed at the width of the part,
        // not of the picture.
        if (_buffer.Length < width * height)
            _buffer = new uint[width * height];
        for (int y = 0; y < height; y++)
        {
            ReadOnlySpan<uint> row = picture.Pixels.AsSpan(((part.Top + y) * picture.Width) + part.Left, width);
            Span<uint> to = _buffer.AsSpan(y * width, width);
            for (int x = 0; x < width; x++)
                to[x] = Premultiply(row[x]);
        }

        fixed (uint* from = _buffer)
            Textures.Write(gl, page.Texture, part.Left, part.Top, width, height, from);
    }

    private static uint Premultiply(uint pixel)
    {
        uint alpha = pixel >> 24;
        if (alpha == 255)
            return pixel;

        // Red and blue are multiplied together; dividing by 255 is done with shifts, rounded.
        uint redBlue = ((pixel & 0xff00ff) * alpha) + 0x800080;
        uint green = ((pixel >> 8 & 0xff) * alpha) + 0x80;
        // Each product stays below 65536, so blue can't carry into red. For a value of 200 and
        // alpha 128: 25600 + 128 = 25728, plus 100, shifted by 8 gives 100.
        redBlue = (redBlue + (redBlue >> 8 & 0xff00ff)) >> 8 & 0xff00ff;
        green = (green + (green >> 8)) >> 8 & 0xff;
        return alpha << 24 | redBlue | green << 8;
    }

    /// <summary>
    /// Holds the picture weakly, or the list of entries would keep it alive and Sweep would find
    /// nothing to free.
    /// </summary>
    private sealed class Entry(WeakReference picture, List<AtlasPage?> pages, AtlasPage page, int number)
    {
        public WeakReference Picture => picture;
        public List<AtlasPage?> Pages => pages;
        public AtlasPage Page => page;
        public int Number => number;
        public int Version { get; set; }
    }
}
