/*
 * Makes kitchen furniture usable: chairs to sit on, a wall cupboard to look into and a bar for
 * drinks. Each method registers one activity, whose callback receives the circle and returns the
 * wish.
 */
using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>What can be done in the kitchen.</summary>
internal static class KitchenThings
{
    public static readonly ThingUse[] All =
    [
        new(Chair, Thing.ChairOak, Thing.ChairMint, Thing.DeskChair),
        new(WallCupboard, Thing.WallCupboard),
        new(JuiceBar, Thing.JuiceBar),
    ];

    /// <summary>
    /// The circle lies 1.2 beside the chair, so people walk up to it first; the "Seat" mark is
    /// where they then sit.
    /// </summary>
    private static void Chair(ThingMaker thing) => thing.Sounding("wood").Activity(1.2f, 0, circle => new WishSitOnChair
    {
        _wayPoint = circle, _sitPos = thing.Mark("Seat", 0, 0.1f, 1.1f), _lookAtPosition = thing.Mark("Look", 0, 2),
        _fixedPositionHolder = thing.Carry("sit", hasFront: false), _productGO = thing.Product,
    });

    private static void WallCupboard(ThingMaker thing) => thing.Sounding("cupboard").Activity(-0.6f, 0.8f, circle => new WishCupboardUp
    {
        _wayPoint = circle, _cupboard = thing.Root, _boxOpenGO = thing.Drawing("open", 1, isShown: false),
    });

    private static void JuiceBar(ThingMaker thing) =>
        thing.Sounding("drinks").Activity(-0.5f, 1.1f, circle => new WishDrinking { _wayPoint = circle, _table = thing.Root });
}
