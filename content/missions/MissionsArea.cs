using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Every mission of the family, and what shows missions.</summary>
internal static class MissionsArea
{
    public static Resource[] All =>
    [
        MissionCard.Way, MissionCard.StartButton, UseThing.Mission,
        .. FirstBoxes.All,
        .. FirstChoices.All,
        MoonBed.Mission,
        .. Jobs.Resources,
        .. HouseArrival.All, .. FirstBed.All, .. BoysArrival.All, .. WayToGarden.All,
    ];
}
