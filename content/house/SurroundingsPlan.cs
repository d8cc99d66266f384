namespace Leaflock.Content;

/// <summary>What the child sees beyond the garden: the street before the gate, the neighbours behind the fence, and a pond.</summary>
public static class SurroundingsPlan
{
    /// <summary>From back to front.</summary>
    public static IEnumerable<PlanPiece> All => [.. Neighbours, .. Lanes, .. Street, .. Meadow];

    /// <summary>What lies round the garden behind the house, also from back to front.</summary>
    public static IEnumerable<PlanPiece> AroundGarden =>
    [
        .. Row("tree", (15, -21), (28, -22), (41, -21), (-23, 14), (-24, 28)),
        .. Enumerable.Range(0, 4).Select(i => Flat(Cottage(i + 2), 18 + i * 13, -20, 8, 6)), .. Enumerable.Range(0, 4).Select(i => Mirrored(Cottage(i), -22, 3 + i * 14, 6, 8)),
        .. Row("tree-blossom", (27, -15), (40, -15), (53, -15), (-17, 12), (-17, 26), (-17, 40)),
        .. Enumerable.Range(0, 12).Select(i => Flat("hedge", 17 + i * 5, -11, 4, 1)),
        .. Enumerable.Range(0, 13).Select(i => Mirrored("hedge", -12, -1 + i * 5, 1, 4)),
        .. Enumerable.Range(0, 4).Select(i => Mirrored("path", -10 + i * 21, -9, 21, 2)), .. Enumerable.Range(0, 4).Select(i => Flat("path", -10, -7 + i * 21, 2, 21)),
        .. Enumerable.Range(0, 3).Select(i => Mirrored("path", -10 + i * 21, 25, 21, 2)),
        Flat("pond", 38, 13, 8, 6), .. Row("tree", (48, 10), (4, 29), (22, 29)), .. Row("tree-blossom", (40, 5), (13, 30)), Flat("bush-honey", 9, 29, 2, 1), Flat("bush-berry", 28, 29, 2, 1),
    ];

    /// <summary>What else high windows show while the family arrives: groups of trees behind the village.</summary>
    public static IEnumerable<PlanPiece> Groves =>
        new (float X, float Y)[] { (-58, -50), (-44, -58), (-60, -34), (-30, -56), (-43, -41), (-52, -19), (-15, -51), (-25, -38), (-37, -24) }
            .SelectMany(static (place, i) => Grove(place.X, place.Y, isBlooming: i % 2 == 1));

    /// <summary>And more cottages on the other side of the street, a lane, and a park.</summary>
    public static IEnumerable<PlanPiece> BelowStreet =>
    [
        .. Enumerable.Range(0, 14).Select(i => Flat("hedge", 36 + i * 5, 41, 4, 1)),
        .. Enumerable.Range(0, 5).Select(i => Flat(Cottage(i + 1), 40 + i * 13, 46, 8, 6)), .. Enumerable.Range(0, 5).Select(i => Flat("tree-blossom", 49 + i * 13, 51, 2, 2)),
        .. Enumerable.Range(0, 4).Select(i => Mirrored("path", 20 + i * 21, 57, 21, 2)),
        Flat("pond", 42, 66, 8, 6), .. Row("tree", (31, 62), (52, 64), (66, 62), (38, 74), (56, 74), (72, 70)), .. Row("tree-blossom", (60, 67), (29, 69), (47, 78)),
        Flat("bush-honey", 37, 62, 2, 1), Flat("bush-berry", 56, 68, 2, 1), Flat("bush-honey", 65, 70, 2, 1),
    ];

    /// <summary>Comes up from below, turns, and passes the garden gate.</summary>
    public static readonly PlanPiece[] Street =
    [
        Flat("street-bend", 12.5f, 30.9f, 8, 8),
        .. Enumerable.Range(0, 10).Select(i => Flat("street", 20.5f + i * 8, 31.9f, 8, 6)),
        .. Enumerable.Range(0, 3).Select(i => Flat("street-left", 13.5f, 38.9f + i * 8, 6, 8)),
    ];

    /// <summary>Two rows of cottages; their gardens end at the lanes.</summary>
    private static readonly PlanPiece[] Neighbours =
    [
        .. Row("tree", (-20, -20), (-6, -36), (6, -40), (17, -34), (24, -28), (-36, -6), (-40, 6), (-34, 17), (-28, 24)),
        .. Enumerable.Range(0, 7).Select(i => Flat(Cottage(i), -9 + i * 13, -25, 8, 6)), .. Enumerable.Range(0, 7).Select(i => Mirrored(Cottage(i + 2), -25, -9 + i * 13, 6, 8)),
        .. Enumerable.Range(0, 6).Select(i => Flat("tree-blossom", i * 13, -20, 2, 2)), .. Enumerable.Range(0, 6).Select(i => Flat("tree-blossom", -20, i * 13, 2, 2)),
        .. Enumerable.Range(0, 20).Select(i => Flat("hedge", -10 + i * 5, -15, 4, 1)),
        .. Enumerable.Range(0, 20).Select(i => Mirrored("hedge", -15, -10 + i * 5, 1, 4)),
    ];

    /// <summary>Long enough to leave the widest window at its lower edge.</summary>
    private static readonly PlanPiece[] Lanes =
    [
        .. Enumerable.Range(0, 5).Select(i => Mirrored("path", -13 + i * 21, -13, 21, 2)),
        .. Enumerable.Range(0, 5).Select(i => Flat("path", -13, -11 + i * 21, 2, 21)),
    ];

    private static readonly PlanPiece[] Meadow =
    [
        Flat("pond", 42, 15, 8, 6),
        .. Row("tree", (50, 12), (46, 24)), .. Row("tree-blossom", (52, 20)),

        // within the street's bend
        .. Row("tree-blossom", (27, 41)), .. Row("tree", (23, 46)), Flat("bush-honey", 24, 41, 2, 1), Flat("bush-berry", 31, 41, 2, 1),
        .. Row("tree", (6, 53)), Flat("bush-berry", 9, 47, 2, 1),
    ];

    /// <summary>In a row the colours take turns.</summary>
    private static string Cottage(int place) => (place % 3) switch { 0 => "cottage-honey", 1 => "cottage-coral", _ => "cottage-lagoon" };

    private static IEnumerable<PlanPiece> Grove(float x, float y, bool isBlooming) => isBlooming
        ? [.. Row("tree-blossom", (x, y), (x - 2, y + 4)), .. Row("tree", (x + 4, y + 0.5f)), Flat("bush-honey", x, y + 5.5f, 2, 1)]
        : [.. Row("tree", (x, y), (x + 4, y - 2)), .. Row("tree-blossom", (x + 0.5f, y + 4)), Flat("bush-berry", x + 5.5f, y + 1, 2, 1)];

    private static IEnumerable<PlanPiece> Row(string tree, params (float X, float Y)[] places) =>
        places.Select(place => Flat(tree, place.X, place.Y, 2, 2));

    /// <summary>Nobody walks here, so the order in the list is all the depth that is needed.</summary>
    private static PlanPiece Flat(string art, float x, float y, float wide, float deep) => new(art, x, y, wide, deep, PlanLayer.Ground);

    private static PlanPiece Mirrored(string art, float x, float y, float wide, float deep) => Flat(art, x, y, wide, deep) with { Mirrored = true };
}
