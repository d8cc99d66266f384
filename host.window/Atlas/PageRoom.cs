namespace Leaflock.Host.Window;

/// <summary>How much of the graphics card's memory drawings may keep, and what goes first when it is more.</summary>
internal static class PageRoom
{
    private const long Least = 200_000_000;

    /// <summary>The whole house, each room as large as one plays in it, covers the screen about so often.</summary>
    private const int Screens = 28;

    private const int BytesOfPixel = 4;

    /// <summary>Bytes. The same drawings take more of them on a larger screen.</summary>
    public static long For(float screenPixels) => Math.Max(Least, (long)(screenPixels * Screens * BytesOfPixel));

    /// <summary>
    /// The page that has been out of sight for longest, when all together are too large. Never one that was seen since a
    /// frame: it would be drawn again at once.
    /// </summary>
    public static AtlasPage? FindSpare(List<AtlasPage?> pages, long room, int seenSince)
    {
        long bytes = 0;
        AtlasPage? oldest = null;
        foreach (AtlasPage? page in pages)
        {
            if (page is null)
                continue;

            bytes += page.Bytes;
            if (!page.IsPrivate && page.Used <= seenSince && page.Used < (oldest?.Used ?? int.MaxValue))
                oldest = page;
        }

        return bytes > room ? oldest : null;
    }
}
