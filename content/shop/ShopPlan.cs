namespace Leaflock.Content;

/// <summary>The furniture shop: two rows of round platforms with an aisle between them; the goods come from the catalogue.</summary>
public static class ShopPlan
{
    public static IEnumerable<PlanPiece> All => [.. Building, .. Platforms, new("shop-counter", 1, 12, 3, 1)];

    public static readonly PlanPiece[] Building =
    [
        new("floor-shop", 0, 0, 36, 14, PlanLayer.Floor),
        new("shop-wall", 0, 0, 36, 0, PlanLayer.Wall),
        new("shop-wall-left", 0, 0, 0, 14, PlanLayer.Wall),
        .. Enumerable.Range(0, 8).Select(i => new PlanPiece(i % 2 == 0 ? "awning-coral" : "awning-lagoon", 2 + i * 4.25f, 0, 4, 0, PlanLayer.Wall)),
        new("shop-doors", 0, 5, 0, 4, PlanLayer.Wall),
    ];

    /// <summary>Back row first, so that tall things stand behind low ones.</summary>
    public static readonly PlanPiece[] Platforms =
    [
        .. Enumerable.Range(0, 8).Select(i => new PlanPiece("shop-platform", 2 + i * 4.25f, 2, 4, 3, PlanLayer.Floor)),
        .. Enumerable.Range(0, 8).Select(i => new PlanPiece("shop-platform", 2 + i * 4.25f, 9, 4, 3, PlanLayer.Floor)),
    ];
}
