/*
 * Stores pictures in one album and checks their order, size and names, and what happens when the
 * album's file cannot be read. Pictures are told apart by width alone: 100 pixels become one unit,
 * so a width of 300 reads back as 3. Each test has its own GameRun, and the album is read again
 * through the repository after each change.
 */
using Leaflock.Game;
using Leaflock.Game.PhotoMakerCamera;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class AlbumTests : IDisposable
{
    private const CollectionType Album = CollectionType.Cake;
    private readonly GameRun _run = new();

    private static float[] Widths => [.. SpritesRepository.GetFromRepository(Album).Select(static x => x.Bounds.Width)];

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Pictures_keep_their_order_and_size_until_they_are_removed()
    {
        Assert.Equal(0, SpritesRepository.GetTextureCount(Album));
        Add(300, "торт");
        // Two pictures share a name on purpose: lookup and removal by name must both take the
        // earlier one, of width 1.
        Add(100, "same");
        Add(200, "same");

        Assert.Equal([3, 1, 2], Widths);
        Assert.Equal(Rect.Around(default, new(3, 2)), SpritesRepository.GetFromRepository(Album, "торт")!.Bounds);
        Assert.Equal(1, SpritesRepository.GetFromRepository(Album, "same")!.Bounds.Width);
        Assert.Null(SpritesRepository.GetFromRepository(Album, "other"));

        // With three pictures 3 is the first index past the end. A failed removal answers false
        // and changes nothing.
        Assert.False(SpritesRepository.RemoveAt(Album, 3));
        Assert.False(SpritesRepository.RemoveAt(Album, -1));
        Assert.False(SpritesRepository.Remove(Album, "other"));
        Assert.True(SpritesRepository.Remove(Album, "same"));
        Assert.Equal([3, 2], Widths);
        Assert.True(SpritesRepository.RemoveAt(Album, 0));
        Assert.Equal([2], Widths);

        SpritesRepository.ClearAll(Album);
        // Clearing empties the album but keeps its file, and new pictures can be added at once.
        Assert.True(Device.Files.Exists("Cake.dat"));
        Assert.Empty(Widths);
        Add(400, "again");
        Assert.Equal([4], Widths);
    }

    [Theory]
    [InlineData("cut off")]
    [InlineData("no album")]
    [InlineData("empty")]
    [InlineData("wrong length")]
    public void A_damaged_album_is_set_aside_and_a_new_one_begun(string damage)
    {
        Add(100, "first");
        byte[] whole = Device.Files.Read("Cake.dat")!;
        // The last case is properly compressed, so its damage can show only after unpacking; the
        // others fail earlier.
        byte[] damaged = damage switch
        {
            "cut off" => whole[..(whole.Length / 2)],
            "no album" => [.. "no album"u8],
            "empty" => [],
            _ => IOHelper.CompressDeflate([1, 0, 0, 0, 255, 255, 255, 127, 0]),
        };
        Device.Files.Write("Cake.dat", damaged);

        // Reading a damaged album must give an empty list and not throw, or the scene that shows
        // it could not open.
        Assert.Empty(Widths);
        Add(200, "second");
        Assert.Equal([2], Widths);
        // The unreadable bytes are kept unchanged under another name, so nothing is lost when the
        // new album is written.
        Assert.Equal(damaged, Device.Files.Read("Cake.dat.unreadable1"));
    }

    private static void Add(int width, string name) => SpritesRepository.AddToRepository(Album, new PixelPicture(width, 200), name);
}
