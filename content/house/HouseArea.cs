using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Everything of the house that can be loaded.</summary>
internal static class HouseArea
{
    public static Resource[] All =>
    [
        HouseInside.Scene, OutDoors.Scene,
        Coins.Flights, Coins.Coin, AdCoins.Coin, JobRing.Template,
        .. Effects.All, .. CellMarkers.All, .. RoomSets.All, .. PaintedWalls.All, .. RoomGuides.All,
    ];
}
