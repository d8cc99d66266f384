/*
 * Lists furniture that opens or lights up and pairs each piece with the method that sets it up.
 * Every such method registers one activity, whose callback receives the circle and returns the
 * wish that works there. Wardrobe and Cupboard give their wish animated doors; the others give it
 * drawings of the opened or lit state, made hidden so that the wish has something to show.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What has doors and drawers to look into.</summary>
internal static class Drawers
{
    /// <summary>
    /// Chest names no sound itself, hence the lambdas: the clown drawer brings "toy-drawer", the
    /// toy box "toy-box", and both then run the same setup.
    /// </summary>
    public static readonly ThingUse[] All =
    [
        new(Wardrobe, Thing.CoatWardrobe, Thing.WardrobeSky, Thing.WardrobeRocket),
        new(Cupboard, Thing.CraftCupboard),
        new(Nightstand, Thing.NightstandWood, Thing.NightstandRed),
        new(static thing => Chest(thing.Sounding("toy-drawer")), Thing.DrawerClown),
        new(static thing => Chest(thing.Sounding("toy-box")), Thing.ToyBox),
        new(ShoeChest, Thing.ShoeChest),
        new(PlayStove, Thing.PlayStove),
    ];

    private static void Wardrobe(ThingMaker thing) => thing.Sounding("wardrobe").Activity(-0.6f, 1.7f, circle => new WishWardrobe
    {
        _commodeTr = thing.Root, _takeClothesPos = circle, _animatedDoor = thing.Doors(0.05f, 0.13f, 0.15f),
    });

    private static void Cupboard(ThingMaker thing) => thing.Sounding("cupboard").Activity(-0.5f, 1.5f, circle => new WishCupboard
    {
        _cupboard = thing.Root, _useCupboardPos = circle, _animatedDoor = thing.Doors(0.05f, 0.13f, 0.15f), _highDrawer = true,
    });

    /// <summary>
    /// Light and open drawer are two hidden drawings, so that either can be shown without the
    /// other.
    /// </summary>
    private static void Nightstand(ThingMaker thing) => thing.Sounding("nightstand").Activity(0, 1.95f, circle => new WishNightstand
    {
        _lamp = thing.Root, _swichLampPos = circle,
        _lightGO = thing.Drawing("light", 2, isShown: false), _boxOpenGO = thing.Drawing("open", 1, isShown: false),
    });

    private static void Chest(ThingMaker thing) => thing.Activity(-0.5f, 1.3f, circle => new WishCommode
    {
        _wayPoint = circle, _commodeTr = thing.Root, _boxOpenGO = thing.Drawing("open", 1, isShown: false),
    });

    private static void ShoeChest(ThingMaker thing) => thing.Sounding("drawer").Activity(-0.5f, 1.3f, circle => new WishCommodeUP
    {
        _wayPoint = circle, _commodeTr = thing.Root, _boxOpenGO = thing.Drawing("open", 1, isShown: false),
    });

    private static void PlayStove(ThingMaker thing) => thing.Sounding("play-stove").Activity(-0.7f, 0.9f, circle => new WishStove
    {
        _wayPoint = circle, _stoveTr = thing.Root, _boxOpenGO = thing.Drawing("on", 1, isShown: false),
    });
}
