using System.Numerics;

namespace Leaflock.Content;

/// <summary>The square round the shop: as long as the shop is, and as deep as a high window sees.</summary>
public static class SquarePlan
{
    private const string Lawn = "town-green";

    /// <summary>Cells from one lawn to the next; every third one has a pond.</summary>
    private const int LawnStep = 20, PondStep = 3;

    /// <summary>No window sees anything farther down or to the right.</summary>
    private static readonly Vector2 _end = HousePlan.ToWorld(ShopPlan.Long + 34, 14);

    private static readonly PlanPiece[] _grove =
    [
        Ground(Lawn, 0, 0, 14, 8), Tree("tree", 1.4f, 1.4f), Tree("tree-blossom", 9.6f, 1), Bush("bush-berry", 5.5f, 2), Tree("tree", 6.5f, 4.6f), Bush("bush-honey", 10.4f, 5.4f),
        Bench(1.6f, 9), Lamp(5.6f, 9), FlowerBed(8.6f, 9),
    ];

    private static readonly PlanPiece[] _pond =
    [
        Ground(Lawn, 0, 0, 14, 8), Ground("pond", 3.2f, 1, 8, 6), Tree("tree-blossom", 0.8f, 0.8f), Bush("bush-honey", 0.8f, 5), Tree("tree", 11.3f, 1.6f),
        FlowerBed(2, 9), Lamp(6.6f, 9), FlowerBed(9, 9),
    ];

    /// <summary>Lawns lie flat; of all that stands, what is farther down the picture is drawn later.</summary>
    public static IEnumerable<PlanPiece> All => Pieces.OrderBy(static piece => piece.Art != Lawn).ThenByDescending(static piece => piece.Pivot.Y);

    private static IEnumerable<PlanPiece> Pieces =>
    [
        .. Lawns(-27, -24, 1), .. Along(8, -8, 20, Tree("tree", 0, 0), Tree("tree-blossom", 10, 0)),
        .. Moved(_grove, -28, -7), .. Moved(_pond, -23, 11), Tree("tree", -5, -2), Bush("bush-honey", -3, 1), Tree("tree-blossom", -9, 4), Bush("bush-berry", -4, 11), Tree("tree", -6, 15),
        Lamp(ShopPlan.Long + 5, 2), Ground("garden-bench", ShopPlan.Long + 5, 5, 1, 3) with { Mirrored = true }, Bush("bush-berry", ShopPlan.Long + 4, 11), .. Moved(_pond, ShopPlan.Long + 9, 4),
        .. Along(0, 18, 32,
            Lamp(6, 0), Bench(16, 0), Lamp(20.6f, -0.2f), FlowerBed(28, 0), Bush("bush-berry", 10, -1), Bush("bush-honey", 28.8f, 4),
            Tree("tree", 3, 2), Tree("tree-blossom", 13, 4), Tree("tree", 26, 3)),
        .. Lawns(-16, 30, 2), .. Lawns(-11, 45, 0), .. Lawns(14, 60, 1),
    ];

    private static IEnumerable<PlanPiece> Lawns(int x, int y, int firstPond)
    {
        for (int i = 0; IsSeen(x, y); i++, x += LawnStep)
            foreach (PlanPiece piece in Moved(i % PondStep == firstPond ? _pond : _grove, x, y))
                yield return piece;
    }

    /// <summary>Repeats what stands in a row, down to the end of the square.</summary>
    private static IEnumerable<PlanPiece> Along(int x, int y, int step, params PlanPiece[] pieces)
    {
        for (; IsSeen(x, y); x += step)
            foreach (PlanPiece piece in Moved(pieces, x, y))
                yield return piece;
    }

    private static bool IsSeen(int x, int y) => HousePlan.ToWorld(x, y) is var place && place.X < _end.X && place.Y > _end.Y;

    private static IEnumerable<PlanPiece> Moved(PlanPiece[] pieces, int x, int y) => pieces.Select(piece => piece with { X = x + piece.X, Y = y + piece.Y });

    private static PlanPiece Tree(string art, float x, float y) => Ground(art, x, y, 2, 2);

    private static PlanPiece Bush(string art, float x, float y) => Ground(art, x, y, 2, 1);

    private static PlanPiece Bench(float x, float y) => Ground("garden-bench", x, y, 3, 1);

    private static PlanPiece FlowerBed(float x, float y) => Ground("flower-bed", x, y, 3, 1);

    private static PlanPiece Lamp(float x, float y) => Ground("garden-lamp", x, y, 1, 1);

    private static PlanPiece Ground(string art, float x, float y, float wide, float deep) => new(art, x, y, wide, deep, PlanLayer.Ground);
}
