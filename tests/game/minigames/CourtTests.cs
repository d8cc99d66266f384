using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Volleyball;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Whole matches of the two games with a net, by fingers.</summary>
public sealed class CourtTests
{
    private const float LongestMatch = 900;

    /// <summary>
    /// At the left end a child of five wins more often than not, in the middle it is even, at the right end it mostly loses.
    /// Of five matches; the last ones aren't played when they can't change the verdict.
    /// </summary>
    [Theory]
    [InlineData(MiniGameType.PingPong, 0, 4, 5)]
    [InlineData(MiniGameType.PingPong, 0.5f, 2, 4)]
    [InlineData(MiniGameType.PingPong, 1, 0, 2)]
    [InlineData(MiniGameType.Valleyball, 0, 4, 5)]
    [InlineData(MiniGameType.Valleyball, 0.5f, 2, 4)]
    [InlineData(MiniGameType.Valleyball, 1, 0, 2)]
    public void Levels_suit_children(MiniGameType type, float level, int fewest, int most)
    {
        using Match match = new(type, level);
        match.Game.Owner.GetBelow<RacketRallyState>()!._countToEnd = 10; // chance decides less in long matches
        int won = 0;
        string all = "";
        for (int left = 5; left > 0 && (won < fewest || won + left > most); left--, match.Restart())
        {
            Play(match, Child(match, type, -1, seed: 5 - left));
            (int first, int second) = match.Result();
            all += $" {first}:{second}";
            won += first > second ? 1 : 0;
        }

        Assert.True(won >= fewest && won <= most, $"{won} of 5:{all}");
    }

    /// <summary>At three years one doesn't see where a ball will come down.</summary>
    [Fact]
    public void Who_runs_to_where_the_ball_was_wins_more_often_than_not_at_the_easiest()
    {
        const int matches = 15;
        using Match match = new(MiniGameType.Valleyball, 0);
        int won = 0;
        for (int i = 0; i < matches; i++, match.Restart())
        {
            ScriptedPlayer child = new(match.Run, 0, new Vector2(-5, 0), seed: i, late: 0.7f, beside: 1.2f, fast: 3.5f);
            Play(match, static (_, seen) => seen with { Y = seen.Y - 1 }, child);
            won += match.Game.Result.player1Score > match.Game.Result.player2Score ? 1 : 0;
        }

        Assert.InRange(won, matches / 2 + 1, matches);
    }

    /// <summary>Even when somebody is always in time and never wants to win.</summary>
    [Theory]
    [InlineData(MiniGameType.PingPong, 0)]
    [InlineData(MiniGameType.PingPong, 1)]
    [InlineData(MiniGameType.Valleyball, 1)]
    public void A_match_ends_within_minutes(MiniGameType type, float level)
    {
        using Match match = new(type, level);
        float home = type == MiniGameType.PingPong ? -8.5f : -5, began = (float)match.Run.Stage.Clock.Now;

        Play(match, new ScriptedPlayer(match.Run, 0, new Vector2(home, 0), seed: 1, late: 0.1f, beside: 0, fast: 12));

        Assert.InRange((float)match.Run.Stage.Clock.Now - began, 60, 420);
    }

    [Theory]
    [InlineData(MiniGameType.PingPong)]
    [InlineData(MiniGameType.Valleyball)]
    public void Two_fingers_play_until_one_has_five_points_and_then_again(MiniGameType type)
    {
        using Match match = new(type);
        for (int round = 0; round < 2; round++, match.Restart())
        {
            Assert.Equal(("0", "0"), match.Score);

            Play(match, Child(match, type, -1, round), Child(match, type, 1, round + 7));

            (int first, int second) = match.Result();
            Assert.Equal(5, Math.Max(first, second));
            Assert.InRange(Math.Min(first, second), 0, 4);
            Assert.Equal((first.ToString(), second.ToString()), match.Score);
        }
    }

    /// <param name="side">-1 on the left, 1 on the right.</param>
    private static ScriptedPlayer Child(Match match, MiniGameType type, int side, int seed)
    {
        (float home, float beside) = type == MiniGameType.PingPong ? (8.5f, 1.8f) : (5, 1.2f);
        return ScriptedPlayer.Child(match.Run, seed, new Vector2(home * side, 0), beside, finger: side < 0 ? 0 : 1);
    }

    private static void Play(Match match, params ScriptedPlayer[] players) => Play(match, Goal, players);

    private static void Play(Match match, Func<RacketBall, Vector2, Vector2> goal, params ScriptedPlayer[] players)
    {
        RacketBall ball = match.Game.Owner.GetBelow<RacketBall>()!;
        for (float time = 0; !match.IsOver && time < LongestMatch; time += 1 / 60f)
        {
            foreach (ScriptedPlayer player in players)
                player.Play(ball, seen => goal(ball, seen));
            match.Run.Player.Frames(1);
        }

        foreach (ScriptedPlayer player in players)
            player.LetGo();
    }

    private static Vector2 Goal(RacketBall ball, Vector2 seen) => ball is VolleyballBall { targetPosition: var landing }
        ? new Vector2(landing.X, landing.Y - 1) // the finger stays below the figure
        : new Vector2(8.5f * Math.Sign(ball.MoveSpeed.X), seen.Y);
}
