/*
 * Makes living room furniture usable for sitting, vacuuming and looking for books. Each method
 * registers one activity with a sound, a place and a callback; the callback receives the circle
 * and returns a wish filled with the thing's root and the marks it needs. Those marks separate
 * where a person walks to from where they sit and where they look.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What can be done in the living room.</summary>
internal static class HallThings
{
    public static readonly ThingUse[] All =
    [
        new(Sofa, Thing.SofaLagoon, Thing.SofaBerry, Thing.SofaLeaf),
        new(Armchair, Thing.ArmchairCoral, Thing.ArmchairHoney, Thing.ArmchairLilac),
        new(Rug, Thing.RugSun, Thing.RugHeart, Thing.RugRoad),
        new(Pouf, Thing.PoufBerry),
        new(Shelf, Thing.LowShelf),
    ];

    /// <summary>
    /// The seat is marked 0.75 off the middle, so whoever sits down takes one side of the sofa, not
    /// its centre.
    /// </summary>
    private static void Sofa(ThingMaker thing) => thing.Sounding("cushion").Activity(0.3f, 1.6f, circle => new WishSitOnSofa
    {
        _wayPoint = circle, _sofa = thing.Root, _sitPos = thing.Mark("Seat", 0.75f, 0.7f, 1.13f), _lookAtPosition = thing.Mark("Look", 0, 4),
        _fixedPositionHolder = thing.Carry("sit-sofa", hasFront: true),
    });

    private static void Armchair(ThingMaker thing) => thing.Sounding("cushion").Activity(0, 1.6f, circle => new WishSitInArmchair
    {
        _wayPoint = circle, _armchair = thing.Root, _sitInArmchairPos = thing.Mark("Seat", 0, 0.7f, 1.13f), _lookAtPosition = thing.Mark("Look", 0, 4),
        _fixedPositionHolder = thing.Carry("sit-armchair", hasFront: true), _productGO = thing.Product,
    });

    /// <summary>
    /// The circle is ignored: it lies at the rug's middle, while the wish works at its own mark,
    /// 0.7 away from there in both directions.
    /// </summary>
    private static void Rug(ThingMaker thing) =>

        // At its lower edge, so that the hoover hides nobody in the armchair.
        thing.Sounding("hoover").Activity(0, 0, _ => new WishCarpet { _position = thing.Mark("Spot", 0.7f, 0.7f), _particleSystem = Dust(thing) });

    private static void Pouf(ThingMaker thing) => thing.Sounding("cushion").Activity(0, 1.2f, circle => new WishSitOnPuf
    {
        _wayPoint = circle, _puf = thing.Root, _sitPos = thing.Mark("Seat", 0, 0, 1.05f),
        _fixedPositionHolder = thing.Carry("sit-high", hasFront: false),
    });

    private static void Shelf(ThingMaker thing) =>
        thing.Sounding("books").Activity(-0.6f, 1.1f, circle => new WishBookcase { _bookcase = thing.Root, _searchInBookcasePos = circle });

    /// <summary>What flies up when somebody small plays at vacuuming.</summary>
    private static Particles Dust(ThingMaker thing)
    {
        // With PlayOnEnable off, no dust rises until the particles are started. Each puff fades
        // from full white to nothing over its life, so none vanishes abruptly.
        Particles dust = new()
        {
            PlayOnEnable = false, Loop = true, Rate = 8, Life = (0.5f, 0.9f), Speed = (0.2f, 0.7f), Size = (0.2f, 0.45f), From = new(0.8f, 0.3f),
            SortingLayer = "Effects", Pictures = Effects.Drawings("dust", "puff"),
            ColorOverLife = new Gradient((0, Color.White), (1, Color.White.Fade(0))),
        };
        // The rug carries the particles and the wish gets the same object, so what the wish starts
        // is seen at the rug.
        thing.Mark("Dust", 0, 0).Add(dust);
        return dust;
    }
}
