/*
 * Plays the sea battle through screen touches and checks aiming, scoring, the opening hint, pearls
 * and memory use. The scene starts with the clock held until the hinted monster is tapped, so most
 * tests go through Begin, or through BeAlone, which also clears the rows and stops the boat. Rise
 * then places one monster at a chosen depth and Shoot fires one fruit and waits for it to end. The
 * static helpers read the current game instance, so they also serve a test that makes its own
 * GameRun.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.SeaBattle;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class SeaBattleTests : IDisposable
{
    private readonly GameRun _run = new();

    public SeaBattleTests() => _run.Open("MainMenu");

    private static GameViewGenerator Game => GameViewGenerator.Instance!;
    private static Rifle Cannon => Game.playerRifle;
    /// <summary>
    /// The clock's scale is zero while the hint waits for its tap, and this is how the tests notice
    /// it.
    /// </summary>
    private static bool IsHeld => Stage.Current.Clock.Scale == 0;

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(0.18f)]
    [InlineData(0.25f)]
    [InlineData(0.4f)]
    [InlineData(0.55f)]
    [InlineData(0.75f)]
    [InlineData(0.95f)]
    [InlineData(0.25f, 800, 1280)]
    [InlineData(0.75f, 800, 1280)]
    public void Fruit_flies_to_the_finger_at_every_depth_and_in_every_lane(float way, float wide = 1280, float high = 800)
    {
        _run.Stage.Device.Screen = new Vector2(wide, high);
        BeAlone();
        List<string> missed = [];
        foreach (float boat in new[] { -3, 0, 3 })
        {
            Game.playerTransform.Place = new Vector2(boat, 0);
            foreach (float x in new[] { -4.4f, -3, -1.5f, 0, 1.5f, 3, 4.4f })
            {
                // This first rise only serves to measure the body on the screen. The rectangle is
                // then used for all three shots, as boat, lane and depth stay the same.
                Monster sock = Rise(way, x);
                Rect body = Cannon._fingers.OnScreen(sock);
                // Monsters whose middle is off the screen or within 40 pixels of its sides are
                // left out. At a width of 1280 the middle must lie between 40 and 1240.
                if (body.Center.X < 40 || body.Center.X > wide - 40)
                    continue;

                // At its belly, its left and its right cheek.
                foreach (Vector2 part in new[] { new Vector2(0.5f, 0.4f), new Vector2(0.25f, 0.7f), new Vector2(0.75f, 0.7f) })
                {
                    // Raised again for each shot, since the one before should have sunk it.
                    sock = Rise(way, x);
                    Shoot(body.Min + part * body.Size);
                    // Misses are gathered instead of failing at once, so one run names every place
                    // that went wrong.
                    if (sock.IsAlive)
                        missed.Add($"boat {boat}, sock {x}, {part}");
                }
            }
        }

        Assert.Empty(missed);
    }

    [Fact]
    public void Haze_reaches_both_edges_of_a_wide_window_from_every_lane()
    {
        _run.Stage.Device.Screen = new Vector2(2560, 1080);
        BeAlone();
        Sprite[] haze = [.. _run.Stage.FindAll<Sprite>().Where(static sprite => sprite.Picture?.Path.EndsWith("sea-haze") == true)];
        Assert.Equal(3, haze.Length);
        foreach (float boat in new[] { -3, 0, 3 })
        {
            Game.playerTransform.Place = new Vector2(boat, 0);
            Assert.All(haze, static sprite =>
            {
                float depth = sprite.Owner.Position.Z;
                // The corners are projected at the sprite's own depth, because the same width
                // covers less of the screen farther away.
                Assert.True(Camera.Main!.ToScreen(new Vector3(sprite.Bounds.Min, depth)).X < 0 && Camera.Main.ToScreen(new Vector3(sprite.Bounds.Max, depth)).X > 2560);
            });
        }
    }

    [Theory]
    [InlineData(640, 330)]
    [InlineData(150, 350)]
    [InlineData(1130, 350)]
    [InlineData(400, 450)]
    [InlineData(900, 520)]
    [InlineData(100, 500)]
    public void A_miss_splashes_where_the_finger_was(float x, float fromAbove)
    {
        BeAlone();
        // Screen heights count from the bottom, so 330 from above in a window 800 high is 470.
        Vector2 finger = new(x, 800 - fromAbove);
        // Taken before the tap, so that the very fruit which the tap launches can be watched.
        ProjectileFuit fruit = Cannon.TryGetCannonBall()!;
        _run.Tap(finger);
        // Waits for the moment when the fruit has burst but still counts as launched, while its
        // position is that of the splash.
        _run.Until(() => fruit.isExplode && fruit.IsLaunched, 3);

        Assert.True(fruit.splash.IsGoing);
        Vector2 splash = Cannon.mainCamera.ToScreen(fruit.Owner.Position);
        Assert.True(Vector2.Distance(finger, splash) < 60, $"{finger} became {splash}");
    }

    [Fact]
    public void Whoever_taps_every_monster_wins_all_stars_and_comes_home_with_coins()
    {
        Begin();
        HashSet<float> lanes = [];
        // The condition itself plays: whenever it is asked and the cannon is ready, it taps the
        // nearest monster. It also notes the boat's lane, rounded to a whole number.
        _run.Until(() =>
        {
            lanes.Add(MathF.Round(Game.playerTransform.Place.X));
            if (Cannon.CanShot && Nearest() is { } monster)
                _run.Tap(Cannon._fingers.OnScreen(monster).Center);
            return Game.isGameComplete;
        }, 65);

        Assert.Equal(3, Game.levelProgressManager.StarsInResult());
        Assert.True(lanes.Count > 2);
        _run.Run(8);
        Assert.True(BalanceManager.PlayerBalance >= 6);

        // The last fruit may still arrive, but nothing new is shot.
        _run.Tap(new Vector2(300, 300));
        Assert.False(Cannon.CanShot);
        _run.Tap("Continue");
        _run.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside, 20);
    }

    /// <summary>Two stars pay three coins, three pay six, and there is one pearl for ten.</summary>
    [Theory]
    [InlineData(1, 3, 16)]
    [InlineData(2.5f, 2, 13)]
    public void A_slow_child_gets_less_than_a_quick_one_and_nobody_finds_two_pearls(float pause, int stars, int mostCoins)
    {
        // Eight seeds steer both the game and the shaking hand, so a failure can be repeated.
        // Begin isn't used here because it taps in the other run.
        for (int seed = 1; seed <= 8; seed++)
        {
            using GameRun run = new(seed);
            run.Open("MainMenu");
            run.Open("SeaBattle");
            run.Until(static () => IsHeld, 5);
            run.Tap(Game.hinter.ScreenBounds.Center);
            Random hand = new(seed);
            while (!Game.isGameComplete)
            {
                run.Run(pause);
                // The game may end during the pause, so this is asked again before tapping. The
                // tap lands up to 50 pixels beside the middle in each direction.
                if (!Game.isGameComplete && Nearest() is { } monster)
                    run.Tap(Cannon._fingers.OnScreen(monster).Center + new Vector2(hand.Next(-50, 50), hand.Next(-50, 50)));
            }

            run.Run(8);
            Assert.Equal(stars, Game.levelProgressManager.StarsInResult());
            // The range leaves room for one pearl. With three stars it is 6 to 16 coins, and a
            // second pearl would make 26.
            Assert.InRange(BalanceManager.PlayerBalance, mostCoins - 10, mostCoins);
        }
    }

    [Fact]
    public void Whoever_only_watches_gets_no_star_and_can_play_again()
    {
        Begin();
        _run.Until(static () => Game.isGameComplete, 65);
        Assert.Equal(0, Game.levelProgressManager.StarsInResult());
        int points = Game.levelProgressManager.progressPoints;

        Monster late = Nearest()!;
        // A hit after the end still counts, but the second blow to the same monster must not, so
        // its cost is added once.
        late.TakeDamage();
        late.TakeDamage();
        _run.Run(8);
        Assert.Equal(points + late.PointsCost, Game.levelProgressManager.progressPoints);
        _run.Tap("To SeaBattle");
        _run.Until(static () => GameViewGenerator.Instance is { isGameComplete: false } && IsHeld, 10);
    }

    [Fact]
    public void Under_the_hint_only_its_monster_lets_the_sea_go_on()
    {
        _run.Open("SeaBattle");
        _run.Until(static () => IsHeld, 5);
        float[] clouds = Clouds();
        _run.Tap(new Vector2(30, 700));
        _run.Run(0.1f);
        Assert.True(Game.hinter.Owner.LocalScale.X > 1.1f, "The hand doesn't beckon");
        // Pausing and going on must not set the clock running again while the hint still waits.
        _run.Tap("Pause");
        _run.Run(0.5f);
        _run.Tap("Go on");
        _run.Run(3);
        Assert.Equal((true, false), (IsHeld, Array.Exists(Cannon.fruits, static fruit => fruit.IsLaunched)));
        Assert.Equal(clouds, Clouds());

        _run.Tap(Game.hinter.ScreenBounds.Center);
        _run.Run(0.3f);
        Assert.Equal((false, true), (IsHeld, Array.Exists(Cannon.fruits, static fruit => fruit.IsLaunched)));
        Assert.All(clouds.Zip(Clouds()), static cloud => Assert.True(cloud.Second < cloud.First, "It doesn't come nearer"));
    }

    [Fact]
    public void When_the_first_monster_never_rises_the_next_one_is_hinted()
    {
        _run.Open("SeaBattle");
        // All monsters of the rows are switched off before the hint appears, so it has to find one
        // that comes later.
        foreach (Monster monster in Game.obstaclesLines.SelectMany(static line => line.monsters).ToArray())
            monster.Owner.Active = false;
        _run.Until(static () => IsHeld, 30);
        _run.Tap(Game.hinter.ScreenBounds.Center);
        _run.Run(1.5f);
        Assert.Equal((false, true), (IsHeld, Cannon.CanShot));
    }

    [Fact]
    public void A_touch_is_heard_before_the_cannon_has_turned()
    {
        BeAlone();
        SoundLog heard = new(_run.Stage);
        _run.Tap(new Vector2(300, 300));
        // No time is run between the tap and these checks: the turning must be heard although no
        // fruit has left yet.
        Assert.Contains(heard.Lines, static line => line.Name.StartsWith("SFX_cannon_turn", StringComparison.Ordinal));
        Assert.DoesNotContain(Cannon.fruits, static fruit => fruit.IsLaunched);
    }

    [Fact]
    public void Ten_fingers_shoot_once_and_a_sinking_monster_is_left_alone()
    {
        BeAlone();
        Monster sock = Rise(0.4f, 0);
        Vector2 place = Cannon._fingers.OnScreen(sock).Center;
        // Ten touches begin together, 5 pixels apart, with no frame between them, and one fruit
        // may answer.
        for (int finger = 0; finger < 10; finger++)
            _run.Stage.Input.PutFinger(finger, TouchPhase.Began, place + new Vector2(finger * 5, 0));
        _run.Run(0.3f);
        Assert.Single(Cannon.fruits, static fruit => fruit.IsLaunched);

        int died = 0;
        sock.OnDie += _ => died++;
        _run.Until(() => !sock.IsAlive, 3);
        // Struck again while it sinks, the monster must not die a second time.
        sock.TakeDamage();
        _run.Until(() => !sock.Owner.Active, 2);
        Assert.Equal((1, false), (died, sock.IsSummoned));

        // Into the sky: it bursts by itself.
        for (int finger = 0; finger < 10; finger++)
            _run.Stage.Input.PutFinger(finger, TouchPhase.Ended, place);
        _run.Run(0.1f);
        // The check is the wait inside Shoot, which fails if the fruit never ends its flight.
        Shoot(new Vector2(640, 780));
    }

    [Fact]
    public void Fruit_opens_the_shell_and_a_tap_takes_its_pearl()
    {
        Begin();
        MonsterShell shell = Game.shells[0];
        // Taken out of its row, so that the shell stays where it is spawned instead of travelling
        // with the others.
        shell.Owner.SetParent(null);
        shell.Spawn(Vector3.Lerp(Game.obstacleLinesMovePoint.Position, Game.obstacleLinesSpawnPoint.Position, 0.4f), 0, 1, 2);
        // A touch on the closed shell must give nothing.
        shell.Touch(default);
        Assert.Equal(0, BalanceManager.PlayerBalance);

        shell.TakeDamage();
        _run.Until(() => shell.IsInteractible, 1);
        _run.Tap(Cannon._fingers.OnScreen(shell).Center);
        // The pearl is already taken, so this second touch may not raise the 10 coins to 20.
        shell.Touch(default);
        Assert.Equal(10, BalanceManager.GetBalanceGlobal()); // whatever ends the game now
        _run.Run(2);
        Assert.Equal(10, BalanceManager.PlayerBalance);
    }

    [Fact]
    public void Rows_and_fruit_on_their_way_leave_no_garbage()
    {
        Begin();
        _run.Run(8);
        // The smallest of ten measurements counts. Something allocated in every frame would show
        // in all of them, while a rare event spoils just a few.
        long least = long.MaxValue;
        for (int i = 0; i < 10; i++)
        {
            // Into the sky, where nothing is hit for a while.
            foreach (ProjectileFuit fruit in Cannon.fruits.Where(static fruit => !fruit.IsLaunched))
                fruit.Launch(new Vector3(0, 0.5f, 1), Cannon.shotForce, Cannon.shotDir.Position);
            _run.Run(0.2f);
            // Launching and the short run come before this reading, so their own allocations
            // aren't counted.
            long before = GC.GetAllocatedBytesForCurrentThread();
            _run.Player.Frames(20);
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        // A new row may come in some of them.
        Assert.Equal(0, least);
    }

    /// <summary>
    /// Picks the seen, active monster with the smallest Z whose middle lies in the inner 90 % of
    /// the width, 64 to 1216 pixels at 1280. Without one the result is null.
    /// </summary>
    private static Monster? Nearest() => Cannon._fingers._monsters
        .Where(static monster => monster.Owner.IsActive && monster.IsSeen && Cannon._fingers.OnScreen(monster).Center.X / Device.Screen.X is > 0.05f and < 0.95f)
        .MinBy(static monster => monster.Owner.Position.Z);

    private static float[] Clouds() => [.. Stage.Current.FindAll<CloudMover>().Select(static cloud => cloud.Owner.Position.Z)];

    private void Begin()
    {
        _run.Open("SeaBattle");
        _run.Until(static () => IsHeld, 5);
        Vector2 hint = Game.hinter.ScreenBounds.Center;
        // This tap fires at the hinted monster, so a fruit is on its way when Begin returns.
        _run.Tap(hint);
        Assert.False(IsHeld);
    }

    /// <summary>No rows, and the boat rests.</summary>
    private void BeAlone()
    {
        Begin();
        foreach (ObstaclesLine line in Game.obstaclesLines)
            line.holder.Active = false;
        // Without this the running movement would pull the boat out of the lane a test puts it in.
        Game.playerTransform.KillTweens();
        Game.Owner.Active = false;
        // Time for the shot from Begin to come down, because later checks expect no fruit in the
        // air.
        _run.Run(2.5f);
    }

    private Monster Rise(float way, float x)
    {
        Monster sock = Game.allMonsters[0];
        sock.Owner.SetParent(null);
        // A way of 0 is the point the rows move towards and 1 the point where they appear. With
        // depths of 0 and 20, a way of 0.4 gives 8. The same monster is used each time, so a new
        // rise replaces the last.
        sock.Spawn(Vector3.Lerp(Game.obstacleLinesMovePoint.Position, Game.obstacleLinesSpawnPoint.Position, way) + new Vector3(x, 0, 0), 0, 1, 0);
        _run.Until(() => sock.IsInteractible, 2);
        return sock;
    }

    private void Shoot(Vector2 place)
    {
        _run.Until(static () => Cannon.CanShot, 2);
        _run.Tap(place);
        // Gives the cannon time to turn and fire. Otherwise the next wait would end at once, with
        // no fruit launched yet.
        _run.Run(0.3f);
        _run.Until(static () => Array.TrueForAll(Cannon.fruits, static fruit => !fruit.IsLaunched), 4);
    }
}
