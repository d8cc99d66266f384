namespace Leaflock.Content;

/// <summary>The family's old flat: cosy and much too full.</summary>
public static class FlatPlan
{
    public static readonly PlanPiece[] All =
    [
        new("floor-flat", 0, 0, 12, 9, PlanLayer.Floor),
        new("rug-heart", 4, 4, 4, 3, PlanLayer.Floor),
        new("flat-wall", 0, 0, 12, 0, PlanLayer.Wall),
        new("flat-wall-left", 0, 0, 0, 9, PlanLayer.Wall),
        new("flat-window-left", 0, 5, 0, 2, PlanLayer.Wall),
        new("shelf-half-up", 7, 0, 2, 0, PlanLayer.Wall),
        new("sun-picture-right", 5, 0, 2, 0, PlanLayer.Wall),
        new("laundry-line", 6, 2, 5, 0),
        new("fridge-sky", 0, 0, 2, 2), new("sink", 2, 0, 3, 2),
        new("bookcase", 10, 0, 2, 1), new("box-large", 9, 0, 1, 1),
        new("chairs-on-table", 1, 3, 3, 2), new("cot-lilac", 9, 3, 2, 3),
        new("box-large", 0, 6, 1, 1), new("box", 1, 6, 1, 1), new("box-small", 0, 7, 1, 1),
        new("toy-box", 8, 7, 2, 1), new("lamp-honey", 11, 2, 1, 1), new("box", 11, 7, 1, 1), new("armchair-honey", 2, 7, 2, 2),
        new("rolling-ball", 6, 7, 1, 1), new("race-car", 5, 6, 1, 1),
    ];
}
