using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>What can be done in the garden.</summary>
internal static class GardenThings
{
    public static readonly ThingUse[] All = [new(CocktailBed, Thing.CocktailBed)];

    private static void CocktailBed(ThingMaker thing) => thing.Sounding("sunbed").Activity(-1.5f, 0, circle => new WishSunbedCocktail
    {
        _wayPoint = circle, _sunbed = thing.Root, _liePos = thing.Mark("Place", 0, -0.2f, 0.95f),
        _fixedPositionHolder = thing.Carry("sunbathe", hasFront: false),
    });
}
