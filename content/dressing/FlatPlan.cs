namespace Leaflock.Content;

/// <summary>The family's old flat: cosy and much too full. Lists run from back to front.</summary>
public static class FlatPlan
{
    public static readonly PlanPiece[] Shell =
    [
        new("floor-flat", 0, 0, 12, 9, PlanLayer.Floor),
        new("rug-heart", 4, 4, 4, 3, PlanLayer.Floor),
        new("doormat", 11, 5.6f, 1, 2, PlanLayer.Floor, Mirrored: true),
        new("flat-wall", 0, 0, 12, 0, PlanLayer.Wall),
        new("flat-wall-left", 0, 0, 0, 9, PlanLayer.Wall),
        new("flat-window-left", 0, 5, 0, 2, PlanLayer.Wall),
        new("shelf-half-up", 7, 0, 2, 0, PlanLayer.Wall),
        new("sun-picture-right", 5, 0, 2, 0, PlanLayer.Wall),
    ];

    /// <summary>At the walls, behind everybody.</summary>
    public static readonly PlanPiece[] Back =
    [
        new("fridge-sky", 0, 0, 2, 2), new("sink", 2, 0, 3, 2), new("box-large", 9, 0, 1, 1), new("bookcase", 10, 0, 2, 1),
        new("laundry-line", 0.9f, 2.4f, 0, 5, Mirrored: true),
        new("box-large", 0, 6, 1, 1), new("box", 1, 6, 1, 1), new("box-small", 0, 7, 1, 1), new("lamp-honey", 0.8f, 8, 1, 1),
    ];

    /// <summary>Between the parents and the boys.</summary>
    public static readonly PlanPiece[] Middle = [new("chairs-on-table", 1, 3, 3, 2), new("race-car", 3, 5.2f, 1, 1), new("armchair-honey", 2, 7, 2, 2)];

    public static readonly PlanPiece Cot = new("cot-lilac", 9, 3, 2, 3);

    /// <summary>At the open edge, before everybody.</summary>
    public static readonly PlanPiece[] Front = [new("toy-box", 9.4f, 7.8f, 2, 1), new("box", 11.4f, 8, 1, 1)];

    public static PlanPiece[] All => [.. Shell, .. Back, .. Middle, Cot, .. Front];
}
