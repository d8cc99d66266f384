using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The jobs of the house in the order in which the list shows them.</summary>
internal static class HouseJobs
{
    private static readonly string[] _names =
    [
        "KitchenCrumbs", "BathroomPuddles", "BrokenShower", "LeakingWasher", "ParentsSheets", "CotSheet", "HallwayBoxes", "HobbyBoxes", "ParentsWall", "LittleWall",
    ];

    public static MissionsSequenceSO Sequence => new() { _missionsSequence = [.. _names.Select(static name => Resources.Asset<MissionSO>("Missions/" + name)).OfType<MissionSO>()] };
}
