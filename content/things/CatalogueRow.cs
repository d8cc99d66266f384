using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>What the house knows of a piece of furniture before anything is made of it.</summary>
/// <param name="Room">Where it belongs.</param>
/// <param name="Price">In coins.</param>
public sealed record CatalogueRow(
    Thing Thing, RoomType Room, Footing Footing, FurnitureType Type, int Price, UsableType Usable = UsableType.ForVirtualCoins)
{
    private static readonly RoomGridType[] _garden = [RoomGridType.Outdoors, RoomGridType.OutdoorsPlayground, RoomGridType.OutdoorsFurniture];

    /// <summary>The name of its drawing: "sofa-lagoon" for SofaLagoon. Further parts add their own word, as in "sofa-lagoon-front".</summary>
    public string Art { get; } = Thing.ToArt();

    public PlanLayer Layer => Footing.IsOnWall ? PlanLayer.Wall : Type == FurnitureType.Carpet ? PlanLayer.Floor : PlanLayer.Object;

    /// <summary>On what it may stand or hang.</summary>
    public IReadOnlyList<RoomGridType> Surfaces => Footing.IsOnWall ? [Footing.Wall] : Room switch
    {
        RoomType.Outdoors => _garden,
        RoomType.Roof => [RoomGridType.Roof],
        RoomType.Kitchen => [RoomGridType.Kitchen],
        RoomType.Hall => [RoomGridType.Hall],
        RoomType.Hallway => [RoomGridType.Hallway],
        RoomType.Bathroom => [RoomGridType.Bathroom],
        _ => [RoomGridType.Bedroom],
    };
}
