/*
 * Plays golf in the party scene through touches and checks scores, courses, the helping hand,
 * sounds and cleaning up. The constructor opens the scene once golf is in the menu, and the tests
 * start a match with StartGolf. UntilTurn and Shoot from GolfPlay carry a match forward: they wait
 * until the ball lies free on the wanted player's tee and no finger is down, so a finger left on
 * the screen stalls them. Put sends single touches where the order of several fingers matters, and
 * Imitate copies the movement of the hand.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Game.MiniGolf;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Whole rounds of mini golf on the garden party's lawn, played with fingers.</summary>
public sealed class GolfTests : IDisposable
{
    private readonly GameRun _game = new();

    public GolfTests()
    {
        Variant.Choose(ConfigKey.AB_console, "1"); // golf is in the menu then
        _game.Open(nameof(Scenes.MiniGameBase));
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Three_holes_win_and_the_other_may_still_answer()
    {
        MiniGame_Golf golf = _game.StartGolf();
        List<string> courses = [], results = [];
        golf.OnGameEnd += result => results.Add($"{result.player1Score}:{result.player2Score} {result.score}");
        // The first player holes in turns 1, 3 and 4, the second in 2, 3 and 4. So the first has
        // three before the last answer, and the match ends 3:3.
        foreach ((bool one, bool two) in new[] { (true, false), (false, true), (true, true), (true, true) })
        {
            _game.UntilTurn(true);
            courses.Add(_game.Course().Owner.Name);
            _game.Shoot(true, one);
            // Checked between the two shots: in the last pass the first player already has three
            // holes, and the match must still wait for the other.
            Assert.Empty(results);
            _game.Shoot(false, two);
        }

        _game.Until(() => results.Count > 0);
        Assert.Equal(["3:3 3"], results);
        Assert.Equal(4, courses.Distinct().Count());
        Assert.Null(_game.Course());
    }

    [Fact]
    public void A_hand_shows_each_player_the_pull_until_he_has_holed_and_whoever_does_the_same_holes()
    {
        _game.StartGolf();
        foreach (bool isFirst in new[] { true, false })
        {
            _game.UntilTurn(isFirst);
            Assert.True(IsHandShown());
            _game.Tap(new Vector2(640, 700)); // beside the ball
            Assert.False(IsHandShown());
            // A tap on the ball wastes the first player's shot, so he hasn't holed and sees the
            // hand again next turn. The second one copies the hand and holes.
            if (isFirst)
                _game.Tap("Ball");
            else
                Imitate();
        }

        _game.UntilTurn(true);
        Imitate();
        _game.UntilTurn(false);
        Assert.Equal(("1", "1"), (_game.Text("Score 1"), _game.Text("Score 2")));
        // Until throws when its time runs out, so the exception proves that no hand came up within
        // 6 seconds.
        Assert.Throws<TimeoutException>(() => _game.Until(IsHandShown, 6));
        // A miss on purpose, which passes the turn to the first player, who has holed by now too.
        _game.Shoot(false, false);
        _game.UntilTurn(true);
        Assert.Throws<TimeoutException>(() => _game.Until(IsHandShown, 6));
    }

    [Fact]
    public void Another_round_begins_at_nought_with_balloons()
    {
        MiniGame_Golf golf = _game.StartGolf();
        int ends = 0;
        golf.OnGameEnd += _ => ends++;
        for (int round = 1; round <= 2; round++)
        {
            _game.Run(0.2f);
            Assert.True(_game.Find("Countdown").IsActive);
            Assert.Equal("0", _game.Text("Score 1"));
            for (int hole = 0; hole < 3; hole++)
            {
                _game.Shoot(true, true);
                _game.Shoot(false, false);
            }

            // The handler stays attached across PlayAgain, so the count must rise by exactly one a
            // round; a second report would make it overshoot.
            _game.Until(() => ends == round);
            Assert.Equal("3", _game.Text("Score 1"));
            _game.Player.PlayAgain();
        }
    }

    /// <summary>At the left end the shaky hand of a small child wins more often than not, at the right end a steady one has to work.</summary>
    [Theory]
    [InlineData(0, 1, 11, 20)]
    [InlineData(1, 0.2f, 4, 16)]
    public void Levels_suit_children_and_adults(float level, float trembling, int fewest, int most)
    {
        const int matches = 20;
        Random dice = new(1);
        MiniGame_Golf golf = _game.StartGolf(level);
        MiniGameResult? end = null;
        golf.OnGameEnd += result => end = result;
        int won = 0;
        // PlayAgain stands in the loop's step, so it runs after the finished match has been
        // counted.
        for (int i = 0; i < matches; i++, _game.Player.PlayAgain())
        {
            // The 0.1 seconds in the loop's step also pass after a continue; without them the wait
            // for the computer's turn would never end.
            for (end = null; end is null; _game.Run(0.1f))
            {
                // Shoots when the ball lies free on the first tee. At other times it is rolling,
                // hidden, or the computer's.
                if (_game.GolfBall() is not { Blocked: false, Owner.IsActive: true } ball || _game.Course() is not { } course || ball.Owner.Place != course.playerPoint1.Place)
                    continue;

                Vector2 beside = new(dice.NextSingle() * 2 - 1, dice.NextSingle() * 2 - 1);
                _game.DragInWorld(ball.Owner.Place, course.HitVector(true) + beside * trembling);
            }

            // A draw counts as not won, and 3:3 is possible because the second player may answer.
            won += end.player1Score > end.player2Score ? 1 : 0;
        }

        Assert.InRange(won, fewest, most);
    }

    [Fact]
    public void A_ball_is_heard_as_hard_as_it_is_hit()
    {
        _game.StartGolf();
        SoundLog heard = new(_game.Stage);
        List<float> volumes = [];
        foreach (bool isFirst in new[] { true, false })
        {
            _game.UntilTurn(isFirst);
            // Sounds logged before this shot are skipped, or the second pass would find the first
            // one's hit again.
            int before = heard.Lines.Count;
            Vector2 ball = _game.GolfBall().Owner.Place;
            // The first pulls 0.5 and the second 3, and the stronger hit must be more than twice
            // as loud.
            _game.DragInWorld(ball, ball - GolfPlay.Way(_game.Course(), isFirst) * (isFirst ? 0.5f : 3));
            volumes.Add(heard.Lines.Skip(before).First(static line => line.Name == "SFX_ball_hit").Volume);
        }

        Assert.True(volumes[0] > 0.05f && volumes[1] > volumes[0] * 2, string.Join(", ", volumes));
    }

    [Fact]
    public void Only_the_finger_that_took_the_ball_aims_it()
    {
        _game.StartGolf();
        _game.UntilTurn(true);
        SceneObject ball = _game.GolfBall().Owner;
        // A pull of 3 to the left aims straight right, which is the angle 0 expected below.
        Vector2 tee = ball.Place, onBall = Camera.Main!.ToScreen(tee), away = Camera.Main.ToScreen(tee - new Vector2(3, 0)), elsewhere = Camera.Main.ToScreen(new Vector2(2, 0));
        // Finger 0 must touch first to own the drag. Finger 1 lands on the same ball and finger 2
        // beside it; their moving and lifting may neither turn the aim nor release the ball.
        Put(0, TouchPhase.Began, onBall);
        Put(1, TouchPhase.Began, onBall);
        Put(1, TouchPhase.Moved, elsewhere);
        Put(0, TouchPhase.Moved, away);
        Put(2, TouchPhase.Began, elsewhere);
        Put(1, TouchPhase.Ended, elsewhere);
        Put(2, TouchPhase.Ended, elsewhere);
        Assert.Equal(tee, ball.Place);
        Assert.True(_game.Find("Aim").IsActive);
        Assert.Equal(0, _game.Find("Aim").Angle, 1f);

        // The window's edge ends the drag.
        Put(0, TouchPhase.Ended, away);
        _game.Run(0.2f);
        Assert.True(ball.Place.X > tee.X + 1);
        Assert.False(_game.Find("Aim").IsActive);
    }

    [Fact]
    public void A_finger_lifted_on_the_ball_wastes_the_shot()
    {
        _game.StartGolf();
        _game.UntilTurn(true);
        _game.Tap("Ball");
        _game.UntilTurn(false);
        Assert.Equal("0", _game.Text("Score 1"));
    }

    [Fact]
    public void Nobody_takes_the_ball_from_the_computer()
    {
        _game.StartGolf(1);
        _game.Shoot(true, false);
        MiniGolfLevel course = _game.Course();
        _game.Until(() => _game.GolfBall().Owner.Place == course.playerPoint2.Place);
        // Keeps pulling until the computer has struck. Had one drag taken the ball, it would have
        // gone downwards, and the computer would hardly have its point below.
        while (_game.GolfBall().Owner.Place == course.playerPoint2.Place)
            _game.DragInWorld(course.playerPoint2.Place, course.playerPoint2.Place + new Vector2(0, 1));
        _game.UntilTurn(true);
        Assert.Equal("1", _game.Text("Score 2"));
    }

    [Fact]
    public void The_family_cheers_before_the_course_goes_and_nobody_plays_on_it()
    {
        _game.StartGolf();
        _game.Shoot(true, false);
        // Kept before the second shot, to tell later whether the course is still the same one.
        MiniGolfLevel course = _game.Course();
        _game.Shoot(false, true);
        _game.Until(() => _game.Text("Score 2") == "1");
        // Tries to play while the family cheers; the course must still be there afterwards, and a
        // new one comes with the next turn.
        _game.DragInWorld(course.playerPoint1.Place, course.playerPoint1.Place + Vector2.UnitY);
        Assert.Equal(course, _game.Course());
        _game.UntilTurn(true);
        Assert.NotEqual(course, _game.Course());
    }

    [Theory]
    [InlineData(0.5f)] // balloons
    [InlineData(3.1f)] // the card slides in
    [InlineData(4, true)] // aiming
    [InlineData(4, true, true)] // rolling
    public void Whoever_goes_back_leaves_nothing(float after, bool pulls = false, bool letsGo = false)
    {
        _game.StartGolf();
        _game.Run(after);
        // Measured in the picture, where 100 to the left is a pull for a ball that rolls right.
        Vector2 ball = _game.PlaceOf("Ball"), away = ball - new Vector2(100, 0);
        if (pulls)
            _game.Player.Hold(ball, away);
        if (letsGo)
            _game.Player.LetGo(away);
        _game.Stage.Find<MiniGameLoader>()!.AbortCurrentGame();
        // Six seconds give whatever the broken-off game had still planned the time to show itself.
        _game.Run(6);
        // Inactive objects count too, because a hidden ball or course would also be a leftover.
        Assert.Null(_game.Stage.Find<MiniGolfLevel>(alsoInactive: true));
        Assert.Null(_game.Stage.Find<MiniGolfBall>(alsoInactive: true));

        // In the aiming case the finger is still down, and UntilTurn waits until no touch is left.
        _game.Player.LetGo(away);
        _game.StartGolf();
        _game.Shoot(true, true);
        _game.UntilTurn(false);
        Assert.Equal("1", _game.Text("Score 1"));
    }

    [Fact]
    public void The_window_may_change_its_shape_while_somebody_aims()
    {
        _game.StartGolf();
        _game.UntilTurn(true);
        MiniGolfLevel course = _game.Course();
        Vector2 from = _game.GolfBall().Owner.Place, to = from - GolfPlay.Way(course, true) * 3;
        _game.Player.Hold(Camera.Main!.ToScreen(from), Camera.Main.ToScreen(to));
        _game.Stage.Device.Screen = new Vector2(1024, 768);
        _game.Player.Frames(2);
        // The same place in the world has another place on the screen now, so it is converted
        // again; the old one would change the pull.
        Put(0, TouchPhase.Moved, Camera.Main.ToScreen(to));
        Put(0, TouchPhase.Ended, Camera.Main.ToScreen(to));
        _game.UntilTurn(false);
        Assert.Equal("1", _game.Text("Score 1"));
    }

    [Fact]
    public void A_pause_holds_the_rolling_ball()
    {
        _game.StartGolf();
        _game.UntilTurn(true);
        SceneObject ball = _game.GolfBall().Owner;
        _game.DragInWorld(ball.Place, ball.Place - GolfPlay.Way(_game.Course(), true) * 3);
        _game.Tap("Pause menu/Pause");
        // The resting place is taken half a second into the pause and compared after 5 more. The
        // shot must then still hole, so the pause may not lose the ball's speed.
        _game.Run(0.5f);
        Vector2 place = ball.Place;
        _game.Run(5);
        Assert.Equal(place, ball.Place);
        _game.Tap("Go on");
        _game.UntilTurn(false);
        Assert.Equal("1", _game.Text("Score 1"));
    }

    [Fact]
    public void Waiting_for_a_finger_and_aiming_leave_no_garbage()
    {
        _game.StartGolf();
        _game.Shoot(true, true); // no hand any more
        // The second player misses, so the first, who has holed and gets no hand, is the one who
        // waits and aims while garbage is measured.
        _game.Shoot(false, false);
        _game.UntilTurn(true);
        _game.Run(5);
        Assert.Equal(0, _game.GarbageOf(200));
        Vector2 ball = _game.PlaceOf("Ball");
        _game.Player.Hold(ball, ball - new Vector2(90, 0));
        _game.Run(1);
        Assert.Equal(0, _game.GarbageOf(200));
        _game.Player.LetGo(ball);
    }

    private bool IsHandShown() => _game.Stage.Find<Finger>() is not null;

    /// <summary>From where the hand comes down to where it rises.</summary>
    private void Imitate()
    {
        _game.Until(IsHandShown);
        SceneObject hand = _game.Stage.Find<Finger>()!.Owner;
        // Both ends start at the place where the hand is first seen.
        Vector2 from = hand.PlaceInPicture(), to = from;
        _game.Until(() =>
        {
            Vector2 before = to;
            to = hand.PlaceInPicture();
            // Ends when the hand has left its start and stood still between two checks: with x at
            // 5, 5, 4, 3, 3 the wait goes on through the first pair and stops at the second.
            return to != from && to == before;
        });
        _game.DragInWorld(from, to);
        _game.Run(0.1f);
        Assert.False(IsHandShown());
    }

    /// <summary>
    /// Runs one frame after each touch, so that the game handles them one by one in the order of
    /// the calls.
    /// </summary>
    private void Put(int finger, TouchPhase phase, Vector2 place)
    {
        _game.Stage.Input.PutFinger(finger, phase, place);
        _game.Player.Frames(1);
    }
}
