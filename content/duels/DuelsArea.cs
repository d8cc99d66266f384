using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The garden party, where duels are played. Each game adds its template here and a row in <see cref="DuelList"/>.</summary>
internal static class DuelsArea
{
    public static Resource[] All =>
    [
        GardenParty.Scene, GardenParty.ConsoleScene,
        DuelList.All, ExperienceBar.FlyingStar,
        MemoryDuel.Template, MemoryDuel.Card,
        TicTacToeDuel.Template,
        PingPongGame.Template,
        VolleyballGame.Template,
        MittenDuel.Template,
        .. ArrowDuel.All,
        GolfGame.Template, .. GolfCourse.All,
        MoneyGame.Template, .. MoneyPieces.All,
    ];
}
