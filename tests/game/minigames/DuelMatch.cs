using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>A duel at the garden party, played by fingers until it ends.</summary>
internal sealed class DuelMatch : IDisposable
{
    private readonly GameRun _game;

    /// <param name="level">Of the computer, from 0 to 1; none plays against a friend.</param>
    public DuelMatch(MiniGameType type, float? level, int seed = 1)
    {
        _game = new GameRun(seed);
        _game.Open(nameof(Scenes.MiniGameBase));
        Begin(type, level);
    }

    public GameRun Game => _game;
    public MiniGameBase Duel { get; private set; } = null!;

    /// <summary>None as long as it is played.</summary>
    public (int First, int Second)? End { get; private set; }

    /// <summary>As it stands on the screen.</summary>
    public (string First, string Second) Score => (_game.Text("Score 1"), _game.Text("Score 2"));

    public void Begin(MiniGameType type, float? level)
    {
        Duel = _game.Player.StartDuel(type, level);
        Listen();
    }

    public void PlayAgain()
    {
        Listen();
        _game.Stage.Find<MiniGameLoader>()!.RestartGame();
    }

    /// <summary>All fingers come down in the same moment.</summary>
    public void Touch(params Vector2[] places)
    {
        Put(TouchPhase.Began, places);
        Put(TouchPhase.Ended, places);
    }

    public void Put(TouchPhase phase, params Vector2[] places)
    {
        for (int i = 0; i < places.Length; i++)
            _game.Stage.Input.PutFinger(i, phase, places[i]);
        _game.Player.Frames(1);
    }

    public void Dispose() => _game.Dispose();

    private void Listen()
    {
        End = null;
        Duel.OnGameEnd -= HandleEnd;
        Duel.OnGameEnd += HandleEnd;
    }

    private void HandleEnd(MiniGameResult result)
    {
        Assert.Null(End);
        End = (result.player1Score, result.player2Score);
    }
}
