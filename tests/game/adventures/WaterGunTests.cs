/*
 * Plays the WaterGun fight, in which robots throw balloons and taps shoot water at them. Begin
 * opens the scene anew, and Hit taps the middle of the robot that is out at that moment. Game is
 * looked up at each use, so after a restart the tests see the new fight. A fight starts with 30
 * points and is over after three defeats of the robots or when the points are used up.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.WaterGun;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class WaterGunTests : IDisposable
{
    private readonly GameRun _run = new();

    public WaterGunTests()
    {
        _run.Open("MainMenu");
        Begin();
    }

    private static WaterFight Game => WaterFight.Instance!;
    private static int Points => Game._results.progressPoints;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Beaten_three_times_the_robot_gives_up_and_one_can_play_again()
    {
        HashSet<Enemy> robots = [];
        // The condition also plays: each time it is asked it notes the robot and shoots if one can
        // be seen. Three defeats with two different robots mean that one of them came out again.
        _run.Until(() =>
        {
            robots.Add(Game.Robot);
            if (!Game.Robot.Hidden && Game.Robot.Owner.IsActive)
                Hit();
            return Game.IsOver;
        }, 40);

        Assert.Equal((3, 2, 30), (Game.Defeats, robots.Count, Points));
        _run.Run(9);
        Assert.Equal(12, BalanceManager.PlayerBalance);
        _run.Tap("To WaterGun");
        // The button opens a new fight, so defeats and points have to be back at their first
        // values.
        _run.Until(static () => Game is { IsOver: false, Defeats: 0 } && Points == 30, 10);
    }

    [Theory]
    [InlineData(2, 4, 3)]
    [InlineData(3, 5, 1)]
    [InlineData(7, 9, 1)]
    public void A_child_that_takes_seconds_for_each_tap_wins_too(float shortest, float longest, int leastStars)
    {
        // The limit of 100 taps ends the loop even if the fight does not, and the check of the
        // defeats then fails. That check also tells a victory from a fight lost for want of
        // points.
        for (int taps = 0; !Game.IsOver && taps < 100; taps++)
        {
            _run.Run(Dice.Range(shortest, longest));
            Hit();
        }

        Assert.Equal(3, Game.Defeats);
        Assert.InRange(Game._results.StarsInResult(), leastStars, 3);
    }

    [Fact]
    public void Whoever_only_watches_gets_wet_until_no_point_is_left()
    {
        // The first balloon that hits costs 5 of the 30 points.
        _run.Until(static () => Points == 25, 10);
        Assert.True(Game._wetWindow.Tint.A > 0.8f);
        _run.Run(3.1f);
        // The water on the window must have run off again after about three seconds.
        Assert.True(Game._wetWindow.Tint.A < 0.1f);

        _run.Until(static () => Game.IsOver, 90);
        _run.Run(8);
        // Unlike a victory, a fight without points left brings neither stars nor coins.
        Assert.Equal((0, 0, 0), (Points, Game._results.StarsInResult(), BalanceManager.PlayerBalance));
        _run.Tap("Continue");
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside, 10);
    }

    [Fact]
    public void A_robot_holds_each_of_its_balloons_alike()
    {
        Dictionary<(Enemy Robot, Ball Balloon), float> tilts = [];
        _run.Until(() =>
        {
            // Keeps the angle at which each balloon was first seen in the hand. The wait ends when
            // both robots have held at least two, so the later ones can be compared with the
            // first.
            if (Game.Robot._ball.Alive() is { } held)
                tilts.TryAdd((Game.Robot, held), held.Owner.Angle);
            return tilts.Keys.GroupBy(static seen => seen.Robot).Count(static outings => outings.Count() > 1) == 2;
        }, 60);

        // A robot that is mirrored holds its balloon at the mirrored angle, -40 instead of 40.
        Assert.All(tilts, static seen => Assert.Equal(seen.Key.Robot._localScale.X > 0 ? 40 : -40, seen.Value, 0.1f));
    }

    [Fact]
    public void A_balloon_in_the_air_can_be_burst_and_costs_nothing()
    {
        Ball? thrown = null;
        Game.Robot.OnThrow += ball => thrown = ball;
        _run.Until(() => thrown is not null, 5);
        // Long enough for the balloon to have left the hand, and short enough that it has not yet
        // hit.
        _run.Run(1);
        _run.Tap(Camera.Main!.ToScreen(thrown!.Owner.Place));

        Assert.False(thrown.IsAlive());
        // Waits past the moment at which the balloon would have hit, so the full 30 points show
        // that it did no harm.
        _run.Run(2);
        Assert.Equal(30, Points);
    }

    [Fact]
    public void Water_interrupts_the_throw_and_each_throw_has_one_balloon()
    {
        int thrown = 0;
        Game.Robot.OnThrow += _ => thrown++;

        // On its way out, while it takes aim, and once more after the throw.
        _run.Run(0.5f);
        Hit();
        _run.Run(1.9f);
        Assert.Equal(0, thrown);
        _run.Until(() => thrown == 1, 4);
        // The hand is empty as soon as the balloon is thrown, so the hit that follows cannot set
        // free the same one again.
        Assert.Null(Game.Robot._ball);
        Hit();
        _run.Until(() => thrown == 2, 4);
        // One more second would bring to light a throw that was interrupted but still went on
        // beside the new one.
        _run.Run(1);
        Assert.Equal(2, thrown);
    }

    [Fact]
    public void In_a_high_window_the_gun_is_at_hand_and_still_hits()
    {
        // Set before the scene is opened again, so that it is laid out for the high window from
        // the start.
        _run.Stage.Device.Screen = new Vector2(800, 1280);
        Begin();
        // Gives the robot time to come out, since a hit needs it in sight.
        _run.Run(1.2f);
        Vector2 gun = Camera.Main!.ToScreen(Game._gun.Owner.Place);
        Hit();

        Assert.InRange(gun.Y, 0, 150);
        Assert.Equal(2, Game.Robot.CurrHealth);
    }

    [Fact]
    public void Ten_fingers_hit_once_and_who_walks_away_is_left_alone()
    {
        _run.Run(1.2f);
        Vector2 robot = Camera.Main!.ToScreen(Game.Robot._touched.Center);
        for (int finger = 0; finger < 10; finger++)
            _run.Stage.Input.PutFinger(finger, TouchPhase.Began, robot);
        _run.Run(0.1f);
        // All ten touches come at once and must count as one shot, leaving 2 health just like a
        // single tap.
        Assert.Equal(2, Game.Robot.CurrHealth);

        Game.Robot.KillEnemy(0);
        _run.Run(0.2f);
        // The damage is tried first and the health read afterwards, so the 2 shows that the
        // refused hit took nothing.
        Assert.Equal((false, 2), (Game.Robot.TakeDamage(1), Game.Robot.CurrHealth));
    }

    [Fact]
    public void A_pause_holds_the_throw_and_escape_leads_home()
    {
        // Pauses in the middle of the throw, while the balloon is still in the hand. Three seconds
        // later it must be there yet, and leave it within a second of going on.
        _run.Until(static () => Game.Robot._enemySkeleton.Playing(0) == "WaterGunThrow", 5);
        PauseManager.SetPause(true);
        _run.Run(3);
        Assert.NotNull(Game.Robot._ball);
        PauseManager.SetPause(false);
        _run.Until(static () => Game.Robot._ball is null, 1);

        _run.Player.Press(Key.Escape);
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside, 10);
    }

    private void Begin()
    {
        _run.Open("WaterGun");
        _run.Run(0.1f);
    }

    /// <summary>
    /// Aims at where the robot is now, without asking whether it can be hit; tests that need the
    /// hit to count wait until it is out.
    /// </summary>
    private void Hit() => _run.Tap(Camera.Main!.ToScreen(Game.Robot._touched.Center));
}
