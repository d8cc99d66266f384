using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>A duel on the lawn, from its first step to its result.</summary>
internal sealed class Match : IDisposable
{
    private int _ends;

    /// <param name="level">Of the computer; none plays against a friend.</param>
    public Match(MiniGameType type, float? level = null, int seed = 1)
    {
        Run = new GameRun(seed);
        Run.Open("MiniGameBase");
        Game = Run.Player.StartDuel(type, level);
        Game.OnGameEnd += _ => _ends++;
    }

    public GameRun Run { get; }
    public MiniGameBase Game { get; }

    /// <summary>Since it began, or began again.</summary>
    public bool IsOver => _ends > 0;

    /// <summary>As it stands on the screen.</summary>
    public (string First, string Second) Score => (Run.Text("Score 1"), Run.Text("Score 2"));

    public (int First, int Second) Result()
    {
        Run.Until(() => IsOver, 5);
        Run.Run(1);
        Assert.Equal(1, _ends);
        return (Game.Result.player1Score, Game.Result.player2Score);
    }

    public void Restart()
    {
        _ends = 0;
        Run.Player.PlayAgain();
    }

    public void Dispose() => Run.Dispose();
}
