/*
 * Sails the raft through the whole journey and through single mishaps. Sail opens the river scene
 * and has to come first, because Journey and Raft read that scene's static instance. Tests of a
 * single mishap then call Empty, which stops the spawning and hides what is afloat, so that only
 * what Drift sends can meet the raft. Lanes are counted from the top: the raft starts in lane 2,
 * the lowest, and a move up lowers the index. The time, the lost points and the events are static,
 * which carries them over the games on the way.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Game.TaviOsko.Pirates.IslandWay;
using Leaflock.Host;
using PlayerMovement = Leaflock.Game.TaviOsko.Pirates.IslandWay.PlayerMovement;

namespace Leaflock.Tests;

public sealed class RaftTests : IDisposable
{
    private readonly GameRun _run = new();

    public RaftTests() => _run.Open("MainMenu");

    private static IslandWayContainer Journey => IslandWayContainer.Instance!;
    private static PlayerMovement Raft => Journey.PlayerMovement;

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(WayEvents.doplhins, WayEvents.pirates)]
    [InlineData(WayEvents.pirates, WayEvents.doplhins)]
    public void The_whole_journey_meets_both_in_either_order_and_pays_at_home(WayEvents first, WayEvents second)
    {
        Sail();
        // Both events are set before the raft reaches them, so the order is that of the test's
        // arguments.
        EventsGenerator events = _run.Find<EventsGenerator>("Journey");
        (events.points[0].SetEvent, events.points[1].SetEvent) = (first, second);

        foreach (WayEvents expected in new[] { first, second })
        {
            _run.Until(static () => !Journey.MayGoOn, 60);
            Assert.Equal(expected, EventsGenerator.tempPoints!.Last(static point => point.isActed).m_Event);
            int purse = BalanceManager.PlayerBalance;
            float time = LevelTimer.time;
            WinAndComeBack(expected);
            // The journey's clock must stand still during the other game; half a second is allowed
            // for the moments around it.
            Assert.Equal(time, LevelTimer.time, 0.5f);
            Assert.Equal(purse, BalanceManager.PlayerBalance);
            Assert.Equal(40 - LevelTimer.lostPoints, Journey.levelProgressManager.progressPoints);
        }

        int points = 0;
        // The points are noted at each check up to the one that finds the result shown, so the
        // last value belongs to that result.
        _run.Until(() =>
        {
            points = Journey.levelProgressManager.progressPoints;
            return Journey.levelProgressManager.IsShowed;
        }, 60);
        // Once the result is shown, the time and the kept events are cleared, so nothing of this
        // journey enters the next.
        Assert.Equal((0, null), (LevelTimer.time, EventsGenerator.tempPoints));
        int earned = BalanceManager.GetBalanceGlobal(), before = CoinsDataStore.LoadCoins();
        // Fewer than 4 points may bring no coins; from 4 on something must have been earned.
        Assert.True(earned > 0 || points < 4);

        _run.Run(10);
        _run.Tap("Continue");
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        _run.Run(3);
        Assert.Equal(before + earned, CoinsDataStore.LoadCoins());
    }

    [Fact]
    public void A_bump_costs_points_and_a_moment_of_rest()
    {
        Sail();
        Empty();
        Drift("river-log", 0);
        _run.Until(static () => LevelTimer.lostPoints > 0, 5);

        // One bump takes 4 of the 40 points.
        Assert.Equal(36, Journey.levelProgressManager.progressPoints);
        Assert.Equal((0, true, false), (Journey.MovementMultiplier, Journey.LevelTimer.Pause, Raft.Active));
        _run.Run(0.7f);
        Assert.Equal((1, false, true), (Journey.MovementMultiplier, Journey.LevelTimer.Pause, Raft.Active));
        // Still 4 after the rest: the log that was hit must not count again.
        Assert.Equal(4, LevelTimer.lostPoints);
        Assert.Equal(0, _run.Find<CameraShake>("Camera").Duration, 0.02f);
        Assert.Equal(Vector2.Zero, _run.Find("Camera").Place);
    }

    /// <summary>
    /// At 4 points a bump, 2, 5 and 8 bumps leave 32, 20 and 8 of the 40 points.
    /// </summary>
    [Theory]
    [InlineData(2, 3)]
    [InlineData(5, 2)]
    [InlineData(8, 1)] // nobody steered
    public void Even_many_bumps_leave_a_star(int bumps, int stars)
    {
        Sail();
        Empty();
        for (int i = 0; i < bumps; i++)
            Journey.PlayerHitHandler();
        Assert.Equal(stars, Journey.levelProgressManager.StarsInResult());
    }

    [Fact]
    public void A_bump_right_before_a_meeting_sets_nothing_going_again()
    {
        Sail();
        Empty();
        Journey.PlayerView.HitObstacle();
        Journey.SlowDown(0.6f);
        // The meeting comes before the 0.6 seconds of the slowdown are over. After 1.5 seconds the
        // raft must still stand, so the end of the slowdown may not undo the stop.
        _run.Find<EventsGenerator>("Journey").PiratesEvent();
        _run.Run(1.5f);

        Assert.Equal((0, true, false), (Journey.MovementMultiplier, Journey.LevelTimer.Pause, Raft.Active));
    }

    [Fact]
    public void A_chest_is_the_players_at_once_also_when_he_goes_home()
    {
        Sail();
        Empty();
        Drift("river-shell", 0);
        _run.Until(static () => BalanceManager.PlayerBalance > 0, 5);
        // Read between taking the shell and going home: its 2 coins are in the balance already but
        // not yet in the store.
        int before = CoinsDataStore.LoadCoins();

        _run.Player.Press(Key.Escape);
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        _run.Run(3);

        Assert.Equal(before + 2, CoinsDataStore.LoadCoins());
    }

    [Theory]
    [InlineData(0, 4, 2)] // too short
    [InlineData(0, 60, 1)]
    [InlineData(60, 60, 2)] // askew
    [InlineData(0, -60, 2)] // there is no lane below
    public void A_swipe_takes_the_raft_to_the_next_lane(float x, float y, int lane)
    {
        Sail();
        Empty();
        Vector2 from = new(500, 400);

        _run.Drag(from, from + new Vector2(x, y), 0.1f);
        _run.Run(0.7f);

        Assert.Equal(lane, Raft.GetCurLineIndex);
        Assert.Equal(Raft.Positions[lane].Place.Y, Raft.Owner.Place.Y, 0.01f);
    }

    [Fact]
    public void The_hand_shows_the_arrow_until_the_raft_has_changed_its_lane()
    {
        Sail();
        _run.Until(IsHandShown);
        _run.Tap("Down"); // to the bank
        _run.Run(0.7f);
        // The tap on Down changed no lane, so the hand has to come again.
        _run.Until(IsHandShown, 8);

        _run.Tap("Pause");
        _run.Run(0.5f);
        Assert.False(IsHandShown()); // it would point between the buttons of the box
        _run.Tap("Go on");

        // This river is not emptied and something beside the raft may hold it back, so Up is
        // tapped until the lane has changed.
        _run.Until(() =>
        {
            _run.Tap("Up");
            return Raft.GetCurLineIndex == 1;
        });
        // Here the timeout is the success: eight seconds go by without a hand.
        Assert.Throws<TimeoutException>(() => _run.Until(IsHandShown, 8));
    }

    [Fact]
    public void What_lies_beside_the_raft_keeps_it_in_its_lane_until_it_has_passed()
    {
        Sail();
        Empty();
        RiverItem log = Drift("river-log", 1);
        log.Owner.Place = log.Owner.Place with { X = Raft.Owner.Place.X };
        log.movementSpeed = 0;
        _run.Run(0.1f);

        _run.Tap("Up");
        _run.Run(0.3f);
        Assert.Equal(2, Raft.GetCurLineIndex);

        // No second tap follows. The wish to go up is remembered while the log is in the way and
        // carried out when it is gone.
        log.Hide();
        _run.Run(0.7f);
        Assert.Equal(1, Raft.GetCurLineIndex);

        // And what lies in its own lane doesn't.
        RiverItem own = Drift("river-log-stump", 0);
        own.Owner.Place = own.Owner.Place with { X = Raft.Owner.Place.X + 5 };
        own.movementSpeed = 0;
        _run.Tap("Up");
        Assert.Equal(0, Raft.GetCurLineIndex);
    }

    [Fact]
    public void A_quiet_river_leaves_no_garbage()
    {
        Sail();
        Journey.ItemsSpawner.StopSpawn();
        // Nothing new is sent by now, and nine seconds pass before the measuring, so the start of
        // the scene is not counted.
        _run.Run(9);
        Assert.Equal(0, _run.GarbageOf(60));
    }

    [Fact]
    public void Nobody_waits_for_ever_when_the_river_is_full()
    {
        Sail();
        ItemsSpawner river = Journey.ItemsSpawner;
        // Puts the whole pool on the river, so that no item is free and SpawnItem has to give up
        // with null.
        foreach (RiverItem item in river.obstaclesPool)
            river.UpdateItem(item, 0, new Vector2(15, 0));

        Assert.Null(river.SpawnItem(default, 0, river.obstaclesPool));
    }

    [Fact]
    public void Escape_leads_home_while_the_game_is_paused()
    {
        Sail();
        _run.Tap("Pause");
        _run.Run(0.5f);

        _run.Player.Press(Key.Escape);

        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
        Assert.False(PauseManager.IsPaused);
    }

    private bool IsHandShown() => _run.Stage.Find<Finger>() is not null;

    private void Sail()
    {
        _run.Open("IslandWay");
        _run.Run(0.2f);
    }

    /// <summary>From the meeting through its game and back to the river.</summary>
    private void WinAndComeBack(WayEvents meeting)
    {
        Scenes place = meeting == WayEvents.pirates ? Scenes.ShipsFight : Scenes.Dolphins;
        _run.Until(() => SceneLoader.GetCurrentScene() == place);
        if (meeting == WayEvents.pirates)
            GamesOnTheWay.Fight(_run);
        else
            GamesOnTheWay.Feed(_run);
        // Loading must have ended too, since the caller goes on to read Journey right away.
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.IslandWay && !SceneLoaderBase.IsLoadingLevel());
    }

    private static void Empty()
    {
        Journey.ItemsSpawner.StopSpawn();
        foreach (RiverItem item in Journey.ItemsSpawner.obstaclesPool.Concat(Journey.ItemsSpawner.specialItemsPool))
            if (item.IsSummoned)
                item.Hide();
    }

    /// <param name="above">Lanes above the raft's.</param>
    private static RiverItem Drift(string name, int above)
    {
        ItemsSpawner river = Journey.ItemsSpawner;
        MoveLine line = river.lines[Raft.GetCurLineIndex - above];
        // An item already on the river is passed over, and First throws when none of that name is
        // free.
        RiverItem item = river.obstaclesPool.Concat(river.specialItemsPool).First(item => item.Owner.Name == name && !item.IsSummoned);
        river.UpdateItem(item, line.GetSortingOrder, line.GetSpawnPoint with { X = 5 });
        item.Owner.LocalScale = new Vector3(line.GetScale, line.GetScale, 0);
        return item;
    }
}
