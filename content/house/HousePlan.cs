using System.Numerics;

namespace Leaflock.Content;

/// <summary>Where every drawing of the house and its garden stands when the family has just moved in. Lists of one layer run from back to front.</summary>
public static class HousePlan
{
    public const float CellWidth = 0.96f;
    public const float CellHeight = 0.48f;

    /// <summary>A cube's height.</summary>
    public const float CellUp = 0.58f;

    /// <summary>The lawn repeats in tiles of this size in world units, so that it needs no huge picture.</summary>
    public static readonly Vector2 LawnTile = new(15.36f, 7.68f);

    public static Vector2 ToWorld(float x, float y, float z = 0) => new((x - y) * CellWidth / 2, -(x + y) * CellHeight / 2 + z * CellUp);

    public static IEnumerable<PlanPiece> All => [.. Grounds, .. Floors, .. Walls, .. WallThings, .. Partitions, .. Garden, .. Boxes, .. Furniture];

    public static readonly PlanPiece[] Grounds =
    [
        OnLawn("path", 27, 9, 2, 21, PlanLayer.Ground),
        OnLawn("garden-steps", 11, 21, 3, 3, PlanLayer.Ground),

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
    ];

    public static readonly PlanPiece[] WallThings =
    [
        new("kitchen-window", 2, 0, 2, 0, PlanLayer.Wall, Thing: "KitchenWindow"),
        new("kitchen-window", 8, 0, 2, 0, PlanLayer.Wall, Thing: "KitchenWindow"),
        new("wall-cupboard", 11, 0, 2, 0, PlanLayer.Wall, Thing: "WallCupboard"),
        new("kitchen-window-left", 0, 4, 0, 2, PlanLayer.Wall, Thing: "KitchenWindow"),
        new("boys-window", 15, 0, 2, 0, PlanLayer.Wall, Thing: "BoysWindow"),
        new("boys-window", 20, 0, 2, 0, PlanLayer.Wall, Thing: "BoysWindow"),
        new("hobby-window", 34, 0, 2, 0, PlanLayer.Wall, Thing: "HobbyWindow"),
        new("bathroom-window", 0, 10, 0, 2, PlanLayer.Wall),
        new("parents-window", 0, 22, 0, 2, PlanLayer.Wall, Thing: "ParentsWindow"),
        new("little-window", 0, 32, 0, 2, PlanLayer.Wall, Thing: "LittleWindow"),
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
        OnLawn("bush-berry", 13, 25, 2, 1), OnLawn("bush-honey", 16, 35, 2, 1), OnLawn("bush-berry", 33, 23, 2, 1), OnLawn("bush-honey", 41, 12, 2, 1),
        .. Enumerable.Range(0, 3).Select(i => OnLawn("fence", 18 + i * 3, 30, 3, 0)),
        .. Enumerable.Range(0, 2).Select(i => OnLawn("fence", 29 + i * 3, 30, 3, 0)),
        OnLawn("mailbox", 29, 28, 1, 1), OnLawn("garden-lamp", 26, 24, 1, 1), OnLawn("garden-lamp", 29, 18, 1, 1),
        OnLawn("bush-berry", 10, 31, 2, 1), OnLawn("bush-honey", 31, 11, 2, 1), OnLawn("bush-honey", 35, 11, 2, 1),
    ];

    /// <summary>What waits in the rooms that aren't furnished yet.</summary>
    public static readonly PlanPiece[] Boxes =
    [
        Box("box-large", 2, 11), Box("box", 3, 13), Box("box", 5, 12),
        Box("box-large", 14, 1), Box("box-small", 15, 1), Box("box-large", 17, 1), Box("box", 20, 3),
        Box("box", 25, 3), Box("box-small", 27, 4), Box("box-large", 32, 1), Box("box", 36, 5),
        Box("box", 2, 20), Box("box-small", 3, 22), Box("box-large", 1, 24),
        Box("box-large", 1, 30), Box("box", 3, 31), Box("box-small", 3, 34),
    ];

    public static readonly PlanPiece[] Furniture =
    [
        new("fridge-mint", 0, 0, 2, 2, Thing: "FridgeMint"),
        new("sink", 2, 0, 3, 2, Thing: "Sink"),
        new("stove", 5, 0, 2, 2, Thing: "Stove"),
        new("juice-bar", 0, 7, 1, 2, Mirrored: true, Thing: "JuiceBar"),
        new("chair-oak", 7, 3, 1, 1, Thing: "ChairOak"),
        new("chair-oak", 3, 4, 1, 1, Mirrored: true, Thing: "ChairOak"),
        new("table-oak", 5, 4, 3, 2, Thing: "TableOak"),
        new("low-shelf", 9, 9, 1, 2, Mirrored: true, Thing: "LowShelf"),
        new("armchair-coral", 13, 9, 2, 2, Thing: "ArmchairCoral"),
        new("lamp-honey", 15, 9, 1, 1, Thing: "LampHoney"),
        new("sofa-lagoon", 19, 9, 4, 2, Thing: "SofaLagoon"),
        new("tv-wood", 9, 15, 1, 3, Mirrored: true, Thing: "TvWood"),
        new("rug-sun", 15, 13, 4, 3, PlanLayer.Floor, Thing: "RugSun"),
        new("toy-box", 23, 17, 2, 1, Thing: "ToyBox"),
        new("big-mirror", 28, 0, 1, 1, Thing: "BigMirror"),
    ];

    /// <summary>What the other rooms hold as soon as their boxes are unpacked.</summary>
    public static readonly PlanPiece[] OtherRooms =
    [
        new("towel-rail", 0, 15, 0, 1, PlanLayer.Wall, Thing: "TowelRail"),
        new("bath-white", 0, 9, 2, 4, Mirrored: true, Thing: "BathWhite"),
        new("washbasin", 0, 14, 1, 2, Mirrored: true, Thing: "Washbasin"),
        new("shower-cabin", 0, 16, 2, 2, Thing: "ShowerCabin"),
        new("toilet", 4, 9, 1, 2, Thing: "Toilet"),
        new("coat-wardrobe", 24, 0, 3, 1, Thing: "CoatWardrobe"),
        new("washing-machine", 30, 0, 2, 2, Thing: "WashingMachine"),
        new("bookcase", 33, 0, 2, 1, Thing: "Bookcase"),
        new("nightstand-wood", 0, 18, 1, 1, Thing: "NightstandWood"),
        new("big-bed-sky", 0, 20, 4, 4, Mirrored: true, Thing: "BigBedSky"),
        new("cot-mint", 0, 29, 3, 2, Mirrored: true, Thing: "CotMint"),
    ];

    /// <summary>Whether furniture stands on a place.</summary>
    public static bool IsTaken(float x, float y) => Furniture.Any(piece => piece.Layer == PlanLayer.Object && Covers(piece, x, y));

    public static bool Covers(PlanPiece piece, float x, float y) =>
        x >= piece.X && x < piece.X + piece.Wide && y >= piece.Y && y < piece.Y + piece.Deep;

    private static IEnumerable<PlanPiece> Flowers(string art, params (float X, float Y)[] places) =>
        places.Select(place => OnLawn(art, place.X, place.Y, 1, 1, PlanLayer.Ground));

    private static PlanPiece Behind(string art, float x, float y) => OnLawn(art, x, y, 2, 2, PlanLayer.Ground);

    // The lawn lies lower than the rooms, by the height of their floor; on the screen that is about half a cell further to the front.
    private static PlanPiece OnLawn(string art, float x, float y, float wide, float deep, PlanLayer layer = PlanLayer.Object) =>
        new(art, x + 0.54f, y + 0.54f, wide, deep, layer);

    private static PlanPiece Box(string art, float x, float y) => new(art, x, y, 1, 1);

    private static IEnumerable<PlanPiece> AlongX(int y, int from, int to) =>
        Enumerable.Range(from, to - from).Select(x => new PlanPiece("partition-x", x, y, 1, 0));

    private static IEnumerable<PlanPiece> AlongY(int x, int from, int to) =>
        Enumerable.Range(from, to - from).Select(y => new PlanPiece("partition-y", x, y, 0, 1));
}
