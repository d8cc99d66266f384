using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.PingPong;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>What a ball on the table does, and what fingers may do meanwhile.</summary>
public sealed class PingPongTests
{
    private const float Step = 1 / 60f;

    /// <summary>Whoever loses the ball on the own half gives the point away, and has the next serve.</summary>
    [Theory]
    [InlineData(-5, 0, 10, 0, true)] // over the table and away
    [InlineData(5, 0, -10, 0, false)]
    [InlineData(-5, 0, 10, 9, false)] // comes down behind the table
    [InlineData(5, 0, -10, -9, true)]
    [InlineData(-5, 3.6f, 10, 0, true)] // just on the edge
    [InlineData(-5, 3.61f, 10, 0, false)]
    [InlineData(-5, 0, 2, 12, false)] // never gets to the net
    [InlineData(-1, 0, 10, 0, true)] // struck where the other one's would bounce
    public void The_ball_decides_the_point(float x, float y, float speedX, float speedY, bool firstWins)
    {
        using Match match = Rally();
        PingPongBall ball = Ball(match);
        ball.SetPosition(new Vector3(x, y, 0));
        ball.SetLastPlayer(x < 0);
        ball.StartMove(new Vector3(speedX, speedY, 0));

        match.Run.Until(() => match.Score != ("0", "0"));
        Assert.Equal(firstWins ? ("1", "0") : ("0", "1"), match.Score);
        match.Run.Run(1.5f);
        Assert.Equal(firstWins ? 3.5f : -3.5f, ball.Owner.Place.X);
    }

    /// <summary>The bat goes through a ball that lies still, at different speeds.</summary>
    [Theory]
    [InlineData(-5, 0, 6, 10, 0)]
    [InlineData(-5, 0.5f, 6, 10, 1.5f)]
    [InlineData(-9, 0.5f, 6, 11.5f, 1.5f)]
    [InlineData(-5, 0.5f, 18, 40, 6)] // a swing
    [InlineData(-5, 0.5f, 600, 40, 6)] // over it within a frame
    public void A_strike_depends_on_place_and_swing(float x, float above, float swing, float speedX, float speedY)
    {
        using Match match = Rally();
        PingPongBall ball = Ball(match);
        PingPongPlayer bat = match.Run.Find<PingPongPlayer>("Bat one");
        Vector3 speed = default;
        bat.OnPlayerMakeKick += _ => speed = ball.MoveSpeed;
        ball.StopMove();
        ball.SetPosition(new Vector3(x, above, 0));

        for (float at = x - 3; speed == default && at < x + 9; at += swing * Step)
        {
            bat.SetPosition(new Vector3(at, 0, 0));
            match.Run.Player.Frames(1);
        }

        Assert.Equal((speedX, speedY), (speed.X, MathF.Round(speed.Y, 3)));
    }

    [Fact]
    public void Fingers_hold_their_own_bat_and_nothing_else()
    {
        using Match match = Rally();
        Put(match, 0, TouchPhase.Began, -8, 2);
        Assert.Equal(new Vector2(-8, 2), Bat(match, "one"), Near);
        Put(match, 1, TouchPhase.Began, -6, -3); // a second one on the same side
        Put(match, 2, TouchPhase.Began, 7, 1); // a third one plays the other side
        Assert.Equal(new Vector2(-8, 2), Bat(match, "one"), Near);
        Assert.Equal(new Vector2(7, 1), Bat(match, "two"), Near);

        Put(match, 0, TouchPhase.Moved, 4, -1); // over the net it only leads the height, once it rests
        Assert.Equal(new Vector2(-8, 2), Bat(match, "one"), Near);
        match.Run.Player.Frames(1);
        Assert.Equal(new Vector2(-8, -1), Bat(match, "one"), Near);

        Put(match, 0, TouchPhase.Moved, -30, 0); // out of the window
        match.Run.Player.Frames(1);
        Put(match, 0, TouchPhase.Canceled, -30, 0);
        match.Run.Player.Frames(2);
        Assert.Equal(new Vector2(-10, 0), Bat(match, "one"), Near);
    }

    [Fact]
    public void A_finger_that_comes_or_goes_while_a_point_is_counted_leaves_the_bat_to_the_next_one()
    {
        using Match match = Rally();
        Put(match, 0, TouchPhase.Began, -8, 5);
        match.Run.Until(() => match.Score != ("0", "0"));
        Put(match, 0, TouchPhase.Ended, -8, 5);
        match.Run.Run(2);
        Put(match, 3, TouchPhase.Began, -7, 3); // too early: balloons are still counting
        Assert.NotEqual(new Vector2(-7, 3), Bat(match, "one"), Near);

        match.Run.Run(3);

        Assert.Equal(new Vector2(-7, 3), Bat(match, "one"), Near);
    }

    [Fact]
    public void The_computer_doesnt_serve_before_the_countdown_is_over()
    {
        using Match match = new(MiniGameType.PingPong, 1);
        match.Run.Run(4);
        PingPongBall ball = Ball(match);
        ball.BallGoOut();
        match.Run.Until(() => ball.IsResting && ball.Owner.Place.X is 3.5f or -3.5f);
        ball.SetPosition(new Vector3(3.5f, 0, 0));

        for (int i = 0; i < 120; i++)
        {
            match.Run.Player.Frames(1);
            Assert.True(ball.IsResting);
        }
    }

    [Fact]
    public void Between_two_sounds_a_rally_leaves_no_garbage()
    {
        using Match match = Rally();
        PingPongBall ball = Ball(match);
        for (int i = 0; i < 2; i++)
        {
            ball.SetPosition(new Vector3(-9, 0, 0));
            ball.StartMove(new Vector3(11, 0, 0));
            Put(match, 0, TouchPhase.Began, -8, 5);
            match.Run.Run(0.3f);
            match.Run.Stage.Input.PutFinger(0, TouchPhase.Moved, Camera.Main!.ToScreen(new Vector2(-7, 5)));

            long garbage = match.Run.GarbageOf(50);

            Put(match, 0, TouchPhase.Ended, -7, 5);
            if (i > 0)
                Assert.Equal(0, garbage);
        }
    }

    private static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.05f;

    /// <summary>For two; the ball was just served from the right.</summary>
    private static Match Rally()
    {
        Match match = new(MiniGameType.PingPong);
        PingPongPlayer right = match.Run.Find<PingPongPlayer>("Bat two");
        match.Run.Until(() => !right.Blocked);
        right.SetPosition(new Vector3(4, 0, 0));
        match.Run.Player.Frames(2);
        right.ResetToStartPosition();
        foreach (string bat in new[] { "one", "two" })
            match.Run.Find<PingPongPlayer>("Bat " + bat).Owner.Place += new Vector2(0, 6); // out of the way
        return match;
    }

    private static PingPongBall Ball(Match match) => match.Game.Owner.GetBelow<PingPongBall>()!;

    private static Vector2 Bat(Match match, string name) => match.Run.Find("Bat " + name).Place;

    private static void Put(Match match, int finger, TouchPhase phase, float x, float y)
    {
        match.Run.Stage.Input.PutFinger(finger, phase, Camera.Main!.ToScreen(new Vector2(x, y)));
        match.Run.Player.Frames(1);
    }
}
