using System.Security.Cryptography;
using System.Text;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Packages hold what was put in, and a bad one is refused as a whole.</summary>
public sealed class PackageTests : IDisposable
{
    private const string Address = "https://house.example/english.locale";
    private readonly GameRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Assets_are_taken_by_name_and_kind_until_the_package_lets_go()
    {
        FilmWriter film = new(8, 6, 10);
        film.Add(PictureFile.WriteJpeg(new PixelPicture(8, 6)));
        Package package = new("toys", PackageFile.Write(
        [
            ("Hello", AssetKind.Text, "hi"u8.ToArray()), ("ball", AssetKind.Picture, PictureFile.WritePng(new PixelPicture(3, 2))),
            ("ball", AssetKind.Text, []), ("garden", AssetKind.Film, film.Finish()), ("noise", AssetKind.Sound, [1, 2, 3]),
        ]));

        Assert.Equal("hi", package.Get<string>("hello"));
        Assert.Equal(0.03f, package.Get<Picture>("ball")!.Bounds.Width, 0.0001f);
        Assert.Equal("garden", package.Get<VideoClip>("garden")!.Name);
        Assert.Null(package.Get<SoundClip>("noise"));
        Assert.Null(package.Get<Picture>("hello"));
        package.Unload(alsoAssets: true);
        Assert.Null(package.Get<string>("hello"));
    }

    public static TheoryData<string, Func<byte[], byte[]>> Damages => new()
    {
        { "nothing", static _ => [] },
        { "cut off", static file => file[..^1] },
        { "one byte changed", static file => [.. file[..^1], (byte)(file[^1] ^ 1)] },
        { "a length beyond the end", static file => Seal(file, "\"length\":2", "\"length\":9") },
        { "a length below nothing", static file => Seal(file, "\"length\":2", "\"length\":-") },
        { "a way out of the folder", static file => Seal(file, "voice", "../up") },
        { "nothing in the list", static file => Seal(file, """{"name":"voice","kind":2,"length":2}""", "null".PadRight(36)) },
        { "a list without an end", static file => Seal(file, "[", "{") },
    };

    [Theory]
    [MemberData(nameof(Damages))]
    public void A_bad_package_is_none_and_is_fetched_again(string what, Func<byte[], byte[]> damage)
    {
        byte[] good = PackageFile.Write([("voice", AssetKind.Text, "ok"u8.ToArray())]);
        _run.Network.Answers[Address] = damage(good);
        Assert.True(PackageLoading.FromServer(Address, 1, 0) is { IsGoing: false, Package: null, Error: null }, what);
        Assert.False(DownloadCache.Has(Address, 1));

        // The same damage on the player's own disk.
        _run.Stage.Files.Write(DownloadCache.Find(Address, 1)!, damage(good));
        _run.Network.Answers[Address] = good;
        Assert.Equal("ok", PackageLoading.FromServer(Address, 1, 0).Package?.Get<string>("voice"));
        _run.Network.Answers.Clear();
        Assert.NotNull(PackageLoading.FromServer(Address, 1, 0).Package);
    }

    [Fact]
    public void A_full_disk_keeps_nothing_but_the_package_is_there()
    {
        _run.Network.Answers[Address] = PackageFile.Write([("voice", AssetKind.Text, "ok"u8.ToArray())]);
        _run.Stage.Files.WriteText("DownloadCache", "in the way");

        Assert.NotNull(PackageLoading.FromServer(Address, 1, 0).Package);
    }

    [Theory]
    [InlineData("https://house.example/films/a.avi?size=2", "a.avi")]
    [InlineData("https://house.example/films/", null)]
    [InlineData("https://house.example/..", null)]
    [InlineData("/films/..\\..\\preferences.json", "preferences.json")]
    [InlineData("https://house.example/c:film", null)]
    public void A_name_from_outside_never_leads_elsewhere(string address, string? name) => Assert.Equal(name, DownloadCache.NameOf(address));

    /// <summary>Lies in the list, under a checksum that fits.</summary>
    private static byte[] Seal(byte[] file, string text, string lie)
    {
        byte[] rest = Encoding.Latin1.GetBytes(Encoding.Latin1.GetString(file[24..]).Replace(text, lie, StringComparison.Ordinal));
        return [.. file[..8], .. SHA256.HashData(rest)[..16], .. rest];
    }
}
