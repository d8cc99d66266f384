/*
 * Keeps a drawn picture in a cache on disk, cuts its file short in some cases and checks that only
 * the whole one is found again.
 */
using Leaflock.Host;
using Leaflock.Host.Window;
using SkiaSharp;

namespace Leaflock.Tests;

public sealed class RasterCacheTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("leaflock").FullName;

    [Theory]
    [InlineData(null, true)]
    [InlineData(0, false)]
    [InlineData(12, false)] // the start of the game ended in the middle of writing
    public void Only_a_whole_picture_is_taken_from_the_disk(int? bytesLeft, bool isFound)
    {
        RasterCache cache = new(_folder);
        using Raster drawn = Raster.Draw(20, 10, default, static canvas => canvas.Clear(SKColors.Coral));
        cache.Keep("coral", drawn);
        if (bytesLeft is { } length)
            using (FileStream file = File.OpenWrite(Path.Combine(_folder, "pictures", "coral")))
                file.SetLength(length);
        using Raster? found = cache.Find("coral");

        // A picture that isn't found makes both sides null; otherwise one pixel of the coral fill
        // tells that it came back.
        Assert.Equal(isFound ? SKColors.Coral : null, found?.Pixels.GetPixel(5, 5));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
