namespace Leaflock.Content;

/// <summary>The garden behind the house: playground on the left, terrace in the middle, water on the right.</summary>
public static class GardenPlan
{
    /// <summary>Of the porch, in cells.</summary>
    public const float RoofHeight = 4.4f;

    public static IEnumerable<PlanPiece> All => [.. Shell, .. FurniturePlan.Garden];

    public static IEnumerable<PlanPiece> Shell => [.. SurroundingsPlan.AroundGarden, .. Grounds, .. Objects];

    public static readonly PlanPiece[] Grounds =
    [
        new("tree", -5, 3, 2, 2, PlanLayer.Ground), new("tree-blossom", -5, 9, 2, 2, PlanLayer.Ground), new("tree", -6, 15, 2, 2, PlanLayer.Ground),
        new("tree", 17, -4, 2, 2, PlanLayer.Ground), new("tree-blossom", 23, -4, 2, 2, PlanLayer.Ground), new("tree", 28, -5, 2, 2, PlanLayer.Ground),
        .. Enumerable.Range(0, 6).Select(i => new PlanPiece("fence", 16 + i * 3, 0, 3, 0, PlanLayer.Ground)),
        new("house-front", 0, 0, 16, 0, PlanLayer.Ground),
        .. Enumerable.Range(0, 7).Select(i => new PlanPiece("fence", 0, 1 + i * 3, 0, 3, PlanLayer.Ground, Mirrored: true)),
        new("soft-ground", 0.5f, 2, 11, 13, PlanLayer.Ground),
        new("terrace", 12, 1, 9, 15, PlanLayer.Ground),
        new("doormat", 12, 0, 2, 1, PlanLayer.Ground),
        .. Scattered("daisies", (2, 16), (7, 18), (10, 16), (4, 19), (23, 14), (28, 17), (25, 20), (16, 19)),
        .. Scattered("grass-tuft", (6, 16), (3, 19), (9, 20), (22, 18), (29, 13), (13, 18)),
    ];

    public static readonly PlanPiece[] Objects =
    [
        new("porch-roof", 10, 0, 6, 2),

        // The front edge, where no furniture stands.
        new("tree-blossom", 1, 19, 2, 2), new("bush-berry", 5, 20, 2, 1), new("tree", 8, 20, 2, 2), new("bush-honey", 11.4f, 20.6f, 2, 1),
        new("bush-berry", 15, 20.6f, 2, 1), new("tree-blossom", 18, 20, 2, 2), new("bush-honey", 23, 20.6f, 2, 1), new("bush-berry", 28, 20.4f, 2, 1),
    ];

    private static IEnumerable<PlanPiece> Scattered(string art, params (float X, float Y)[] places) =>
        places.Select(place => new PlanPiece(art, place.X, place.Y, 1, 1, PlanLayer.Ground));
}
