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
                Row(MiniGameType.Valleyball, "volleyball", VolleyballGame.Template),
                Row(MiniGameType.MiniGolf, "golf", GolfGame.Template),
                Row(MiniGameType.MoneyGrabber, "money", MoneyGame.Template),
            ],
        });

    /// <param name="name">Of its drawing and its text, see <see cref="GameTile"/>.</param>
    private static MiniGameSO Row(MiniGameType type, string name, ITemplate<MiniGameBase> game) => new()
    {
        miniGameType = type, loadPath = game.Path, buttonGO = GameTile.Of(name), imageInPanel = Pictures.Get("game-" + name),
    };
}
