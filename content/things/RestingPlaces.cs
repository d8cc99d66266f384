/*
 * Makes furniture usable for sitting or lying down. Each maker names a sound and then gives
 * Activity a lambda that builds the fitting wish: the circle becomes its way point, a mark says
 * where the body goes, and Carry supplies the position holder for a motion such as "sit" or "lie".
 * The toilet and the pedal car also get particles from a helper, which the wish receives ready
 * made but not yet running. The makers share no state, so one seat can be changed without touching
 * the others.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Seats of every kind that nobody else borrows.</summary>
internal static class RestingPlaces
{
    public static readonly ThingUse[] All =
    [
        new(Bench, Thing.ShoeBench, Thing.GardenBench), new(Toilet, Thing.Toilet), new(SofaBed, Thing.SofaBed), new(HighChair, Thing.HighChair), new(PedalCar, Thing.PedalCar),
    ];

    /// <summary>
    /// The last number of the mark is its height: 1.15 here, against 1.5 on the high chair and 0.75
    /// in the car. It has to follow the drawing, or people sit above or below the seat.
    /// </summary>
    private static void Bench(ThingMaker thing) => thing.Sounding("wood").Activity(-0.3f, 1.2f, circle => new WishChairSit
    {
        _wayPoint = circle, _chair = thing.Root, _sitOnChairPos = thing.Mark("Seat", 0, 0.1f, 1.15f), _fixedPositionHolder = thing.Carry("sit", hasFront: false),
    });

    /// <summary>
    /// The "open" drawing starts hidden and the fog starts still; both are handed to the wish.
    /// </summary>
    private static void Toilet(ThingMaker thing) => thing.Sounding("toilet").Activity(0, 1.7f, circle => new WishToiletSit
    {
        _wayPoint = circle, _toilet = thing.Root, _sitOnToiletPos = thing.Mark("Seat", 0, 0.15f, 1.2f), _sitingAnimationType = SittingPositionType.Chair,
        _fixedPositionHolder = thing.Carry("sit", hasFront: false), _boxOpenGO = thing.Drawing("open", -1, isShown: false), _privateFog = Fog(thing),
    });

    private static void SofaBed(ThingMaker thing) => thing.Sounding("bed").Activity(0.3f, 1.6f, circle => new WishLieOnSofa
    {
        _wayPoint = circle, _sunbed = thing.Root, _sleepPos = thing.Mark("Place", 0.2f, 0.25f, 1.2f), _directionRight = true,
        _fixedPositionHolder = thing.Carry("lie", hasFront: true),
    });

    /// <summary>
    /// Has a motion of its own, "sit-high", where the other seats use "sit".
    /// </summary>
    private static void HighChair(ThingMaker thing) => thing.Sounding("wood").Activity(0, 1.2f, circle => new WishSitOnHighChair
    {
        _wayPoint = circle, _puf = thing.Root, _sitPos = thing.Mark("Seat", 0, 0.05f, 1.5f), _fixedPositionHolder = thing.Carry("sit-high", hasFront: true),
    });

    private static void PedalCar(ThingMaker thing) => thing.Sounding("pedal-car").Activity(-0.2f, 1.7f, circle => new WishSitInCar
    {
        _wayPoint = circle, _pointInCar = thing.Mark("Seat", 0, -0.2f, 0.75f), _lookPoint = thing.Root, _fixedPositionHolder = thing.Carry("sit", hasFront: true),
        _pedals = Pedals(thing),
    });

    /// <summary>Nobody is to be looked at there.</summary>
    private static Particles Fog(ThingMaker thing)
    {
        // Loops until it is stopped. At 9 a second and a life of about 1.5 seconds, some 13 puffs
        // hang there at once, besides the first burst of 10. Each is fully white from a quarter to
        // 0.7 of its life, so the puffs have to overlap to hide anybody; a lower Rate opens gaps.
        // Order 2 keeps them in front.
        Particles fog = new()
        {
            PlayOnEnable = false, Loop = true, Burst = 10, Rate = 9, Life = (1.2f, 1.8f), Speed = (0.05f, 0.2f), Size = (0.5f, 0.8f), From = new(0.5f, 0.22f),
            Order = 2, Pictures = Effects.Drawings("puff"), SizeOverLife = new Curve(new(0, 0.4f), new(0.3f, 1), new(1, 1.1f)),
            ColorOverLife = new Gradient((0, Color.White.Fade(0)), (0.25f, Color.White), (0.7f, Color.White), (1, Color.White.Fade(0))),
        };
        thing.Mark("Fog", 0.1f, 0.5f, 0.9f).Add(fog);
        return fog;
    }

    private static SceneObject Pedals(ThingMaker thing)
    {
        SceneObject pedals = ThingMaker.Heard(thing.Mark("Pedals", 0, -0.9f, 0.1f), "pedals");
        // Switched off before the dust is added, so that nothing starts with the car. The wish
        // gets this whole object and not just the particles, unlike the toilet's with its fog.
        pedals.Active = false;
        pedals.Add(new Particles
        {
            Loop = true, Rate = 7, Life = (0.5f, 0.9f), Speed = (0.3f, 0.8f), Size = (0.2f, 0.4f), From = new(0.3f, 0.1f), Direction = (20, 60), Order = -2,
            Pictures = Effects.Drawings("dust", "puff"), ColorOverLife = new Gradient((0, Color.White), (1, Color.White.Fade(0))),
        });
        return pedals;
    }
}
