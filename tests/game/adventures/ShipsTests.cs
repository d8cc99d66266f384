/*
 * Plays the ShipsFight scene by finger: taps on flying cannonballs earn points until the pirates
 * give way and IslandWay loads. Fight opens the scene, and Learn goes on past the first ball, at
 * which the game holds its clock until that ball is burst. Flying picks the ball to tap, so a test
 * first waits until one is interactive. Heroes and Pirates are looked up from PlayerShip.instance
 * at each use, so no ship is kept from a fight that has been left.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.ShipsFight;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class ShipsTests : IDisposable
{
    private readonly GameRun _run = new();

    public ShipsTests() => _run.Open("MainMenu");

    private static PlayerShip Heroes => PlayerShip.instance!;
    private static EnemyShip Pirates => Heroes.enemie;
    private static bool IsHeld => Stage.Current.Clock.Scale == 0;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Eight_bursts_send_the_pirates_away_and_the_raft_goes_on()
    {
        Fight();
        _run.Until(static () => IsHeld);
        // A held clock brings the ball no nearer, so even after three seconds it must still be
        // small.
        _run.Run(3);
        EnemyCannonball first = Flying();
        Assert.InRange(first._picture.LocalScale.X, 0.15f, 0.3f);

        // Far away as it is, it is as large for a finger as all others.
        _run.Tap(Camera.Main!.ToScreen(first.Owner.Place + new Vector2(0.7f, 0)));
        Assert.False(IsHeld);

        // The held ball was the first burst, so the seven in this loop make eight.
        for (int burst = 1; burst < 8; burst++)
        {
            Assert.Equal(burst, Heroes.currentPoints);
            _run.Until(static () => Array.Exists(Pirates.cannonball, static ball => ball.isInteractive));
            _run.Run(0.3f);
            _run.Tap(Flying().Owner.Name);
        }

        _run.Run(2.5f);
        Assert.Equal((-1, false), (Pirates.Owner.LocalScale.X, Pirates.canFire));
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.IslandWay, 5);
    }

    [Fact]
    public void A_ball_that_nobody_taps_splashes_down_and_is_shot_again()
    {
        Learn(ballsInVolley: 1);
        _run.Until(static () => Array.Exists(Pirates.cannonball, static ball => ball.isInteractive));
        EnemyCannonball ball = Flying();
        int landed = 0;
        ball.OnHit += () => landed++;

        _run.Until(() => landed == 1, 3);
        Assert.InRange(Camera.Main!.ToScreen(ball.Owner.Place).Y, 150, 400); // on open water, below the sails
        _run.Tap(ball.Owner.Name);
        // This one point comes from the ball burst in Learn; the tap on a ball that has already
        // landed adds none.
        Assert.Equal(1, Heroes.currentPoints);

        _run.Until(() => !ball.Owner.Active, 1);
        _run.Until(() => ball.isInteractive, 20);
    }

    /// <summary>Looks, thinks, and taps where the ball was: of several it hits one that comes after.</summary>
    [Fact]
    public void A_child_that_taps_where_a_ball_was_wins_within_minutes()
    {
        const int fights = 3;
        double began = _run.Stage.Clock.Now;
        for (int i = 0; i < fights; i++)
        {
            Fight();
            while (Heroes.currentPoints < Heroes.pointsToWeen)
            {
                _run.Until(static () => Array.Exists(Pirates.cannonball, static ball => ball.isInteractive));
                Vector2 seen = Camera.Main!.ToScreen(Flying().Owner.Place);
                _run.Run(Dice.Range(1.5f, 3));
                _run.Tap(seen + new Vector2(Dice.Range(-40f, 40f), Dice.Range(-40f, 40f)));
            }
        }

        // Three fights have 360 s between them, so a slow one may be made up for by a quick one.
        Assert.InRange(_run.Stage.Clock.Now - began, 0, fights * 120);
    }

    [Fact]
    public void The_end_of_a_pause_leaves_the_first_ball_in_the_air()
    {
        Fight();
        _run.Until(static () => IsHeld);
        Vector2 place = Flying().Owner.Place;

        _run.Tap("Pause");
        _run.Run(0.5f);
        _run.Tap("Go on");
        _run.Run(2);
        // Going on has to bring back the clock scale of 0 from before the pause. With any other
        // scale the ball would have left its place in these two seconds.
        Assert.Equal((false, true, place), (PauseManager.IsPaused, IsHeld, Flying().Owner.Place));

        _run.Tap(Flying().Owner.Name);
        Assert.Equal((false, 1), (IsHeld, Heroes.currentPoints));
    }

    [Fact]
    public void Bursting_more_after_the_victory_changes_nothing()
    {
        Learn();
        // Set after Learn, whose burst also counts. With at least two balls up, the points go from
        // pointsToWeen - 1 to pointsToWeen + 1 or more, and the loop below ends because a burst
        // ball is no longer interactive.
        Heroes.currentPoints = Heroes.pointsToWeen - 1;
        _run.Until(static () => Pirates.cannonball.Count(static ball => ball.isInteractive) > 1, 60);
        while (Array.Find(Pirates.cannonball, static ball => ball.isInteractive) is { } ball)
            _run.Tap(ball.Owner.Name);

        Assert.True(Heroes.currentPoints > Heroes.pointsToWeen);
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.IslandWay, 5);
    }

    [Theory]
    [InlineData("ShipsFight")]
    [InlineData("Dolphins")]
    public void Waiting_for_a_finger_leaves_no_garbage(string scene)
    {
        _run.Open(scene);
        // Gives the scene time to get through its start, so that only the waiting is measured.
        _run.Run(4);
        Assert.Equal(0, _run.GarbageOf(40));
    }

    private void Fight()
    {
        _run.Open("ShipsFight");
        _run.Run(0.1f);
    }

    private void Learn(int ballsInVolley = 3)
    {
        Fight();
        // One above the largest volley wanted: 2 for single balls.
        Pirates.queueMax = ballsInVolley + 1;
        _run.Until(static () => IsHeld);
        _run.Tap(Flying().Owner.Name);
    }

    /// <summary>
    /// Takes the first interactive ball in array order, not the nearest. With none in the air the
    /// result is null in spite of the mark, so wait for one first.
    /// </summary>
    private static EnemyCannonball Flying() => Array.Find(Pirates.cannonball, static ball => ball.isInteractive)!;
}
