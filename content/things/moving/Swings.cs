using Leaflock.Game.CustomProducts;
using Leaflock.Host;
using static Leaflock.Game.CustomProducts.ProductAnimated;

namespace Leaflock.Content;

/// <summary>Everything that swings or rocks, in the same time as the people on it.</summary>
internal static class Swings
{
    public static readonly ThingUse[] All =
    [
        new(static thing => Swing(thing, bar: 3.4f), Thing.Swing), new(static thing => Swing(thing, bar: 2.9f), Thing.RoomSwing),
        new(Sofa, Thing.SwingSofa), new(Plane, Thing.SpringPlane),
    ];

    private static void Swing(ThingMaker thing, float bar)
    {
        thing.Part("seat", 1, bar);
        thing.Sounding("swing").Moving(new ProductSwing(), Moves.Swing(ProductSwing.IDLE, new Split(thing.Art, "seat"), 9, 2, START));
    }

    private static void Sofa(ThingMaker thing)
    {
        thing.Part("seat", 1, 3.3f);
        thing.Part("roof", 3);
        thing.Sounding("swing-sofa").Moving(
            new ProductSwingSofa(), Moves.Swing(ProductSwingSofa.IDLE, new Split(thing.Art, "seat", "roof"), 4, 3.2f, START, FULLANIM));
    }

    /// <summary>The spring bends above its foot, and the plane with it.</summary>
    private static void Plane(ThingMaker thing)
    {
        const float Foot = 0.1f;
        SceneObject mask = new("Legs", 0, -Foot * HousePlan.CellUp) { Active = false, Components = { new SpriteMask { Picture = Pictures.Get($"{thing.Art}-mask") } } };
        thing.Part("seat", 1, Foot).Children.Add(mask);
        thing.Sounding("spring").Moving(
            new ProductSwingAirplane { _spriteMask = mask }, Moves.Swing(ProductSwingAirplane.IDLE, new Split(thing.Art, "seat"), 12, 1.2f, START));
    }
}
