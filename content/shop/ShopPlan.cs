using System.Numerics;
using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>The furniture shop: two rows of round platforms with an aisle between them; the goods come from the catalogue.</summary>
public static class ShopPlan
{
    /// <summary>Where the view begins, in cells along the aisle.</summary>
    public const float FirstView = 12;

    /// <summary>What may stand where a row of goods has ended.</summary>
    public static readonly string[] Plants = ["palm", "garden-bench", "flower-table", "bath-plant", "shoe-bench", "flower-bed"];

    /// <summary>A shop for each room, with what belongs there.</summary>
    public static readonly (RoomType Shop, RoomType[] Sells)[] Departments =
    [
        (RoomType.Hall, [RoomType.Hall]), (RoomType.Kitchen, [RoomType.Kitchen]), (RoomType.QXRoom, [RoomType.QXRoom]),
        (RoomType.Bathroom, [RoomType.Bathroom]), (RoomType.BedroomParents, [RoomType.BedroomParents]), (RoomType.YelvaBedroom, [RoomType.YelvaBedroom]),
        (RoomType.Hallway, [RoomType.Hallway]), (RoomType.DraffRoom, [RoomType.DraffRoom]), (RoomType.Outdoors, [RoomType.Outdoors, RoomType.Roof]),
    ];

    /// <summary>Cells from one platform to the next.</summary>
    private const float Step = 4.25f;

    private const float FirstPlatform = 2;

    /// <summary>Room beyond the last platform, so that the family needn't queue up on one side of it.</summary>
    private const int Spare = 3;

    /// <summary>As many as the fullest shop needs.</summary>
    private static readonly int _inRow = Departments.Max(static shop => (GoodsOf(shop.Sells).Count() + 1) / 2);

    /// <summary>In whole tiles.</summary>
    public static readonly int Long = 2 * (int)MathF.Ceiling((FirstPlatform + (_inRow + Spare) * Step) / 2);

    /// <summary>People walk along the middle, between the other two.</summary>
    public const float AisleBack = 5.5f, AisleMiddle = 7, AisleFront = 8.7f;

    public static IEnumerable<PlanPiece> All => [.. Building, .. Platforms, Counter];

    public static readonly PlanPiece[] Building =
    [
        new("floor-shop", 0, 0, Long, 14, PlanLayer.Floor),
        new("shop-wall", 0, 0, Long, 0, PlanLayer.Wall),
        new("shop-wall-left", 0, 0, 0, 14, PlanLayer.Wall),
        .. Enumerable.Range(0, _inRow + Spare).Select(static i => new PlanPiece(i % 2 == 0 ? "awning-coral" : "awning-lagoon", FirstPlatform + i * Step, 0, 4, 0, PlanLayer.Wall)),
        new("shop-doors", 0, 5, 0, 4, PlanLayer.Wall),
    ];

    public static readonly PlanPiece[] BackRow = Row(2), FrontRow = Row(9);

    /// <summary>Back row first, so that tall things stand behind low ones.</summary>
    public static readonly PlanPiece[] Platforms = [.. BackRow, .. FrontRow];

    /// <summary>Where somebody in the aisle hides no price of the back row: before the first one, between each two, and after the last.</summary>
    public static readonly Vector2[] BetweenPrices =
        [HousePlan.ToWorld(1.5f, AisleMiddle), .. Enumerable.Range(0, _inRow + Spare).Select(static i => HousePlan.ToWorld(4.1f + i * Step, AisleMiddle))];

    /// <summary>At the wall, where it hides no price.</summary>
    public static readonly PlanPiece Counter = new("shop-counter", 0.3f, 9.9f, 1, 3, Mirrored: true);

    public static IEnumerable<CatalogueRow> GoodsOf(RoomType[] rooms) => Catalogue.Rows.Where(row => row.Price > 0 && rooms.Contains(row.Room));

    /// <summary>Fills a row up to the end of the shop. What is for sale here doesn't stand about as well.</summary>
    public static IEnumerable<PlanPiece> After(float end, bool isBack, IReadOnlyCollection<string> sold)
    {
        (PlanPiece Usual, string Other)[] group = isBack
            ? [(new("palm", 0.75f, 2, 1, 1), "bath-plant"), (new("garden-bench", 2.75f, 1.6f, 3, 1), "shoe-bench"), (new("palm", 6.75f, 2, 1, 1), "bath-plant")]
            : [(new("flower-table", 0.9f, 10, 2, 1), "flower-bed"), (new("palm", 3.9f, 10, 1, 1), "bath-plant")];
        float step = isBack ? 8 : 7;
        for (float x = end; x < Long; x += step)
            foreach ((PlanPiece piece, string other) in group)
                if (x + piece.X + piece.Wide <= Long)
                    yield return piece with { X = x + piece.X, Art = sold.Contains(piece.Art) ? other : piece.Art };
    }

    private static PlanPiece[] Row(float y) =>
        [.. Enumerable.Range(0, _inRow).Select(i => new PlanPiece("shop-platform", FirstPlatform + i * Step, y, 4, 3, PlanLayer.Floor))];
}
