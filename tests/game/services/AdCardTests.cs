/*
 * Plays whole games through their scenes and checks where advertising appears, what it pays, what
 * it does to a game behind it and what is logged. The tests build a GameRun; those that need
 * advertising then either install a LocalMediation through Advertisers.Allow or write the settings
 * file before Start opens InitScene. Start returns once the remote values are in and the first ads
 * have had time to load, while Go moves between scenes and waits out the loading on both sides.
 * The mediation and the AdsManager events are static, so the order of setup, opening and asking
 * matters.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests;

/// <summary>Cards over the game and between its scenes, and the peace of a game without any.</summary>
public sealed class AdCardTests
{
    /// <summary>
    /// Five earlier launches are stored because a very first game gets no card even with
    /// advertising allowed, and the silence here mustn't come from that.
    /// </summary>
    [Fact]
    public void The_shipped_game_knows_no_advertising()
    {
        PreferenceStore install = new();
        install.Set(AppLauchCounter.AppLauchCounterPrefs, 5);
        using GameRun game = new(preferences: install);
        List<string> seen = [];
        // Hung on AfterFrame below, so a card or strip that lives for a single frame is still
        // caught. Coins are searched among inactive objects too, as a hidden one would already be
        // a trace of advertising.
        void Look()
        {
            foreach (object found in game.Stage.FindAll<AdCard>().Concat<object>(game.Stage.FindAll<AdStrip>()).Concat(game.Stage.FindAll<AdsCoin>(alsoInactive: true)))
                seen.Add($"{found.GetType().Name} in {game.Stage.Scene.Name}");
        }

        // The events are heard from before InitScene opens, which covers the opening itself; Look
        // only starts after it.
        AdsInterop.OnFullscreenAdVisibilityChanged += isVisible => seen.Add($"visible {isVisible}");
        AdsManager.OnBannerShown += () => seen.Add("strip");
        game.Open("InitScene");
        game.Player.AfterFrame = Look;
        foreach (Scenes scene in new[] { Scenes.MainMenu, Scenes.HouseInside, Scenes.OutDoors, Scenes.HouseInside, Scenes.Supermarket_Base, Scenes.MainMenu })
        {
            Go(game, scene);
            game.Run(20);
        }

        game.Player.AfterFrame = null;
        Assert.Empty(seen);
        Assert.False(AdsManager.MayOffer(AdTypeFlags.Rewarded));
    }

    /// <summary>
    /// The value carries its own quotes, so the rows can tell text from a number: AdFormats with
    /// "15" in quotes writes {"AdFormats":"15"}, and without them {"AdFormats":15}. Both must work,
    /// while a word that is no number or a wrong key must leave the game without coins instead of
    /// failing.
    /// </summary>
    [Theory]
    [InlineData("AdFormats", "\"15\"", true)]
    [InlineData("AdFormats", "15", true)]
    [InlineData("AdFormats", "\"8\"", false)]
    [InlineData("AdFormats", "\"many\"", false)]
    [InlineData("Formats", "\"15\"", false)]
    public void The_file_of_the_players_folder_switches_formats_on(string name, string value, bool isOn)
    {
        using GameRun game = new();
        // In a raw string with two dollar signs only doubled braces insert a value, so the single
        // outer ones stay as the braces of the JSON. The file must exist before Start, since the
        // values are read on the way through InitScene.
        game.Stage.Files.WriteText(RemoteConfigService.FileName, $$"""{"{{name}}":{{value}}}""");
        Start(game);
        Go(game, Scenes.HouseInside);
        game.Run(2);
        Assert.Equal(isOn ? 2 : 0, game.Stage.FindAll<AdsCoin>().Count);
        if (!isOn)
            return;

        game.Tap("Big coin");
        game.Run(6);
        // The reward isn't one fixed sum, so both ends of the range, 6 and 14, are accepted.
        Assert.InRange(CoinsDataStore.LoadCoins(), 6, 14);
    }

    /// <summary>
    /// A card that breaks off has still been seen, whereas a refused one never gets onto the
    /// screen. The last row differs from the first only in the stored launches: 0 instead of 1.
    /// </summary>
    [Theory]
    [InlineData(AdAnswer.Shows, 1, true)]
    [InlineData(AdAnswer.BreaksOff, 1, true)]
    [InlineData(AdAnswer.Refuses, 1, false)]
    [InlineData(AdAnswer.NothingLoaded, 1, false)]
    [InlineData(AdAnswer.Shows, 0, false)] // the very first game
    public void Between_two_scenes_a_card_may_come_and_the_way_always_goes_on(AdAnswer answer, int gamesBefore, bool comes)
    {
        PreferenceStore install = new();
        install.Set(AppLauchCounter.AppLauchCounterPrefs, gamesBefore);
        using GameRun game = new(preferences: install);
        LocalMediation service = Advertisers.Allow(AdTypeFlags.Everything);
        service.Interval = 0;
        game.Open("HouseInside");
        game.Run(6);
        // Changed only after six seconds under the default answer, so the first ads are loaded
        // normally and the failure strikes at the moment of showing.
        service.Answer = answer;
        bool hasCome = false;
        // The card is gone again by the time the new scene stands, so it has to be looked for
        // after each frame and remembered with the or-assignment.
        game.Player.AfterFrame = () => hasCome |= game.Stage.Find<AdCard>() is not null;
        SceneLoader.SwitchToScene(Scenes.OutDoors);
        game.Until(() => game.Stage.Scene.Name == "OutDoors" && !SceneLoaderBase.IsLoadingLevel());
        game.Player.AfterFrame = null;
        Assert.Equal(comes, hasCome);
        // Whatever the answer was, the flag must be down, or later requests would be turned away
        // as if a card still covered the screen.
        Assert.False(AdsInterop.isFullscreenAdVisible);
    }

    [Fact]
    public void Behind_a_card_the_game_waits_in_silence_and_feels_nothing()
    {
        using GameRun game = new();
        Advertisers.Allow(AdTypeFlags.Rewarded);
        game.Open("HouseInside");
        game.Run(6);
        // Carry leaves the finger down, so the card comes in the middle of a drag; LetGo follows
        // only after it has gone.
        game.Carry("Papa", Hand.CircleOf(game, "SofaLagoon").Owner.Place);
        SceneObject papa = game.Find("Papa");
        Vector2 held = papa.Place;
        double before = game.Stage.Clock.Now;
        // The looping source that is playing is the music; its position is noted to prove that it
        // stands still, not merely that it is quiet.
        SoundSource music = game.Stage.FindAll<SoundSource>().Find(static source => source is { IsPlaying: true, Loop: true })!;
        float at = music.Time;
        AdsManager.ShowRewardedAd(null, null);
        PauseManager.SetPause(true); // it runs also then
        game.Player.Frames(2);
        // Neither the tap nor Escape may reach the covered game: the scene must stay the same and
        // the clock must not move at all, hence the exact comparison.
        game.Tap(new Vector2(640, 400));
        game.Player.Press(Key.Escape);
        game.Run(1);
        Assert.Equal(before, game.Stage.Clock.Now);
        Assert.Equal("HouseInside", game.Stage.Scene.Name);
        Assert.Equal(music.Time, at);
        // With the second before, the card has had six seconds and must have left the foreground
        // by itself.
        game.Run(5);
        Assert.Null(game.Stage.Foreground);
        PauseManager.SetPause(false);
        game.Player.LetGo(new Vector2(640, 400));
        game.Run(1);

        // The finger was gone for him, so he stands where it held him, and lives on.
        Assert.False(papa.Get<LocationPerson>()!.MouseDrag!.IsDraggingNow);
        // Papa may end on the floor or be busy with a wish; anything else would leave him hanging
        // where the finger lost him.
        Assert.True(game.Stage.Floor.Contains(papa.Place) || papa.Get<LocationPerson>()!.CurrentWish is not null, $"{held} {papa.Place}");
        Assert.True(game.Stage.Clock.Now > before);
    }

    [Fact]
    public void What_is_shown_and_earned_is_counted()
    {
        using GameRun game = new();
        game.Stage.Files.WriteText(RemoteConfigService.FileName, """{"AdFormats":"15"}""");
        Start(game);
        AdsManager.ShowRewardedAd(null, null);
        game.Run(6);
        // Only lines with these three beginnings count, and Distinct keeps the first of equal
        // ones. The order of first appearance is therefore checked, but not how often a line
        // repeats.
        string[] lines = [.. ((EventLog)EventServices.First).Lines.Where(static line => line.StartsWith("ads_") || line.StartsWith("revenue") || line.StartsWith("new_"))];
        Assert.Equal(
            ["new_session", """ads_counter {"show_banner":"1"}""", "revenue Banner Leaflock strip 0 USD", """ads_counter {"before_reward":"1"}""", "revenue Rewarded Leaflock card 0 USD", """ads_counter {"after_reward":"1"}"""],
            lines.Distinct());
        Assert.Equal("Leaflock", AdsManager.GetInfoLastActiveAd(AdKind.Rewarded));
    }

    [Fact]
    public void The_screen_stays_awake_where_the_family_is()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        // A null means that the screen never goes to sleep; the supermarket gives it 60.
        foreach ((Scenes scene, int? sleepAfter) in new (Scenes, int?)[] { (Scenes.HouseInside, null), (Scenes.Supermarket_Base, 60), (Scenes.OutDoors, null) })
        {
            Go(game, scene);
            Assert.Equal(sleepAfter, game.Stage.Device.SleepAfter);
        }
    }

    /// <summary>
    /// Subscribes before opening so that a quick load isn't missed, and keeps the delegate in a
    /// variable because the static event needs the same one to let go of it. The last seven seconds
    /// give the first ads time to load.
    /// </summary>
    private static void Start(GameRun game)
    {
        bool isLoaded = false;
        Action note = () => isLoaded = true;
        GameRemoteConfigController.OnRemoteLoadingDone += note;
        game.Open("InitScene");
        game.Until(() =>
        {
            Thread.Sleep(1); // the values come from a worker thread
            return isLoaded;
        });
        GameRemoteConfigController.OnRemoteLoadingDone -= note;
        game.Run(7);
    }

    /// <summary>
    /// A load that is still running is waited out first, so the switch isn't asked for in the
    /// middle of another. Afterwards the name alone isn't enough, as the loader may still be at
    /// work in the new scene.
    /// </summary>
    private static void Go(GameRun game, Scenes scene)
    {
        game.Until(static () => !SceneLoaderBase.IsLoadingLevel());
        SceneLoader.SwitchToScene(scene);
        game.Until(() => game.Stage.Scene.Name == $"{scene}" && !SceneLoaderBase.IsLoadingLevel());
    }
}
