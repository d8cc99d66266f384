/*
 * Drives real scene changes through SceneLoader and SceneLoaderBase and watches two things: the
 * name of the scene on stage and whether the fade covers it. A test opens a scene, asks for a
 * switch, then lets time run until both are as wanted. Waiting work, offers and broken scenes are
 * put in the way before the switch is asked for. The iterators and offers at the end supply that
 * work and those offers.
 */
using System.Collections;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Minigames;

namespace Leaflock.Tests;

/// <summary>From the program's start to the house, and what can come between two scenes.</summary>
public sealed class SceneChangeTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_first_start_leads_through_the_old_flat_and_later_ones_straight_home()
    {
        _game.Open("InitScene");
        _game.Until(() => Scene == "MainMenu" && !IsCovered, 4);

        _game.Tap("Play");
        _game.Until(() => Scene == "CutScene" && !IsCovered, 4);
        _game.Tap("Skip");
        _game.Until(() => Scene == "HouseInside" && !IsCovered, 20);

        SceneLoader.SwitchToScene(Scenes.MainMenu);
        _game.Until(() => Scene == "MainMenu" && !IsCovered, 4);
        _game.Tap("Play");
        // Play now has to reach the house without a tap on Skip, which the cut scene needed the
        // first time.
        _game.Until(() => Scene == "HouseInside", 4);
    }

    [Fact]
    public void A_second_switch_is_refused_and_gives_the_running_one()
    {
        _game.Open("MainMenu");
        List<(Scenes, Scenes)> seen = [];
        SceneLoader.OnSceneLoadedDelegate note = (from, to) => seen.Add((from, to));
        SceneLoader.OnSceneLoaded += note;
        _game.Expect("There is still a transition to the scene, so the next transition is impossible!");

        TransitionHandler? first = SceneLoader.SwitchToScene(Scenes.CutScene);
        // The refused call returns the handler of the running switch, so its caller holds the way
        // to CutScene and not the one to HouseInside it asked for.
        Assert.Same(first, SceneLoader.SwitchToScene(Scenes.HouseInside));
        _game.Run(3);

        Assert.Equal([(Scenes.MainMenu, Scenes.CutScene)], seen);
        // The event belongs to the type and not to this run, so the listener is taken off by hand.
        SceneLoader.OnSceneLoaded -= note;
    }

    [Theory]
    [InlineData(RoomType.Hall, RoomType.Kitchen)]
    [InlineData(RoomType.Kitchen, RoomType.Hall)]
    public void Of_two_ways_pressed_at_once_one_is_taken(RoomType first, RoomType second)
    {
        _game.Open("HouseInside");
        _game.Run(3);
        _game.Stage.Find<SupermarketPanel>()!.Show();
        _game.Run(1);
        // Both orders are tried, so the result can't come from the layout of the buttons: the
        // stored number must be that of the first press, and the second must not overwrite it.
        Fingers.TapBoth(_game, $"Choice of shop/Button_[{first}]", $"Choice of shop/Button_[{second}]");
        _game.Until(() => Scene == "Supermarket_Base" && !IsCovered, 5);
        Assert.Equal((int)first, Prefs.GetInt(SupermarketLevelFactory.KeyForLoadSupermarketType));
    }

    [Fact]
    public void A_missing_scene_leads_to_the_first_one()
    {
        // Starting away from MainMenu makes the arrival there a real change.
        _game.Open("CutScene");
        SceneLoaderBase.SwitchToScene("Cellar", -1);
        _game.Until(() => Scene == "MainMenu", 4);
    }

    [Fact]
    public void A_held_scene_waits_behind_the_cover()
    {
        _game.Open("MainMenu");
        TransitionHandler way = SceneLoader.SwitchToScene(Scenes.CutScene)!.AllowSceneActivation(false);
        // Longer than the 4 that other tests allow for a whole switch, so a scene still closed by
        // now is closed because it is held.
        _game.Run(5);
        Assert.Equal("MainMenu", Scene);
        Assert.True(IsCovered);

        way.AllowSceneActivation(true);
        _game.Until(() => Scene == "CutScene" && !IsCovered, 3);
    }

    [Fact]
    public void Work_and_offers_that_fail_stop_no_scene_change()
    {
        _game.Open("MainMenu");
        _game.Expect("no paper left");
        _game.Expect("no ink left");
        // LoadAsync starts this one ahead of the switch, while the next is merely handed over to
        // it. Both failures have to be reported without stopping the way to CutScene.
        new LoadableObject.LoadableEnumerator(IeFail("no paper left"), "letter").LoadAsync().LoadForNextScene();
        new LoadableObject.LoadableEnumerator(IeFail("no ink left"), "drawing").LoadForNextScene();
        _game.Expect("no invitation left");
        SceneLoaderBase.AddOffer(new LostInvitation());

        SceneLoader.SwitchToScene(Scenes.CutScene);
        _game.Until(() => Scene == "CutScene" && !SceneLoaderBase.IsLoadingLevel(), 5);
    }

    [Fact]
    public void Waiting_work_is_done_before_the_scene_opens_and_its_progress_rises()
    {
        _game.Open("MainMenu");
        List<float> progress = [];
        Action<float> note = progress.Add;
        SceneLoaderBase.OnLoadProgressChange += note;
        bool done = false;
        new LoadableObject.LoadableEnumerator(IeWork(() => done = true), "work").LoadForNextScene();

        SceneLoader.SwitchToScene(Scenes.CutScene);
        _game.Until(() => Scene == "CutScene" && !SceneLoaderBase.IsLoadingLevel(), 6);
        SceneLoaderBase.OnLoadProgressChange -= note;

        // The work takes a second, so a scene that opened without waiting would find done still
        // false.
        Assert.True(done);
        // The first report is 0.01 and the last exactly 1; the values between them are not
        // compared.
        Assert.Equal(0.01f, progress[0]);
        Assert.Equal(1, progress[^1]);
    }

    [Fact]
    public void An_offer_shows_its_scene_and_resumes_the_way()
    {
        _game.Open("MainMenu");
        Invitation offer = new();
        SceneLoaderBase.AddOffer(offer);

        SceneLoader.SwitchToScene(Scenes.HouseInside);
        // The offer puts InitScene in front of the house. The way goes on when OnComplete is
        // called.
        _game.Until(() => Scene == "InitScene" && !SceneLoaderBase.IsLoadingLevel(), 4);
        offer.OnComplete();
        _game.Until(() => Scene == "HouseInside" && !SceneLoaderBase.IsLoadingLevel(), 4);
        // The detour doesn't count as the previous scene: it is MainMenu, not InitScene.
        Assert.Equal("MainMenu", SceneLoaderBase.GetPreviousSceneName());

        // Too soon for the next one.
        SceneLoader.SwitchToScene(Scenes.MainMenu);
        _game.Run(3);
        Assert.Equal("MainMenu", Scene);
    }

    [Fact]
    public void A_scene_that_cannot_be_built_leaves_the_player_where_he_was()
    {
        _game.Open("MainMenu");
        // The template is registered under "Scenes/" plus the name, and its factory throws as soon
        // as the scene is to be built.
        Resources.Add(new Template<SceneObject>("Scenes/Ruin", static () => throw new InvalidOperationException("no bricks left")));
        _game.Expect("no bricks left");
        SceneLoaderBase.SwitchToScene("Ruin", -1);
        // The cover has to be seen first. Without this wait the next one would be met at once,
        // before the switch had begun.
        _game.Until(() => IsCovered, 1);
        _game.Until(() => !IsCovered, 4);

        Assert.Equal("MainMenu", Scene);
        Assert.False(SceneLoaderBase.IsLoadingLevel());
    }

    [Fact]
    public void A_heavy_scene_that_cannot_be_built_leads_to_the_first_one()
    {
        _game.Open("CutScene");
        Resources.Add(new Template<SceneObject>("Scenes/Ruin", static () => throw new InvalidOperationException("no bricks left")));
        _game.Expect("no bricks left");
        // Unlike the plain switch, this one can't return to the scene it came from. Starting in
        // CutScene tells the fallback to MainMenu apart from staying put.
        SceneLoaderBase.SwitchViaEmpty("Ruin");
        _game.Until(() => Scene == "MainMenu" && !IsCovered, 6);
    }

    [Fact]
    public void A_scene_that_opens_slowly_still_appears_softly()
    {
        _game.Open("MainMenu");
        SceneLoader.SwitchToScene(Scenes.CutScene);
        _game.Until(() => Scene == "CutScene", 4);
        // One single frame of 0.6 plays the slow opening. The cover must still be at least 0.8
        // opaque after it, so the fade may not advance by the whole length of such a frame.
        _game.Stage.Frame(0.6);

        Assert.InRange(ServiceFade.Instance!.Owner.Get<ElementGroup>()!.Alpha, 0.8f, 1);
    }

    [Fact]
    public void The_window_may_close_while_scenes_change()
    {
        _game.Open("MainMenu");
        SceneLoader.SwitchToScene(Scenes.HouseInside);
        // Stops in the middle of the change, and Dispose then ends the game. The test passes if
        // nothing throws.
        _game.Run(0.7f);
    }

    [Fact]
    public void Escape_leads_back_where_a_scene_says_so()
    {
        _game.Open("CutScene");
        _game.Run(0.1f);
        _game.Player.Press(Key.Escape);
        _game.Until(() => Scene == "MainMenu", 4);
    }

    private string Scene => _game.Stage.Scene.Name;

    /// <summary>
    /// No fade instance at all counts as uncovered.
    /// </summary>
    private static bool IsCovered => ServiceFade.Instance is { Owner.IsActive: true };

    /// <summary>
    /// The pause before the throw makes the work fail when it is resumed and not when it is
    /// started.
    /// </summary>
    private static IEnumerator IeFail(string why)
    {
        yield return null;
        throw new InvalidOperationException(why);
    }

    private static IEnumerator IeWork(Action done)
    {
        yield return Wait.Seconds(1);
        done();
    }

    /// <summary>
    /// Fails at the question whether it is valid, before its scene could be shown.
    /// </summary>
    private sealed class LostInvitation : Invitation
    {
        public override bool IsValid() => throw new InvalidOperationException("no invitation left");
    }

    private class Invitation : SceneOfferBase
    {
        public override int priority => 10;
        public override bool type => false;

        public override string OfferScene() => "InitScene";

        /// <summary>
        /// Both ends of the later way back from the house are listed, so it isn't this list that
        /// keeps the offer from showing a second time.
        /// </summary>
        public override HashSet<string> ScenesList() => ["MainMenu", "HouseInside"];
    }
}
