/*
 * Follows the question about the house from its triggers (the star panel, the pop-up, a mission or
 * a direct launch) to the rating scene and back to where the player was or wanted to go. InHouse
 * prepares the house and records the scenes entered, and Arrive waits for the next one. On the way
 * back the game may pass through the scene called Between, which moves on by itself. What was
 * answered is kept in Prefs, and those counters decide whether the question may come again.
 */
using System.Text;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>From the star in the house to "Do you like our house?" and back again.</summary>
public sealed class RatingTests
{
    /// <summary>
    /// Constants made with nameof, because the attributes below accept only constant values.
    /// </summary>
    private const string House = nameof(Scenes.HouseInside), Garden = nameof(Scenes.OutDoors), Rating = nameof(Scenes.RateMeScene), Between = nameof(Scenes.RateMeFakeLauncher);

    /// <summary>
    /// The taps are separated by "; ". In the fifth row five stars are counted as liked when
    /// tapped, and the answer with three adds a dislike, so both counters end at 1. In the last row
    /// "Answer" does nothing without a star, and only "Close" is counted.
    /// </summary>
    [Theory]
    [InlineData("Star 5", 1, 0, 0, false)]
    [InlineData("Star 4", 1, 0, 0, true)] // then advertising offers come only when the fade has foreseen them
    [InlineData("Star 5; Close", 1, 0, 0, false)] // who leaves after a good answer has given it
    [InlineData("Star 1; Answer", 0, 1, 0, false)]
    [InlineData("Star 5; Star 3; Answer", 1, 1, 0, false)] // the last star counts; the first one is remembered
    [InlineData("Answer; Close", 0, 0, 1, true)] // without a star there is no answer
    public void The_star_leads_to_the_question_and_each_answer_back(string taps, int liked, int disliked, int closed, bool forChildren)
    {
        using GameRun game = InHouse(StarHouse.PutPanel, out List<string> way);
        AdsInterop.isChildrenAudience = forChildren;
        game.Until(() => game.Find<UIRateMePanel>("Rating star").IsShown);
        game.Run(1);
        game.Tap("Rating star/Star");
        // The second tap must not launch the question twice; the recorded way below holds the
        // rating scene once.
        game.Tap("Rating star/Star");
        Arrive(game, Rating);

        foreach (string tap in taps.Split("; "))
            game.Tap(tap);
        // The box about a review comes only after a purely good answer. With 1 liked and 1
        // disliked it is skipped, and the way back begins at once.
        if (liked > disliked)
        {
            game.Run(2);
            game.Tap("WarningPanel/Yes");
        }

        game.Until(() =>
        {
            Thread.Sleep(1); // the review answers on a thread of its own
            return game.Stage.Scene.Name == House && !SceneLoaderBase.IsLoadingLevel();
        });
        Assert.Equal([Rating, Between, House], way);
        Assert.Equal((liked, disliked, closed), (Prefs.GetInt("RateMeModule:positive"), Prefs.GetInt("RateMeModule:negative"), Prefs.GetInt("RateMeModule:closed")));
        Assert.Equal((1, false), (RateMeService.GetCurrentLaunchCounter(), Prefs.Has("KeyForRateMeShow")));
    }

    /// <summary>
    /// The mission may start both times, so the first run isn't turned away; it simply ends without
    /// a question, and only the second leads to the rating scene.
    /// </summary>
    [Fact]
    public void In_a_furnished_house_the_family_asks_every_other_time()
    {
        using GameRun game = InHouse(static _ => { }, out List<string> way);
        Assert.True(StarHouse.Mission.Value.MissionBase!.CanBeStarted(out _));
        StarHouse.Mission.Value.Instantiate(null).StartMission();
        game.Run(6);
        Assert.Empty(way);

        Assert.True(StarHouse.Mission.Value.MissionBase!.CanBeStarted(out _));
        StarHouse.Mission.Value.Instantiate(null).StartMission();
        Arrive(game, Rating);
    }

    /// <summary>
    /// The star still works, but the way goes through the scene between and straight home, without
    /// a question that couldn't be sent on.
    /// </summary>
    [Fact]
    public void Without_a_network_the_star_leads_nowhere_else()
    {
        using GameRun game = InHouse(StarHouse.PutPopUp, out List<string> way);
        game.Stage.Device.Network = Network.None;
        game.Until(() => game.Find<RateMeClickablePopup>("Rating star").IsShown);
        game.Run(1);
        game.Tap("Rating star/Star");
        Arrive(game, Between);
        Arrive(game, House);
        Assert.Equal([Between, House], way);
    }

    [Fact]
    public void A_second_try_within_a_minute_waits_for_the_next_way_out()
    {
        using GameRun game = InHouse(static _ => { }, out List<string> way);
        RateMeLauncher.Launch();
        Arrive(game, Rating);
        game.Tap("Close");
        Arrive(game, House);
        // Forgets the first round, so the list holds only what the early second try causes.
        way.Clear();

        RateMeLauncher.Launch();
        Arrive(game, Between);
        Arrive(game, House);
        Assert.Equal([Between, House], way);

        // An answer doesn't lead away from where the player was going.
        game.Run(65);
        // After 65 seconds the question that was put off is due and steps into the way to the
        // garden. The answer then leads on to the garden directly, not back to the house.
        SceneLoader.SwitchToScene(Scenes.OutDoors);
        Arrive(game, Rating);
        game.Tap("Star 2");
        game.Tap("Answer");
        Arrive(game, Garden);
        Assert.Equal([Between, House, Rating, Garden], way);
    }

    /// <summary>
    /// The stored number says where to return. No scene, one that isn't built and a number outside
    /// the list all fall back to the house, so the scene between can't become a dead end.
    /// </summary>
    [Theory]
    [InlineData((int)Scenes.OutDoors, Garden)]
    [InlineData((int)Scenes.None, House)]
    [InlineData((int)Scenes.Sup_Hall, House)] // not built
    [InlineData(-7, House)]
    public void Nobody_is_left_between_the_scenes(int from, string to)
    {
        using GameRun game = new();
        game.Open("MainMenu");
        // Written after the menu has opened and right before the switch, so it is the value found
        // on arrival.
        Prefs.SetInt("CurrentActiveSceneKey", from);
        SceneLoader.SwitchToScene(Scenes.RateMeFakeLauncher);
        Arrive(game, to);
    }

    [Fact]
    public void Who_is_leaving_anyway_isnt_asked()
    {
        using GameRun game = InHouse(static _ => { }, out List<string> way);
        SceneLoader.SwitchToScene(Scenes.OutDoors);
        // The switch to the garden is already under way, so the launch must be dropped without
        // changing its target.
        RateMeLauncher.Launch();
        Arrive(game, Garden);
        Assert.Equal([Garden], way);
    }

    /// <summary>
    /// Two games share one store: the first ends while the question is open, the second must play
    /// on normally. The good answer is already saved when the star is tapped, so it survives
    /// without the way back.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("Star 5", 1)]
    [InlineData("Star 5; wait", 1)] // the review is open
    public void The_window_may_close_at_the_question(string taps, int liked)
    {
        PreferenceStore saved = new();
        using (GameRun game = new(preferences: saved))
        {
            game.Open(House);
            RateMeLauncher.Launch();
            Arrive(game, Rating);
            // Splitting an empty text would give one empty entry and a tap on nothing, so empty
            // entries are removed.
            foreach (string tap in taps.Split("; ", StringSplitOptions.RemoveEmptyEntries))
            {
                if (tap == "wait")
                    game.Run(2);
                else
                    game.Tap(tap);
            }
        }

        using GameRun next = new(preferences: saved);
        next.Open(House);
        SceneLoader.SwitchToScene(Scenes.OutDoors);
        Arrive(next, Garden);
        Assert.Equal((liked, liked == 0), (Prefs.GetInt("RateMeModule:positive"), RateMeModule.IsValidEvaluation()));
    }

    /// <summary>
    /// One good answer, two bad ones or three closings are each enough to end the asking. One bad
    /// and two closed stay below both limits, so that row is still asked.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 2, true)]
    [InlineData(1, 0, 0, false)]
    [InlineData(0, 2, 0, false)]
    [InlineData(0, 0, 3, false)]
    public void Enough_answers_are_enough(int liked, int disliked, int closed, bool isAsked)
    {
        using GameRun game = new();
        game.Open("BareStage");
        Prefs.SetInt("RateMeModule:positive", liked);
        Prefs.SetInt("RateMeModule:negative", disliked);
        Prefs.SetInt("RateMeModule:closed", closed);
        Assert.Equal(isAsked, RateMeModule.ShowDialogue(true, load_scene: false));
    }

    [Fact]
    public void The_question_can_lie_over_a_scene_and_leaves_it_in_peace_for_a_minute()
    {
        using GameRun game = new();
        game.Open("BareStage");
        LocalizationManager.SetLanguage(Languages.Language.Russian);
        Assert.True(RateMeModule.ShowDialogue(true));
        game.Run(0.5f);
        Assert.Contains("Тебе нравится наш дом?", game.Texts);
        Assert.True(AudioControllerBase.IsSoundPlaying("kelmo_rateme_dialogue", false));

        game.Tap("RateMeCanvas/Close");
        game.Run(0.1f);
        // Joined with "or" under one denial: window, text and voice must all have gone.
        Assert.False(RateMeModule.IsVisible() || game.Texts.Contains("Тебе нравится наш дом?") || AudioControllerBase.IsSoundPlaying("kelmo_rateme_dialogue", false));
        // One closing is far from the limit of three, so only the time since the last question can
        // refuse here; after 61 seconds it no longer does.
        Assert.False(RateMeModule.ShowDialogue(true));
        game.Run(61);
        Assert.True(RateMeModule.ShowDialogue(true));
    }

    /// <summary>
    /// The star is still away after 239 seconds and there after 241, so it comes at about four
    /// minutes. It leaves within the next 20 seconds and comes a second time after another 241.
    /// </summary>
    [Fact]
    public void The_star_comes_every_few_minutes_until_somebody_likes_the_house()
    {
        using GameRun game = new();
        UIRateMePanel star = OnBareStage(game).Find<UIRateMePanel>("Rating star");
        star._enableDebugShow = false;
        game.Run(239);
        Assert.False(star.IsShown);
        game.Run(2);
        Assert.Equal((true, 1), (star.IsShown, Prompts));
        game.Run(20);
        Assert.False(star.IsShown);
        game.Run(241);
        Assert.Equal((true, 2), (star.IsShown, Prompts));

        Prefs.SetInt("RateMeModule:positive", 1);
        // Longer than the gap between two appearances, so a third one would have been seen if the
        // good answer didn't prevent it.
        game.Run(300);
        Assert.Equal((false, 2), (star.IsShown, Prompts));

        // Asked twice, nobody is asked in the next scene.
        Prefs.SetInt("RateMeModule:positive", 0);
        // Opening the stage again gives a new star, but the count of prompts stays in Prefs. The
        // good answer is taken back first, so only the two earlier prompts can keep this star
        // away.
        star = OnBareStage(game).Find<UIRateMePanel>("Rating star");
        game.Run(5);
        Assert.Equal((false, 2), (star.IsShown, Prompts));
    }

    [Fact]
    public void Pop_ups_end_after_the_third()
    {
        using GameRun game = new();
        game.Open("BareStage");
        // The manager has to be in the scene before the pop-up is put there.
        game.Stage.Scene.Children.Add(new SceneObject("Manager") { Components = { new ClickablePopupManager() } });
        StarHouse.PutPopUp(Screen(game));
        game.Run(2.5f);
        Assert.Equal((true, 1), (game.Find<RateMeClickablePopup>("Rating star").IsShown, Prompts));
        // Long enough for more than three appearances: the first came within 2.5 seconds, and the
        // count must stop at 3.
        game.Run(150);
        Assert.Equal((false, 3), (game.Find<RateMeClickablePopup>("Rating star").IsShown, Prompts));
    }

    [Theory]
    [InlineData("Android", "Rate Me scenes: <b>HouseInside</b> interval: <b>65 sec</b>")]
    [InlineData("Windows", "Rate Me offer: <b>disabled</b>")]
    public void Only_a_phone_asks(string platform, string told)
    {
        using GameRun game = new();
        game.Open("BareStage");
        game.Stage.Device.Platform = platform;
        StringBuilder text = new();
        RataMeBaseOffer.AddRateMeInfoToHiddenMenu(text);
        // Only the line break at the end is cut off; the rest must match exactly.
        Assert.Equal(told, text.ToString().TrimEnd());
        Assert.Equal(platform == "Android", RateMeModule.ShowDialogue(true));
    }

    /// <summary>
    /// Unlike the tests above, nothing is put into the house through StarHouse. Inactive panels are
    /// searched as well, since a star waiting out of sight would still ask later.
    /// </summary>
    [Theory]
    [InlineData(House)]
    [InlineData(Garden)]
    public void The_game_as_it_is_asks_nobody(string scene)
    {
        using GameRun game = new();
        game.Open(scene);
        game.Run(1);
        Assert.DoesNotContain(game.Stage.FindAll<UIPanelBase>(alsoInactive: true), static panel => panel is UIRateMePanel or ClickablePopup);
        Assert.Empty(game.Stage.Find<ClickablePopupManager>()!._popUps);
    }

    private static int Prompts => Prefs.GetInt("CountOfRatingPrompt");

    /// <summary>
    /// StarHouse has to be prepared before the house opens. Listening starts after that, so the
    /// list doesn't contain the first arrival. A lambda can't capture an out parameter, so a local
    /// variable refers to the same list.
    /// </summary>
    private static GameRun InHouse(Action<SceneObject> put, out List<string> way)
    {
        GameRun game = new();
        StarHouse.Begin(put);
        game.Open(House);
        List<string> seen = way = [];
        game.Stage.OnSceneChanged += (_, scene) => seen.Add(scene);
        return game;
    }

    /// <summary>
    /// Opens the stage afresh on each call, which lets one game go through two scenes with a new
    /// star in each.
    /// </summary>
    private static GameRun OnBareStage(GameRun game)
    {
        game.Open("BareStage");
        StarHouse.PutPanel(Screen(game));
        return game;
    }

    private static SceneObject Screen(GameRun game)
    {
        SceneObject screen = new("Screen") { Components = { new Canvas() } };
        game.Stage.Scene.Children.Add(screen);
        return screen;
    }

    /// <summary>
    /// Elsewhere a second is added for the scene to settle. The scene between goes on by itself,
    /// and in that second the game could already have left it.
    /// </summary>
    private static void Arrive(GameRun game, string scene)
    {
        game.Until(() => game.Stage.Scene.Name == scene && !SceneLoaderBase.IsLoadingLevel());
        if (scene != Between)
            game.Run(1);
    }
}
