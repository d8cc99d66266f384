/*
 * Drives volleyball through a running match: the tests put ball and players at chosen places,
 * strike with StartMove and read back score, flight and places. Those about flight, points and the
 * left figure start from Rally, which waits out the opening, has the right player serve and then
 * parks both at y 6, beyond the 4 within which strikes land. The other two build their own match,
 * because they need the time before the first serve or a computer opponent. The first player has
 * the half with negative x.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Volleyball;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Where the ball comes down, who may strike it, and who has the point.</summary>
public sealed class VolleyballTests
{
    [Theory]
    [InlineData(-5, 10, true)]
    [InlineData(5, -10, false)]
    public void Whoever_struck_last_has_the_point_and_the_other_one_serves(float x, float speed, bool firstWins)
    {
        using Match match = Rally();
        VolleyballBall ball = Ball(match);
        // Placed before the strike, because the flight starts where the ball is: from -5 with
        // speed 10 it comes down on the right, so the left player scores and the ball goes to x 3
        // for the right one to serve.
        ball.Owner.Place = new Vector2(x, 0);
        ball.StartMove(new Vector3(speed, 0, 0));

        match.Run.Until(() => match.Score != ("0", "0"));
        Assert.Equal(firstWins ? ("1", "0") : ("0", "1"), match.Score);
        match.Run.Run(1.5f);
        Assert.Equal(firstWins ? 3 : -3, ball.Owner.Place.X);
    }

    [Fact]
    public void Every_strike_comes_down_on_the_far_half_within_the_lines()
    {
        using Match match = Rally();
        VolleyballBall ball = Ball(match);
        Random dice = new(1);
        for (int i = 0; i < 500; i++)
        {
            Vector2 from = new((dice.NextSingle() * 2 - 1) * 8, (dice.NextSingle() * 2 - 1) * 4);
            ball.Owner.Place = from;
            // No frame runs in this loop, so the ball is still in the flight of the pass before.
            ball.StopMove();
            ball.StartMove(new Vector3(from.X > 0 ? -10 : 10, (dice.NextSingle() * 2 - 1) * 4, 0));

            // The speed is read back because a strike may have to be bent to stay within the
            // lines: from (-8, 3) with speed (10, 4) even the nearest landing, x 2, would lie at y
            // 7.
            Vector3 landing = ball.targetPosition, speed = ball.MoveSpeed;
            // The sign makes the far half positive: struck from x 5, a landing at -6 counts as 6.
            Assert.InRange(landing.X * (from.X > 0 ? -1 : 1), 2, 8);
            Assert.InRange(landing.Y, -4, 4);
            Assert.Equal(landing.Y, from.Y + speed.Y / speed.X * (landing.X - from.X), 0.01f);
        }
    }

    [Fact]
    public void A_high_ball_flies_over_whoever_stands_below()
    {
        using Match match = Rally();
        VolleyballBall ball = Ball(match);
        VolleyballPlayer right = match.Run.Find<VolleyballPlayer>("Player Oskolan");
        bool isStruck = false;
        right.OnPlayerMakeKick += _ => isStruck = true;
        ball.Owner.Place = new Vector2(-5, 0);
        ball.StartMove(new Vector3(10, 0, 0));
        float height = 1;
        while (!isStruck)
        {
            // Taken before the frame runs, so after the loop it holds the last height before the
            // strike.
            height = ball.flyHeight;
            right.Owner.Place = ball.Owner.Place; // under it all the time
            match.Run.Player.Frames(1);
        }

        Assert.InRange(height, 0.1f, 0.25f);
        Assert.True(ball.MoveSpeed.X < 0);
    }

    /// <summary>Balloons count, then the ball comes to its place: until then nobody serves, wherever he stands.</summary>
    [Fact]
    public void Nobody_serves_by_standing_in_the_way()
    {
        using Match match = new(MiniGameType.Valleyball);
        VolleyballBall ball = Ball(match);
        VolleyballPlayer right = match.Run.Find<VolleyballPlayer>("Player Oskolan");
        for (int i = 0; i < 210; i++)
        {
            right.Owner.Place = new Vector2(3, 0);
            match.Run.Player.Frames(1);
            Assert.True(ball.IsResting);
        }

        // The player still stands on the serving place, so the same pose must serve now; Until
        // throws a TimeoutException if that takes longer than 3 seconds.
        match.Run.Until(() => !ball.IsResting, 3);
    }

    [Fact]
    public void The_figure_stays_over_the_finger_and_where_it_was_left()
    {
        using Match match = Rally();
        VolleyballPlayer left = match.Run.Find<VolleyballPlayer>("Player Tavi");
        Vector2 finger = new(-6, -2);
        match.Run.Stage.Input.PutFinger(0, TouchPhase.Began, Camera.Main!.ToScreen(finger));
        match.Run.Player.Frames(1);
        match.Run.Stage.Input.PutFinger(0, TouchPhase.Ended, Camera.Main!.ToScreen(finger));
        match.Run.Player.Frames(3);

        // The figure stands 1 above the finger, so (-6, -2) gives (-6, -1), and it stays there
        // after the finger has gone.
        Assert.Equal(finger + new Vector2(0, 1), left.Owner.Place, static (a, b) => Vector2.Distance(a, b) < 0.05f);
    }

    [Theory]
    [InlineData(null, true)]
    [InlineData(0.5f, false)]
    public void Only_a_friend_s_figure_follows_a_finger_and_the_computer_s_shakes_its_head(float? level, bool isLed)
    {
        using Match match = new(MiniGameType.Valleyball, level);
        SceneObject right = match.Run.Find("Player Oskolan");
        match.Run.Until(() => !right.Get<VolleyballPlayer>()!.Blocked);
        match.Run.Stage.Input.PutFinger(0, TouchPhase.Began, Camera.Main!.ToScreen(new Vector2(7, -4)));
        match.Run.Player.Frames(1);

        Assert.Equal(isLed, Vector2.Distance(right.Place, new Vector2(7, -3)) < 0.1f);
        match.Run.Player.Frames(3);
        Assert.Equal(isLed, right.Angle == 0);
    }

    /// <summary>For two; the first ball was served from the right and nobody stands near.</summary>
    private static Match Rally()
    {
        Match match = new(MiniGameType.Valleyball);
        VolleyballBall ball = Ball(match);
        VolleyballPlayer left = match.Run.Find<VolleyballPlayer>("Player Tavi"), right = match.Run.Find<VolleyballPlayer>("Player Oskolan");
        match.Run.Until(() => !ball.Blocked && !right.Blocked && match.Run.Stage.Clock.Now > 4);
        // Standing on the ball serves it; both players can be moved away once it flies.
        right.Owner.Place = ball.Owner.Place;
        match.Run.Until(() => !ball.IsResting, 3);
        (left.Owner.Place, right.Owner.Place) = (new Vector2(-9, 6), new Vector2(9, 6));
        return match;
    }

    private static VolleyballBall Ball(Match match) => match.Game.Owner.GetBelow<VolleyballBall>()!;
}
