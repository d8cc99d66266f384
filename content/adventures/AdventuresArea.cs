/*
 * Gathers the adventures' scenes, templates and assets into one list and splices in the lists that
 * CoastLevels, PirateClothes and ScoutClothes keep themselves.
 */
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The boys' journeys of pretend.</summary>
internal static class AdventuresArea
{
    public static Resource[] All =>
    [
        IslandWay.Scene,
        TreasureMap.Scene,
        ShipsFight.Scene,
        Dolphins.Scene,
        PiratesCabin.Scene,
        SeaBattle.Scene,
        WaterGun.Scene,
        WaterBalloons.Balloon,
        WaterBalloons.Burst,
        BeachRace.Scene,
        .. CoastLevels.All,
        RaftYard.Scene,
        .. PirateClothes.All,
        ScoutCamp.Scene,
        .. ScoutClothes.All,
    ];
}
