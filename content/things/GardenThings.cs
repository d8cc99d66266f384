/*
 * Makes garden furniture jump when it is tapped, and lets somebody lie on the cocktail bed.
 */
using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>What can be done in the garden.</summary>
internal static class GardenThings
{
    /// <summary>
    /// The cocktail bed stands in two entries, since its activity and its jump are set up by
    /// separate methods.
    /// </summary>
    public static readonly ThingUse[] All =
    [
        new(CocktailBed, Thing.CocktailBed), new(Springy, Thing.GardenBench, Thing.Sunbed, Thing.CocktailBed, Thing.PaddlingPool, Thing.Barbecue),
        new(BirdHouse, Thing.BirdHouse) { IsWished = false },
    ];

    /// <summary>Nothing in the garden keeps still under a finger.</summary>
    private static void Springy(ThingMaker thing) => thing.Answer(new ClickableWishAnimJump());

    /// <summary>
    /// Differs from Springy in having a sound and in setting _jump, which Springy leaves at its
    /// default.
    /// </summary>
    private static void BirdHouse(ThingMaker thing) => thing.Sounding("bird").Answer(new ClickableWishAnimJump { _jump = true });

    private static void CocktailBed(ThingMaker thing) => thing.Sounding("sunbed").Activity(-1.5f, 0, circle => new WishSunbedCocktail
    {
        _wayPoint = circle, _sunbed = thing.Root, _liePos = thing.Mark("Place", 0, -0.2f, 0.95f),
        _fixedPositionHolder = thing.Carry("sunbathe", hasFront: false),
    });
}
