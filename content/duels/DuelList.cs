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
                Row(MiniGameType.Memory, "memory", MemoryDuel.Template),
                Row(MiniGameType.TicTacToe, "tictactoe", TicTacToeDuel.Template),
                Row(MiniGameType.RockPaperScissors, "rps", MittenDuel.Template),
                Row(MiniGameType.ArrowThrower, "arrows", ArrowDuel.Template),
                Row(MiniGameType.PingPong, "pingpong", PingPongGame.Template),
                new() { miniGameType = MiniGameType.Memory, loadPath = MemoryDuel.Template.Path, imageInPanel = Pictures.Get("game-memory") },
                new() { miniGameType = MiniGameType.TicTacToe, loadPath = TicTacToeDuel.Template.Path, imageInPanel = Pictures.Get("game-tictactoe") },
                new() { miniGameType = MiniGameType.PingPong, loadPath = PingPongGame.Template.Path, imageInPanel = Pictures.Get("game-pingpong") },
                new() { miniGameType = MiniGameType.MiniGolf, loadPath = GolfGame.Template.Path, imageInPanel = Pictures.Get("game-golf") },
                new() { miniGameType = MiniGameType.MoneyGrabber, loadPath = MoneyGame.Template.Path, imageInPanel = Pictures.Get("game-money") },
            ],
        });

    /// <param name="name">Of its drawing.</param>
    private static MiniGameSO Row(MiniGameType type, string name, ITemplate<MiniGameBase> game) => new()
    {
        miniGameType = type, loadPath = game.Path, imageInPanel = Pictures.Get("game-" + name),
    };
}
