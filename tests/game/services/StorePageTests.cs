/*
 * Feeds made-up store answers to the code that keeps the game's own record, and checks what it
 * takes from them. Begin opens the menu, sets the store's address and lays an answer for the
 * game's page into game.Network; UpdateCurrent then loads it while the test runs frames until the
 * callback has been called. A record can come from the page, from the cached copy or from the one
 * shipped with the game, and the tests spoil the first two in turn. Links, icon files and a
 * weighted draw are checked as well.
 */
using System.Text;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>The game's record of its own page in the store. All that comes from there may be anything.</summary>
public sealed class StorePageTests
{
    private const string Store = "https://store.test";
    private const string Address = Store + "/store/apps/details?id=house.leaflock&hl=en";
    private const string Cache = "cache/AppStoreInfo.json";

    /// <summary>
    /// Several fields have a quirk: a small icon to pass over, an escaped apostrophe that drops out
    /// of the name, a leading slash that is cut from the account, and a size "2x" that is cut from
    /// the screenshot's address.
    /// </summary>
    private const string Page = """
        <html><img src="small=w48"><img src="icon=w240-h480"><h1 itemprop="name"><span>Leaf&#39;lock</span></h1>
        <a href="/store/apps/developer?id=Us">Us</a><button data-screenshot-item-index="0"><img srcset="shot.png 2x">
        <meta itemprop="description" content="A house"><div>>Current Version<</div><span>12.3</span></html>
        """;

    [Fact]
    public void A_fresh_page_is_read_kept_for_two_days_and_shared()
    {
        using GameRun game = Begin(Encoding.UTF8.GetBytes(Page));
        TaskCompletionSource answer = new();
        // Holds the answer back until SetResult, so the second call falls into the running
        // download. It must get the same Download, even with force, and both callbacks must be
        // called.
        Download.Transport = new HttpMessageInvoker(new Slow(game.Network, answer.Task));
        List<ApplicationInfo?> heard = [];
        Download? first = ApplicationInfo.UpdateCurrent(heard.Add);
        Assert.Same(first, ApplicationInfo.UpdateCurrent(heard.Add, force: true));
        answer.SetResult();
        game.Until(() =>
        {
            Thread.Sleep(1); // it comes on a thread of its own
            return heard.Count == 2;
        });

        ApplicationInfo info = heard[0]!;
        Assert.Same(info, ApplicationInfo.GetCurrent());
        Assert.Equal(("icon=w240-h480", "Leaflock", "store/apps/developer?id=Us", "shot.png", "A house", "2.3", "house.leaflock"),
            (info.iconURL, info.name, info.accountId, info.imageURL, info.description, info.version, info.bundleId));
        Assert.Contains("\"trackName\": \"Leaflock\"", game.Stage.Files.ReadText(Cache));

        // The record is fresh now, so nothing is loaded; 2.1 days later it is too old. Of the four
        // calls two have asked the network: one shared a download and one needed none.
        Assert.Null(ApplicationInfo.UpdateCurrent(heard.Add));
        DateTime later = Device.UtcNow.AddDays(2.1);
        game.Stage.Device.UtcNow = () => later;
        Assert.NotNull(ApplicationInfo.UpdateCurrent(heard.Add));
        Assert.Equal([Address, Address], game.Network.Asked);
    }

    [Theory]
    [InlineData(0, "Application info loaded empty data")]
    [InlineData(30, null)] // cut off within the first address
    [InlineData(10_000_000, null)]
    public void From_a_broken_page_nothing_is_taken(int length, string? error)
    {
        // Begins with at most 30 bytes of the good page, which end just inside the second image
        // tag, and is filled up with "<". Ten million of these must be got through without a
        // match.
        byte[] page = new byte[length];
        Array.Fill(page, (byte)'<');
        Encoding.UTF8.GetBytes(Page).AsSpan(0, Math.Min(length, 30)).CopyTo(page);
        using GameRun game = Begin(page);
        if (error is not null)
        {
            // Expected twice, once for each UpdateCurrent call below.
            game.Expect(error);
            game.Expect(error);
        }

        // Starts with a record, so that null proves the callback was called.
        ApplicationInfo? heard = new();
        ApplicationInfo.UpdateCurrent(info => heard = info);
        game.Run(0.2f);

        Assert.Null(heard);
        // A useless page is still kept as a file unless it is empty, while the answers go on
        // coming from the shipped record.
        Assert.Equal(length > 0, game.Stage.Files.Exists("LastPageAdContent.data"));
        Assert.Equal("Leaflock House", ApplicationInfo.GetCurrent()!.name);
        // A failed load doesn't count as fresh, so the two days don't apply. The last run lets
        // this second download end within the test.
        Assert.NotNull(ApplicationInfo.UpdateCurrent(null)); // tried again at the next call
        game.Run(0.2f);
    }

    [Fact]
    public void Without_a_store_nothing_is_asked_and_the_shipped_record_answers()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        ApplicationInfo? heard = null;
        // No store address is set in this test. Even force starts no download, yet the callback
        // gets a record at once, before another frame runs.
        Assert.Null(ApplicationInfo.UpdateCurrent(info => heard = info, force: true));
        Assert.Null(AccountInfo.LoadMostImportantApp("store/apps/dev?id=1", static app => Assert.Null(app)));

        Assert.Equal("house.leaflock", heard!.bundleId);
        Assert.Empty(game.Network.Asked);
    }

    /// <summary>
    /// Text that breaks off is reported and the shipped record takes its place. Text that can be
    /// parsed but holds nulls is accepted, with empty strings instead of the nulls.
    /// </summary>
    [Theory]
    [InlineData("{\"trackName\":", "Read AppStore Info from Cache", "Leaflock House")]
    [InlineData("{\"trackName\":null,\"ipadScreenshotUrls\":null}", null, "")]
    public void A_damaged_copy_harms_nobody(string saved, string? error, string name)
    {
        using GameRun game = new();
        game.Open("MainMenu");
        game.Stage.Files.WriteText(Cache, saved);
        if (error is not null)
            game.Expect(error);

        Assert.Equal((name, ""), (ApplicationInfo.GetCurrent()!.name, ApplicationInfo.GetCurrent()!.imageURL));
    }

    [Theory]
    [InlineData("""{"results":[{"trackId":12345,"bundleId":"house.leaflock"}]}""", "https://apple.test/app/id12345", null)]
    [InlineData("""{"results":[{"trackId":12345,"bundleId":"another.game"}]}""", null, null)] // its number would lead to somebody else
    [InlineData("""{"results":[]}""", null, "AppiOSLookup is empty")]
    [InlineData("<html>", null, null)]
    public void The_store_that_numbers_its_pages_tells_the_number(string answer, string? link, string? error)
    {
        using GameRun game = new();
        game.Stage.Device.Platform = "WindowsPlayer"; // asks that store as well, like all but one
        game.Open("MainMenu");
        KelmoSettings.settings.ios_store_url = "https://apple.test/";
        // The question names the bundle id, and the number in the answer is used if its entry
        // bears that same id.
        game.Network.Answers["https://apple.test/us/lookup?bundleId=house.leaflock"] = Encoding.UTF8.GetBytes(answer);
        if (error is not null)
            game.Expect(error);
        ApplicationInfo.UpdateCurrent(null);
        game.Run(0.2f);

        // The lookup ran on another platform; the link is now asked for as on an iPhone and built
        // from the number found before. Without a number the link is empty, and that is reported.
        game.Stage.Device.Platform = Platforms.IPhone;
        if (link is null)
            game.Expect("GetMarketURL( app_alias ) is empty");
        Assert.Equal(link ?? "", ConstSettings.GetApplicationMarketURL());
    }

    [Theory]
    [InlineData(220_000, "com.house")]
    [InlineData(1_000, null)] // nothing between what is skipped at both ends
    public void The_first_game_of_an_account_is_found(int length, string? expected)
    {
        // In the long page the link stands at 195,000 of 220,000 spaces. In the short one it is
        // appended at 1,000, the very end, and lies in a stretch that is skipped.
        StringBuilder page = new(new string(' ', length));
        page.Insert(Math.Min(195_000, length), "<a href=\"/store/apps/details?id=com.house\">");
        using GameRun game = Begin([]);
        game.Network.Answers[Store + "/store/apps/dev?id=1&hl=en"] = Encoding.UTF8.GetBytes(page.ToString());
        // No page yields this text, so null afterwards means an answer and not silence.
        string? found = "nobody answered";
        AccountInfo.LoadMostImportantApp("store/apps/dev?id=1", app => found = app);
        game.Run(0.2f);

        Assert.Equal(expected, found);
    }

    /// <summary>
    /// The cases fit one rule: what precedes the first slash counts, and of that what follows the
    /// last backslash. "com.our.game/more" gives com.our.game, while "../../preferences" leaves
    /// "..", which is refused like an empty name.
    /// </summary>
    [Theory]
    [InlineData("com.our.game", "KelmoPromo/com.our.game.png")]
    [InlineData("com.our.game/more", "KelmoPromo/com.our.game.png")]
    [InlineData("..", null)]
    [InlineData("../../preferences", null)]
    [InlineData(@"..\..\preferences", "KelmoPromo/preferences.png")]
    [InlineData("", null)]
    public void An_icon_stays_in_its_folder_whatever_its_name(string alias, string? path)
    {
        using GameRun game = new();
        Texture2DUtils.CacheLikeIconFor(alias, new PixelPicture(2, 2));

        Assert.Equal(path, ConstSettings.GetStorageIconPath(alias));
        // For a refused name nothing may have been written to the folder, and loading must fail as
        // well.
        Assert.Equal(path is null ? [] : [path], game.Stage.Files.List("KelmoPromo"));
        Assert.Equal(path is not null, Texture2DUtils.TryLoadIconFor(alias, out _));
        if (path is null)
            return;

        // A file that is no picture is reported and deleted when it is loaded, so it can't fail
        // again at the next try.
        game.Stage.Files.WriteText(path, "no picture");
        game.Expect("Can't read content at " + path);
        Assert.False(Texture2DUtils.TryLoadIconFor(alias, out _));
        Assert.False(game.Stage.Files.Exists(path));
    }

    /// <summary>
    /// Weights 1, 1 and 2 of 4 make the bounds 0.25, 0.5 and 1. The first bound that isn't below
    /// the drawn number wins, so 0.5 still gives 1 and 0.51 gives 2.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 0)]
    [InlineData(0.25f, 0)]
    [InlineData(0.5f, 1)]
    [InlineData(0.51f, 2)]
    [InlineData(1, 2)]
    public void The_heavier_the_likelier(float drawn, int expected) =>
        Assert.Equal(expected, WeightedRandom.BinarySearch(drawn, WeightedRandom.CalcLookups([1, 1, 2])));

    private static GameRun Begin(byte[] page)
    {
        GameRun game = new();
        game.Open("MainMenu");
        KelmoSettings.settings.android_store_url = Store;
        game.Network.Answers[Address] = page;
        return game;
    }

    /// <summary>Answers when it is told to.</summary>
    private sealed class Slow(HttpMessageHandler network, Task mayAnswer) : DelegatingHandler(network)
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            // A request without this user agent fails here and gets no answer.
            Assert.StartsWith("Mozilla", request.Headers.UserAgent.ToString());
            await mayAnswer.ConfigureAwait(false);
            return await base.SendAsync(request, end);
        }
    }
}
