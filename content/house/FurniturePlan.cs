namespace Leaflock.Content;

/// <summary>
/// Which furniture stands where when a family moves in. The two numbers are the cell of its corner that is farthest from the
/// player; its size and all else tells the <see cref="Catalogue"/>.
/// </summary>
public static class FurniturePlan
{
    public static readonly PlanPiece[] House =
    [
        // Kitchen
        Stand(Thing.KitchenWindow, 2, 0), Stand(Thing.KitchenWindow, 6, 0, copy: 2), Stand(Thing.KitchenWindow, 0, 5, copy: 3, turnedRound: true),
        Stand(Thing.FridgeMint, 0, 0), Stand(Thing.Sink, 2, 0), Stand(Thing.Stove, 9, 0),
        Stand(Thing.ChairOak, 7, 3), Stand(Thing.ChairOak, 3, 4, copy: 2, turnedRound: true),

        // Living room
        Stand(Thing.RugSun, 15, 13),
        Stand(Thing.LampHoney, 15, 9), Stand(Thing.ToyBox, 23, 17),

        // Bathroom
        Stand(Thing.TowelRail, 0, 13), // not behind the shower
        Stand(Thing.BathWhite, 0, 9), Stand(Thing.ShowerCabin, 0, 16), Stand(Thing.Toilet, 4, 9),
        Stand(Thing.Washbasin, 6, 9, turnedRound: true), // beside the shower its glass would hide whoever washes

        // Hallway and hobby room
        Stand(Thing.HobbyWindow, 34, 0),
        Stand(Thing.CoatWardrobe, 23, 0), Stand(Thing.BigMirror, 27, 0), Stand(Thing.WashingMachine, 30, 0), Stand(Thing.Bookcase, 32, 0),

        // Bedrooms
        Stand(Thing.BoysWindow, 15, 0), Stand(Thing.BoysWindow, 20, 0, copy: 2), Stand(Thing.ParentsWindow, 0, 22), Stand(Thing.LittleWindow, 0, 32),
        Stand(Thing.NightstandWood, 0, 18), Stand(Thing.BigBedSky, 0, 20), Stand(Thing.CotMint, 0, 29),
    ];

    /// <summary>Where the furniture comes to stand whose colours the player chooses first, in this order.</summary>
    public static readonly PlanPiece[] Chosen =
        [Stand(Thing.SofaLagoon, 19, 9), Stand(Thing.ArmchairCoral, 13, 9), Stand(Thing.TableOak, 5, 4), Stand(Thing.TvWood, 9, 15)];

    public static readonly PlanPiece[] Garden =
    [
        Stand(Thing.FlowerBed, 1, 0), Stand(Thing.FlowerBed, 5, 0, copy: 2), Stand(Thing.FlowerBed, 17, 0, copy: 3),
        Stand(Thing.BerryBush, 21, 0), Stand(Thing.BerryBush, 24, 0, copy: 2), Stand(Thing.AppleTree, 30, 0),
        // As far from the pool as they can: their crowns would hide what is played there.
        Stand(Thing.OldTree, 31, 4), Stand(Thing.OldTree, 26, 17, copy: 2), Stand(Thing.OldTree, 31, 12, copy: 3), Stand(Thing.OldTree, 31, 16, copy: 4),
        Stand(Thing.Swing, 1, 4), Stand(Thing.BigPool, 21, 5),
    ];

    /// <param name="copy">Counts those that are alike. Saved games know them by it: it is never changed.</param>
    /// <param name="turnedRound">The other way than its kind stands in its own room.</param>
    public static PlanPiece Stand(Thing thing, float x, float y, int copy = 1, bool turnedRound = false)
    {
        CatalogueRow row = Catalogue.Of(thing);
        Footing footing = row.Footing;
        bool isAtLeft = footing.IsAtLeft != turnedRound;
        (int wide, int deep) = isAtLeft ? (footing.Deep, footing.Wide) : (footing.Wide, footing.Deep);

        // What hangs at the left is drawn for its wall, everything else for the right.
        bool isMirrored = footing.IsOnWall ? turnedRound : isAtLeft;
        return new PlanPiece(row.Art, x, y, wide, deep, row.Layer, isMirrored) { Thing = thing, Copy = copy, IsTurnedRound = turnedRound };
    }
}
