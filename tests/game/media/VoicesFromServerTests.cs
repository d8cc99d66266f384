/*
 * Runs the game against a pretended server whose answers, silence and requests each test controls,
 * and checks which voices speak afterwards. Begin makes a game with the server's settings and
 * packages, the test then changes the device, network or settings, and Start goes through the boot
 * scene to the main menu. Spoken tells from the path of one voice line which language package is
 * in use. The package contents are made once and shared by the tests, while the answers belong to
 * each game.
 */
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Packages;
using static Leaflock.Game.Languages;

namespace Leaflock.Tests;

/// <summary>A game without its sounds on board fetches them, and goes on whatever the server does.</summary>
public sealed class VoicesFromServerTests
{
    private const string Server = "https://server.example/", Line = "qx_mt_mom-1";
    /// <summary>
    /// Filled by the first Begin and kept for later tests. The byte arrays are shared, so a test
    /// replaces or removes an answer and doesn't write into its content.
    /// </summary>
    private static IReadOnlyList<(string Address, byte[] Content)>? _packages;

    [Fact]
    public void Voices_are_fetched_once_speak_both_languages_and_need_no_network_the_next_time()
    {
        // Both games get this store, so the second one knows that Russian was chosen. The files of
        // the first are not handed on and have to be copied.
        PreferenceStore preferences = new();
        List<(string Name, byte[] Content)> kept = [];
        using (GameRun game = Begin(preferences, ManifestLogic.CheckAll))
        {
            Start(game);
            Assert.Equal("english.locale/" + Line, Spoken());
            Assert.Equal(Sounds.Get("MultiLanguage/English/" + Line)!.Seconds, LocalizationManager.GetSound(Line)!.Seconds, 0.001f);

            ChooseRussian(game);
            game.Run(0.5f);
            Assert.Equal("russian.locale/" + Line, Spoken());
            Assert.Contains("Настройки", game.Texts);
            Assert.Equal(Color.White, game.Find<LangButton>("Current").GetButtonImage().Tint);
            // No address was asked for twice, not even when the language changed.
            Assert.Equal(game.Network.Asked.Distinct().Count(), game.Network.Asked.Count);
            Assert.Equal(4, game.Network.Asked.Count);

            FileFolder files = game.Stage.Files;
            // The cache has a folder for each package, named after the last part of its address.
            // The files are read here because the game is disposed of at the end of this block.
            kept.AddRange(_packages!.SelectMany(package => files.List("DownloadCache/" + Path.GetFileName(package.Address))).Select(file => (file, files.Read(file)!)));
        }

        using GameRun again = Begin(preferences, ManifestLogic.CheckAll);
        // The files have to be there before Start, since without a network the cache is the only
        // source of voices.
        kept.ForEach(file => again.Stage.Files.Write(file.Name, file.Content));
        again.Stage.Device.Network = Network.None;
        Start(again);
        Assert.Equal("russian.locale/" + Line, Spoken());
        Assert.NotNull(LocalizationManager.GetSound("Q&X Cafe Music 1"));
        Assert.Empty(again.Network.Asked);
    }

    /// <summary>
    /// Each row has a name, the number of load errors to expect and what goes wrong. The first two
    /// do the same to the device; the test tells them apart by name and makes only the second wait
    /// for a network.
    /// </summary>
    public static TheoryData<string, int, Action<GameRun>> Troubles => new()
    {
        { "no network", 0, static game => game.Stage.Device.Network = Network.None },
        { "waits for a network", 0, static game => game.Stage.Device.Network = Network.None },
        { "nothing there", 0, static game => game.Network.Answers.Clear() },
        { "breaks off", 8, static game => game.Network.IsTorn = true },
        { "never answers", 1, static game => game.Network.IsSilent = true },
        { "something else", 8, static game => game.Network.Answers.Keys.ToList().ForEach(address => game.Network.Answers[address] = [1, 2, 3]) },
    };

    [Theory]
    [MemberData(nameof(Troubles))]
    public void Whatever_fails_the_game_opens_with_its_texts_and_without_a_box(string what, int errors, Action<GameRun> trouble)
    {
        using GameRun game = Begin(new PreferenceStore());
        // The trouble comes after Begin, which has put the good answers in place, and before
        // Start, which asks for them.
        trouble(game);
        BundlesManager.settings!.wait_network_for_sounds = what == "waits for a network";
        // Announced one by one before they happen: a torn answer logs eight errors, a missing
        // network none.
        for (int i = 0; i < errors; i++)
            game.Expect("Load error: ");

        Start(game);
        game.Tap("Settings button");
        game.Run(0.5f);
        Assert.Contains("Settings", game.Texts);
        Assert.False(WarningPanel.IsShown, what);
        // The voice is merely absent: GetSound gives null, and the texts checked above don't
        // depend on it.
        Assert.Null(LocalizationManager.GetSound(Line));
    }

    [Fact]
    public void A_language_that_does_not_arrive_leaves_the_old_one_speaking_and_can_be_chosen_again()
    {
        using GameRun game = Begin(new PreferenceStore());
        Start(game);
        // Kept so that the same package can come back further down, as if the server had
        // recovered.
        byte[] russian = game.Network.Answers[Server + "AndroidBundles/russian.locale"];
        game.Network.Answers.Remove(Server + "AndroidBundles/russian.locale");
        ChooseRussian(game);
        game.Run(0.5f);
        // Language and voice are compared together, because a failed change must not leave Russian
        // texts with an English voice.
        Assert.Equal((Language.English, "english.locale/" + Line), (GetLanguage(), Spoken()));
        Assert.Equal(Color.White, game.Find<LangButton>("Current").GetButtonImage().Tint);

        game.Network.Answers[Server + "AndroidBundles/russian.locale"] = russian;
        // The list of languages is still open after the failure, so one tap is enough to try
        // again.
        game.Tap("Slider/Russian");
        game.Run(0.5f);
        Assert.Equal((Language.Russian, "russian.locale/" + Line), (GetLanguage(), Spoken()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Where_the_first_language_does_not_arrive_the_main_one_takes_its_place(bool isOnline)
    {
        using GameRun game = Begin(new PreferenceStore());
        // Set before Start, so that Russian is the language the game would begin with.
        game.Stage.Device.Language = "ru";
        game.Stage.Device.Network = isOnline ? Network.Local : Network.None;
        game.Network.Answers.Remove(Server + "AndroidBundles/russian.locale");
        Start(game);
        game.Tap("Settings button");
        game.Run(0.5f);
        Assert.Contains("Settings", game.Texts);
        // English is chosen either way, but offline its package can't come either, and Spoken
        // gives null.
        Assert.Equal((Language.English, isOnline ? "english.locale/" + Line : null), (GetLanguage(), Spoken()));
    }

    [Fact]
    public void The_flag_fills_up_and_whoever_changes_his_mind_is_understood()
    {
        using GameRun game = Begin(new PreferenceStore());
        Start(game);
        TaskCompletionSource gate = new();
        // The gate is put up only after Start, so English already speaks and just the Russian
        // package is held back.
        game.Network.Gate = gate.Task;
        ChooseRussian(game);
        game.Run(0.5f);
        Image coming = game.Find<Image>("Coming");
        Assert.Equal((true, "ui/Russian"), (coming.Enabled, coming.Picture?.Path));
        Assert.Equal("english.locale/" + Line, Spoken());

        // Three changes of mind while the package is still on its way. The last one is English, so
        // the Russian voices that arrive after the gate opens must not take over.
        SetLanguage(Language.English);
        SetLanguage(Language.Russian);
        SetLanguage(Language.English);
        gate.SetResult();
        game.Run(1);
        Assert.Equal((false, Language.English, "english.locale/" + Line), (coming.Enabled, GetLanguage(), Spoken()));
    }

    [Fact]
    public void The_list_of_packages_is_fetched_anew_every_week_and_says_which_languages_there_are()
    {
        // The store outlives the five games below, and with it what they know about the last
        // fetch.
        PreferenceStore preferences = new();
        DateTime today = new(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc);
        // The days add up to 0, 3, 8, 3008 and 9. Day 3 still uses the list of day 0, day 8 is
        // more than a week later and fetches the second, and day 3008 the third. Day 9 lies before
        // the last fetch, which must count as out of date too, or the list would stay for years.
        foreach ((int days, int fetched) in new[] { (0, 1), (3, 1), (5, 2), (3000, 3), (-2999, 4) }) // once the clock was wrong
        {
            using GameRun game = Begin(preferences, ManifestLogic.CheckAll);
            today = today.AddDays(days);
            game.Stage.Device.UtcNow = () => today;
            // Only the first is a language. A number and names joined by a comma are forms that
            // Enum.TryParse can accept, so they check that such names are turned away.
            game.Network.Answers[Server + "AndroidBundles/AndroidBundles"] = List(("russian.locale", 7), ("nonlanguage.locale", 7), ("17.locale", 7), ("english,dutch.locale", 7));
            Start(game);
            Assert.Equal(fetched, Prefs.GetInt("MainManifestCacheVersion"));
            Assert.Equal([Language.Russian], available_languages);
            // English is not in the list, so Russian speaks without having been chosen.
            Assert.Equal("russian.locale/" + Line, Spoken());
        }
    }

    [Fact]
    public void Voices_that_are_fetched_anew_speak_at_once()
    {
        using GameRun game = Begin(new PreferenceStore(), ManifestLogic.CheckAll);
        Start(game);
        SoundClip other = Sounds.Get("NonLanguage/Button - Click")!;
        // The voice line keeps its name but gets the recording of a button click. Only the length
        // can then show which of the two is loaded.
        byte[] voices = PackageFile.Write([(Line, AssetKind.Sound, File.ReadAllBytes(ContentFiles.Find($"sounds/{other.Path}.ogg")))]);
        game.Network.Answers[Server + "AndroidBundles/english.locale"] = voices;
        // The version is worked out from the new content, so the list no longer agrees with what
        // the game has loaded.
        game.Network.Answers[Server + "AndroidBundles/AndroidBundles"] = List(("english.locale", PackageFile.VersionOf(voices)));
        BundlesManager.UpdateAndReloadAllBundles();
        game.Run(4);
        Assert.Equal(other.Seconds, LocalizationManager.GetSound(Line)!.Seconds, 0.001f);
    }

    [Theory]
    [InlineData(false, true, 4, 4)]
    [InlineData(false, false, 2, 4)]
    [InlineData(true, true, 2, 4)]
    public void A_failing_server_is_asked_a_few_times(bool isDesktop, bool waits, int requests, int errors)
    {
        using GameRun game = Begin(new PreferenceStore());
        game.Open("MainMenu");
        game.Stage.Device.IsDesktop = isDesktop;
        // One byte is an answer but not a package, hence the error with code 200, where the
        // request itself succeeded.
        game.Network.Answers[Server + "hall"] = [1];
        // Opening the menu may have asked for something; only the requests of the loader below
        // count.
        game.Network.Asked.Clear();
        for (int i = 0; i < errors; i++)
            game.Expect("Load error: Bundle is Null|Code:200");

        int told = 0;
        LoadAssetBundle loader = new LoadAssetBundle(Server + "hall").SetWaitNetworkReachable(waits).OnComplete(_ => told++);
        loader.LoadAsync();
        game.Run(15);
        // Only a phone that waits for a network asks four times, otherwise it is twice. In each
        // case the loader finishes and reports once, though nothing arrived.
        Assert.Equal((requests, 1, true), (game.Network.Asked.Count, told, loader.isDone));
    }

    [Fact]
    public void A_phone_whose_game_is_too_old_is_told_to_update_it()
    {
        using GameRun game = Begin(new PreferenceStore());
        game.Open("MainMenu");
        game.Stage.Device.IsDesktop = false;
        LoadAssetBundle loader = new(Server + "hall");
        loader.LoadAsync();
        game.Run(5);
        // The loader stays unfinished while the message is shown, unlike the one above that gives
        // up and reports.
        Assert.False(loader.isDone);
        Assert.Contains("Update is available!", game.Texts);
    }

    [Fact]
    public void The_second_server_takes_over_for_everybody()
    {
        using GameRun game = Begin(new PreferenceStore());
        game.Open("MainMenu");
        BundlesManager.settings!.global_bundle_storage_alernativePath = "https://second.example/";
        // A package with nothing in it is still a package, so it arrives as something other than
        // null.
        game.Network.Answers["https://second.example/hall"] = PackageFile.Write([]);
        game.Network.Down = Server;
        game.Expect("Change server from: https://server.example/ to: https://second.example/");
        List<Package?> arrived = [];
        game.Network.Asked.Clear();

        new LoadAssetBundle(Server + "hall").OnComplete(arrived.Add).LoadAsync();
        game.Run(1);
        // This loader is given the first address again, but starts only after the first loader has
        // changed servers.
        new LoadAssetBundle(Server + "hall").SetVersion(5).OnComplete(arrived.Add).LoadAsync();
        game.Run(1);
        // The first two requests belong to the first loader, which fails and moves over. The
        // second loader makes only the third and doesn't try the dead server.
        Assert.Equal([Server + "hall", "https://second.example/hall", "https://second.example/hall"], game.Network.Asked);
        Assert.DoesNotContain(null, arrived);
    }

    /// <summary>
    /// Builds the list as the server would send it: a package whose single asset is the manifest
    /// text.
    /// </summary>
    private static byte[] List(params (string Name, UInt128 Version)[] packages) =>
        PackageFile.Write([(BundleManifest.AssetName, AssetKind.Text, System.Text.Encoding.UTF8.GetBytes(BundleManifest.Write(packages)))]);

    /// <summary>
    /// Without a second argument the list of packages is switched off. The settings are written
    /// here, before a scene is opened, so a caller can still change them before Start.
    /// </summary>
    private static GameRun Begin(PreferenceStore preferences, ManifestLogic list = ManifestLogic.Disabled)
    {
        GameRun game = new(preferences: preferences);
        KelmoSettings.settings.asset_bundle_storage_enabled = true;
        KelmoSettings.settings.global_bundle_storage_path = Server;
        BundlesManager.settings!.manifest_state = list;
        foreach ((string address, byte[] content) in _packages ??= SoundPackages.Make())
            game.Network.Answers[address] = content;
        return game;
    }

    /// <summary>As the program does, through the boot scene.</summary>
    private static void Start(GameRun game)
    {
        game.Open("InitScene");
        // The scene's name alone is not enough, as loading may still be going on behind it.
        game.Until(() => game.Stage.Scene.Name == "MainMenu" && !SceneLoaderBase.IsLoadingLevel(), 30);
        game.Run(1);
    }

    /// <summary>
    /// Returns right after the last tap without letting time pass, so that the caller can look at
    /// the change while it is under way.
    /// </summary>
    private static void ChooseRussian(GameRun game)
    {
        game.Tap("Settings button");
        game.Run(0.5f);
        game.Tap("Current");
        game.Run(0.5f);
        game.Tap("Slider/Russian");
    }

    /// <summary>
    /// The path begins with the package's name, such as russian.locale, and is null when there is
    /// no voice.
    /// </summary>
    private static string? Spoken() => LocalizationManager.GetSound(Line)?.Path;
}
