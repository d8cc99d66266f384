using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The duels in the order of the menu, and what they earn: three wins bring as much as the same time in the house.</summary>
public static class DuelList
{
    public static readonly Asset<MiniGamesCollectionSO> All = new("MiniGames/MiniGamesCollectionSO", static () =>
        new MiniGamesCollectionSO
        {
            coinsForReward = 30,
            MiniGamesSO =
            [
                new() { miniGameType = MiniGameType.Memory, loadPath = MemoryDuel.Template.Path, imageInPanel = Pictures.Get("game-memory") },
                new() { miniGameType = MiniGameType.TicTacToe, loadPath = TicTacToeDuel.Template.Path, imageInPanel = Pictures.Get("game-tictactoe") },
                new() { miniGameType = MiniGameType.PingPong, loadPath = PingPongGame.Template.Path, imageInPanel = Pictures.Get("game-pingpong") },
            ],
        });
}
