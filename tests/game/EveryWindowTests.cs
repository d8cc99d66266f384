/*
 * Reruns tests of other classes in five window shapes and watches where fingers and pointing hands
 * are. The theory sets GameRun.OnBegun, so that the run a replayed test starts gets the window's
 * size and calls Look after each frame; Look gathers what lies outside, and the set must be empty
 * at the end. The hook is static, so it is set before the game is built and cleared afterwards. A
 * second theory checks by itself that scenery fills windows of several widths.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.TaviOsko.Pirates.IslandWay;
using Leaflock.Host;
using Leaflock.Tests.Minigames;

namespace Leaflock.Tests;

/// <summary>The tests that play each game to its end do so in windows of all shapes, and nothing that is needed lies beside the picture.</summary>
public sealed class EveryWindowTests
{
    /// <summary>Pixels for half a finger.</summary>
    private const float FromEdge = 40;

    /// <summary>
    /// The keys become test cases and lead back to the play. A key used twice would silently
    /// replace the earlier entry, as the indexer sets rather than adds.
    /// </summary>
    private static readonly Dictionary<string, Action> _games = new()
    {
        ["Clothes of pirates"] = Play<CabinTests>(static x => x.A_guided_child_dresses_both_and_meets_them_so_on_the_raft_also_after_a_restart()),
        ["River, dolphins and ships"] = Play<RaftTests>(static x => x.The_whole_journey_meets_both_in_either_order_and_pays_at_home(WayEvents.doplhins, WayEvents.pirates)),
        ["Hand at the raft's arrows"] = Play<RaftTests>(static x => x.The_hand_shows_the_arrow_until_the_raft_has_changed_its_lane()),
        ["First shot of the ships"] = Play<ShipsTests>(static x => x.Eight_bursts_send_the_pirates_away_and_the_raft_goes_on()),
        ["Hand at the dolphins"] = Play<DolphinsTests>(static x => x.Who_does_nothing_is_shown_the_way_until_he_takes_something()),
        ["Treasure map"] = Play<TreasureMapTests>(static x => x.The_map_is_put_together_piece_by_piece_and_the_quick_earn_more(35, 2, 3)),
        ["Hand at the map"] = Play<TreasureMapTests>(static x => x.A_hand_shows_how_until_a_piece_is_taken_and_comes_again()),
        ["Sea battle"] = Play<SeaBattleTests>(static x => x.Whoever_taps_every_monster_wins_all_stars_and_comes_home_with_coins()),
        ["Water fight"] = Play<WaterGunTests>(static x => x.Beaten_three_times_the_robot_gives_up_and_one_can_play_again()),
        ["Raft yard"] = Play<RaftYardTests>(static x => x.From_the_first_log_to_the_photo_on_the_board()),
        ["Hand at the raft"] = Play<RaftYardTests>(static x => x.A_finger_that_does_as_the_hand_does_gets_on()),
        ["Hand at the logs"] = Play<RaftYardTests>(static x => x.Whoever_does_nothing_sees_a_star_and_then_a_hand()),
        ["Scout camp"] = Play<ScoutCampTests>(static x => x.From_the_ticket_to_tied_ties_and_home_by_touch_twice_in_a_row()),
        ["Hand at the camp"] = Play<ScoutCampTests>(static x => x.A_hand_points_at_what_is_missing()),
        ["Coast road"] = Play<CoastRoadTests>(static x => x.A_press_chooses_the_level_also_a_locked_one()),
        ["Tic-tac-toe"] = Play<TicTacToeTests>(static x => x.Friends_play_until_one_has_three_rounds("03142 304182 03142", 3, 0)),
        ["Memory"] = Play<MemoryTests>(static x => x.Whoever_finds_a_pair_goes_on([3, 3], 6, 6)),
        ["Ping-pong"] = Play<CourtTests>(static x => x.Two_fingers_play_until_one_has_five_points_and_then_again(MiniGameType.PingPong)),
        ["Volleyball"] = Play<CourtTests>(static x => x.Two_fingers_play_until_one_has_five_points_and_then_again(MiniGameType.Valleyball)),
        ["Mini golf"] = Play<GolfTests>(static x => x.Another_round_begins_at_nought_with_balloons()),
        ["Hand at the golf ball"] = Play<GolfTests>(static x => x.A_hand_shows_each_player_the_pull_until_he_has_holed_and_whoever_does_the_same_holes()),
        ["Arrows"] = Play<ArrowTests>(static x => x.Two_fingers_throw_until_somebody_has_five_coins_and_then_again()),
        ["Mittens"] = Play<MittenTests>(static x => x.Two_fingers_play_until_one_has_three_points_and_then_again()),
        ["Piggy bank"] = Play<MoneyTests>(static x => x.Two_play_at_once_until_one_has_twenty()),
        ["Hand at the money"] = Play<MoneyTests>(static x => x.A_hand_shows_the_way_into_the_basket_until_something_is_in_it()),
    };

    public static TheoryData<string, int, int> All
    {
        get
        {
            TheoryData<string, int, int> all = [];
            // Each game meets each shape: 25 games in 5 windows make 125 cases, from 800 by 1280
            // upright to 2560 by 1080 lying.
            foreach (string game in _games.Keys)
                foreach ((int wide, int high) in new[] { (800, 1280), (1000, 1000), (1500, 1000), (1280, 800), (2560, 1080) })
                    all.Add(game, wide, high);
            return all;
        }
    }

    [Theory]
    [MemberData(nameof(All))]
    public void All_that_is_touched_or_pointed_at_lies_in_the_picture(string game, int wide, int high)
    {
        Rect picture = new(0, 0, wide, high);
        // A set, because Look runs every frame and a hand that stays outside would else be listed
        // again and again.
        SortedSet<string> outside = [];
        GameRun.OnBegun = run =>
        {
            run.Stage.Device.Screen = picture.Size;
            run.Player.AfterFrame = () => Look(run.Stage, picture, outside);
        };
        try
        {
            _games[game]();
        }
        catch (Exception error)
        {
            // A finger beside the picture can be what made the game fail, so the places found so
            // far come before the error.
            Assert.Fail($"{string.Join('\n', outside)}\n{error}");
        }
        finally
        {
            // Runs also after Assert.Fail; a hook left behind would resize the runs of later
            // tests.
            GameRun.OnBegun = null;
        }

        Assert.Empty(outside);
    }

    /// <summary>What begins above or below the usual picture reaches both sides, or the sky has an edge.</summary>
    [Theory]
    [InlineData("WaterGun")]
    [InlineData("RaftYard")]
    [InlineData("ScoutCamp")]
    [InlineData("PiratesCabin")]
    [InlineData("BeachRace")]
    public void Scenery_of_high_windows_is_as_wide_as_each_that_shows_it(string scene)
    {
        using GameRun run = new();
        run.Open(scene);
        // The height stays at 1000, so these go from 0.7 to 1.55 times as wide as high.
        foreach (float wide in new float[] { 700, 1000, 1350, 1500, 1550 })
        {
            run.Stage.Device.Screen = new Vector2(wide, 1000);
            run.Player.Frames(2);
            Rect view = Camera.Main!.View;
            // A sprite out of view may be of any width; one that shows has to span the view. With
            // a view from -5 to 5, a sprite from -6 to 4 fails.
            foreach (Sprite sprite in run.Find("Around").GetAllBelow<Sprite>())
                Assert.True(!sprite.Bounds.Overlaps(view) || (sprite.Bounds.Min.X <= view.Min.X && sprite.Bounds.Max.X >= view.Max.X), $"{sprite.Owner.Name} at {wide}");
        }
    }

    private static void Look(Stage stage, Rect picture, SortedSet<string> outside)
    {
        // Fingers get this smaller rectangle: 800 by 1280 leaves 40 to 760 in width and 40 to 1240
        // in height. Hands are held against the whole picture.
        Rect reach = new(picture.Min + new Vector2(FromEdge), picture.Size - new Vector2(2 * FromEdge));

        // A thing is touched in its middle, so at least half of it is seen. What a finger does on its way is its own affair.
        foreach (Touch touch in stage.Input.Touches)
            if (touch.Phase is TouchPhase.Began or TouchPhase.Ended && !reach.Contains(touch.Place))
                outside.Add($"{stage.Scene.Name}: a finger at {touch.Place:0}");

        // Only a running image named Hand counts, and its point is the middle of its parent's
        // area, not of the image.
        foreach (Image hand in stage.FindAll<Image>())
            if (hand.Owner.Name == "Hand" && hand.IsRunning && hand.Owner.Parent!.Get<Area>()!.ScreenBounds.Center is var tip && !picture.Contains(tip))
                outside.Add($"{stage.Scene.Name}: a hand at {tip:0}");
    }

    /// <summary>
    /// The test is built when the action is called, not when the table is, so each case has a fresh
    /// one and the hook is already set.
    /// </summary>
    private static Action Play<T>(Action<T> play) where T : new() => () =>
    {
        T test = new();
        // A test that isn't disposable gives null here, which using allows.
        using (test as IDisposable)
            play(test);
    };
}
