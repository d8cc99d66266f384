using System.Numerics;

namespace Leaflock.Content;

/// <summary>Where every drawing of the bare house and its garden stands. Lists of one layer run from back to front.</summary>
public static class HousePlan
{
    public const float CellWidth = 0.96f;
    public const float CellHeight = 0.48f;

    /// <summary>A cube's height.</summary>
    public const float CellUp = 0.58f;

    /// <summary>The lawn repeats in tiles of this size in world units, so that it needs no huge picture.</summary>
    public static readonly Vector2 LawnTile = new(15.36f, 7.68f);

    public static Vector2 ToWorld(float x, float y, float z = 0) => new((x - y) * CellWidth / 2, -(x + y) * CellHeight / 2 + z * CellUp);

    /// <summary>With the family's first furniture.</summary>
    public static IEnumerable<PlanPiece> All => [.. Shell, .. FurniturePlan.House, .. FurniturePlan.Chosen];

    public static IEnumerable<PlanPiece> Shell => [.. Grounds, .. Floors, .. WaysOut, .. Walls, .. Partitions, .. Garden];

    public static readonly PlanPiece[] Grounds =
    [
        .. SurroundingsPlan.All,
        .. Flowers("daisies", (12, 27), (20, 25), (30, 19), (24, 24), (14, 33), (33, 18), (36, 13), (5, 40), (12, 36), (-3, -6), (-8, 9), (15, -11), (28, -12)),
        .. Flowers("grass-tuft", (18, 31), (22, 27), (31, 24), (11, 28), (35, 16), (8, 42), (17, 25), (-6, 18), (10, -12), (22, -11), (-9, 5)),

        // Behind the tall walls, so the walls cover them.
        Behind("tree", -7, 1), Behind("tree", -7, 12), Behind("tree", -7, 24),
        Behind("tree", 7, -9), Behind("tree", 19, -9), Behind("tree", 32, -9),
        .. Enumerable.Range(0, 13).Select(i => OnLawn("fence", 1 + i * 3, -7.5f, 3, 0, PlanLayer.Ground)),
        Behind("tree-blossom", 13, -5), Behind("tree", 25, -5),
    ];

    // A floor's front edge hangs down over the lawn and is covered by the floor before it.
    public static readonly PlanPiece[] Floors =
    [
        new("floor-kitchen", 0, 0, 13, 9, PlanLayer.Floor),
        new("floor-boys", 13, 0, 10, 9, PlanLayer.Floor),
        new("floor-hallway", 23, 0, 7, 9, PlanLayer.Floor),
        new("floor-hobby", 30, 0, 9, 9, PlanLayer.Floor),
        new("floor-bathroom", 0, 9, 9, 9, PlanLayer.Floor),
        new("floor-parents", 0, 18, 9, 10, PlanLayer.Floor),
        new("floor-little", 0, 28, 9, 9, PlanLayer.Floor),
        new("floor-hall", 9, 9, 17, 12, PlanLayer.Floor),
    ];

    // Over the shade of the floors, which is as green as the lawn.
    public static readonly PlanPiece[] WaysOut = [OnLawn("path", 27, 9, 2, 21, PlanLayer.Floor), OnLawn("garden-steps", 11, 21, 3, 3, PlanLayer.Floor)];

    // Each wall covers the cut end of the one behind it.
    public static readonly PlanPiece[] Walls =
    [
        new("wall-kitchen", 0, 0, 13, 0, PlanLayer.Wall),
        new("wall-boys", 13, 0, 10, 0, PlanLayer.Wall),
        new("wall-hallway", 23, 0, 7, 0, PlanLayer.Wall),
        new("wall-hobby", 30, 0, 9, 0, PlanLayer.Wall),
        new("wall-kitchen-left", 0, 0, 0, 9, PlanLayer.Wall),
        new("wall-bathroom", 0, 9, 0, 9, PlanLayer.Wall),
        new("wall-parents", 0, 18, 0, 10, PlanLayer.Wall),
        new("wall-little", 0, 28, 0, 9, PlanLayer.Wall),
        new("bathroom-window", 0, 10, 0, 2, PlanLayer.Wall),
    ];

    /// <summary>Low walls in pieces of one cell, so that people are sorted before or behind each of them correctly.</summary>
    public static readonly PlanPiece[] Partitions =
    [
        .. AlongX(9, 0, 10), .. AlongX(9, 13, 16), .. AlongX(9, 19, 23),
        .. AlongX(18, 0, 9), .. AlongX(28, 0, 4), .. AlongX(28, 7, 9),
        .. AlongY(13, 0, 9), .. AlongY(23, 0, 9), .. AlongY(30, 0, 5), .. AlongY(30, 8, 9),
        .. AlongY(9, 9, 12), .. AlongY(9, 15, 18),
        new("front-door", 27, 9, 2, 0),
    ];

    public static readonly PlanPiece[] Garden =
    [
        OnLawn("tree", 15, 28, 2, 2), OnLawn("tree", 32, 14, 2, 2), OnLawn("tree-blossom", 21, 26, 2, 2), OnLawn("tree", 38, 17, 2, 2), OnLawn("tree", 4, 43, 2, 2),
        OnLawn("bush-berry", 13, 25, 2, 1), OnLawn("bush-berry", 33, 23, 2, 1), OnLawn("bush-honey", 41, 12, 2, 1),
        .. Enumerable.Range(0, 3).Select(i => OnLawn("fence", 18 + i * 3, 30, 3, 0)),
        .. Enumerable.Range(0, 2).Select(i => OnLawn("fence", 29 + i * 3, 30, 3, 0)),
        OnLawn("mailbox", 29, 28, 1, 1), OnLawn("garden-lamp", 26, 24, 1, 1), OnLawn("garden-lamp", 29, 18, 1, 1),
        OnLawn("bush-berry", 10, 31, 2, 1), OnLawn("bush-honey", 31, 11, 2, 1), OnLawn("bush-honey", 35, 11, 2, 1),
    ];

    public static bool Covers(PlanPiece piece, float x, float y) =>
        x >= piece.X && x < piece.X + piece.Wide && y >= piece.Y && y < piece.Y + piece.Deep;

    private static IEnumerable<PlanPiece> Flowers(string art, params (float X, float Y)[] places) =>
        places.Select(place => OnLawn(art, place.X, place.Y, 1, 1, PlanLayer.Ground));

    private static PlanPiece Behind(string art, float x, float y) => OnLawn(art, x, y, 2, 2, PlanLayer.Ground);

    // The lawn lies lower than the rooms, by the height of their floor; on the screen that is about half a cell further to the front.
    private static PlanPiece OnLawn(string art, float x, float y, float wide, float deep, PlanLayer layer = PlanLayer.Object) =>
        new(art, x + 0.54f, y + 0.54f, wide, deep, layer);

    private static IEnumerable<PlanPiece> AlongX(int y, int from, int to) =>
        Enumerable.Range(from, to - from).Select(x => new PlanPiece("partition-x", x, y, 1, 0));

    private static IEnumerable<PlanPiece> AlongY(int x, int from, int to) =>
        Enumerable.Range(from, to - from).Select(y => new PlanPiece("partition-y", x, y, 0, 1));
}
