using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Gets a player to the garden party and into a duel.</summary>
internal static class DuelRun
{
    /// <param name="game">The name of its type, or "Tap" for the one that is made for trying.</param>
    public static MiniGameBase StartDuel(this TestPlayer player, string game, float? level = null) =>
        game == "Tap" ? player.StartDuel(TapDuel.Row.Value, level) : player.StartDuel(Enum.Parse<MiniGameType>(game), level);

    /// <param name="level">Of the computer, from 0 to 1; none plays against a friend.</param>
    public static MiniGameBase StartDuel(this TestPlayer player, MiniGameType game, float? level = null)
    {
        MiniGameSO? chosen = DuelList.All.Value.MiniGamesSO.Find(row => row.miniGameType == game);
        return player.StartDuel(chosen ?? throw new ArgumentException($"There is no duel {game}"), level);
    }

    public static MiniGameBase StartDuel(this TestPlayer player, MiniGameSO game, float? level = null)
    {
        Game.Buffer.MiniGameSO = game;
        if (SceneLoader.GetCurrentScene() != Scenes.MiniGameBase)
            player.Open(nameof(Scenes.MiniGameBase));
        player.Frames(2);
        Stage.Current.Find<MiniGameLoader>()!.LoadGame(level is not null, level ?? 0);
        player.Frames(1);
        return Stage.Current.Find<MiniGameBase>()!;
    }
}
