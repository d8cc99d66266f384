/*
 * Pins down how bundle addresses are composed and which downloaded versions get deleted. Both
 * tests need the GameRun: the first changes the static settings before asking for a path, the
 * second writes files to its stage and lists what a clean-up leaves.
 */
using Leaflock.Game;
using Leaflock.Host;
using static Leaflock.Game.Languages;

namespace Leaflock.Tests;

public sealed class PathInfoTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("main", "12", false, "https://files/AndroidBundles/12/english/hall")]
    [InlineData("main", "", false, "https://files/AndroidBundles/english/hall")]
    [InlineData("main", "12", true, "here/AndroidBundles/english/hall")] // comes with the game
    [InlineData("", "12", false, "here/AndroidBundles/english/hall")]
    public void Paths_run_from_root_to_language(string prefix, string version, bool isLocal, string expected)
    {
        // Version 12 gives files/AndroidBundles/12/english/hall, and an empty version drops its
        // segment. A language listed as local, or an empty prefix, takes the root "here" and drops
        // the version too.
        KelmoSettings.settings.global_bundle_storage_path = "https://files/";
        KelmoSettings.settings.localized_local_storage = isLocal ? [Language.English] : [];

        Assert.Equal(expected, new PathInfo(prefix, "/hall").Path(Language.English, "here", "AndroidBundles", version, true, true));
    }

    [Fact]
    public void Only_the_present_version_of_a_download_stays()
    {
        FileFolder files = _game.Stage.Files;
        files.WriteText("own.txt", "kept");
        foreach ((string name, int version) in new[] { ("hall", 1), ("hall", 2), ("garden", 1) })
            files.WriteText(DownloadCache.PathOf(name, (UInt128)version), "x");

        PathInfo.ClearOtherCachedVersions("https://files/hall", 2);
        // The name ".." would point out of the cache folder; own.txt must survive it.
        PathInfo.ClearOtherCachedVersions("https://files/..", 2);

        Assert.Equal([DownloadCache.PathOf("hall", 2)], files.List("DownloadCache/hall"));
        Assert.Single(files.List("DownloadCache/garden"));
        Assert.True(files.Exists("own.txt"));
    }
}
