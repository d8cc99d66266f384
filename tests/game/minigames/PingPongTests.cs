using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.PingPong;
using Xunit.Abstractions;

namespace Leaflock.Tests.Minigames;

public sealed class PingPongTests(ITestOutputHelper output)
{
    [Fact]
    public void Table()
    {
        foreach (bool adult in new[] { false })
        foreach (float level in new[] { 0, 0.25f, 0.5f, 0.75f, 1 })
        {
            string line = "";
            int wins = 0;
            for (int seed = 0; seed < 6; seed++)
            {
                var watch = System.Diagnostics.Stopwatch.StartNew();
                (int one, int two, float t) = Match(level, seed, adult);
                line += $" {one}:{two}({t:0}s,{watch.ElapsedMilliseconds}ms)";
                wins += one > two ? 1 : 0;
            }

            output.WriteLine($"{(adult ? "adult" : "child")} {level}: {wins}/8 {line}");
        }
    }

    private static (int, int, float) Match(float level, int seed, bool adult)
    {
        using GameRun game = new(seed);
        game.Open("MiniGameBase");
        MiniGameBase duel = game.Player.StartDuel(MiniGameType.PingPong, level);
        ScriptedPlayer player = adult ? ScriptedPlayer.Adult(game, seed) : ScriptedPlayer.Child(game, seed);
        PingPongBall ball = duel.Owner.GetBelow<PingPongBall>()!;
        duel.Owner.GetBelow<PingPongAI>()!._moveSpeed = float.Parse(Environment.GetEnvironmentVariable("M")!);
        bool isOver = false;
        duel.OnGameEnd += _ => isOver = true;
        int frames = 0; float offs = 0; Random Dice2 = new(seed);
        for (; !isOver && frames < 60 * 900; frames++)
        {
            player.Play(ball, (place, speed) => new Vector2(speed == default ? place.X : place.X < -5f ? -5f : -9.5f, place.Y));
            if (ball.MoveSpeed.X > 0) offs = Dice2.NextSingle() < 0.5f ? -0.6f : 0.6f;
            game.Player.Frames(1);
        }

        return (duel.Player1.GetCurrentScore(), duel.Player2.GetCurrentScore(), frames / 60f);
    }
}
