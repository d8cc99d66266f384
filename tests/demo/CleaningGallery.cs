/*
 * Adds to the finished house one site for each way of clearing boxes, dirt and covers, and of
 * repairing. The small helpers choose the matching wish, preload, mess and picture, and Site puts
 * them together at a place on the house plan. A site consists of the wish itself, a circle below
 * it and the mess. Where a way is given, Site builds it around that circle and hands it to the
 * wish as its only variation.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Every way to clean up and to repair, each with a circle of its own. None is used up by the others.</summary>
internal static class CleaningGallery
{
    /// <summary>
    /// The tree is built anew for each instance, so adding sites here leaves the plain house as it
    /// is. The lambdas receive the site's circle, and each variation keeps it under its own
    /// property name; the broom has no use for it.
    /// </summary>
    public static readonly Template<SceneObject> Template = new("Scenes/CleaningGallery", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        house.Children.Add(Boxes("Unpack", 15, 6));
        house.Children.Add(Boxes("Unpack alone", 25, 6, WishExecutionType.Auto));
        house.Children.Add(Dirt("Hoover", 17, 19));
        house.Children.Add(Dirt("Broom", 13, 19, static _ => new WishVariantClearDirt_Broom()));
        house.Children.Add(Repair("Drill", 19, 6));
        house.Children.Add(Repair("Drill alone", 34, 7, WishExecutionType.Auto));
        house.Children.Add(Covers("Sheet", 5, 25));
        house.Children.Add(Covers("Sheet alone", 6.4f, 21, null, WishExecutionType.Auto));
        house.Children.Add(Covers("Bathtub", 4.4f, 11.4f, static spot => new WishVariantCoverClearBathtub { _wishPosition = spot }));
        house.Children.Add(Covers("Kitchen", 11, 6, static spot => new WishVariantCoverClearRepair { _usePosition = spot }));
        house.Children.Add(Covers("Carpet", 21, 19, static spot => new WishVariantCoverClear_Hoover { _lookAtPosition = spot }));
        house.Children.Add(Covers("Garden", 5, 30, static spot => new WishVariantCoverClear_Repair_Outdoors { _wishUsePosition = spot }));
        house.Children.Add(Covers("Window", 8, 31, static spot => new WishVariantCoverClear_Window { _usePosition = spot }));
        house.Children.Add(Covers("Garden alone", 8, 34, static spot => new WishVariantCoverClear_Repair_Outdoors { _wishUsePosition = spot }, WishExecutionType.Auto));
        return house;
    });

    private static SceneObject Boxes(string name, float x, float y, WishExecutionType type = WishExecutionType.WithPerson) =>
        Site(name, x, y, type, new WishClearBox(), new PreloadMissionClearRoomBoxes(), new Dirt(), "box-large");

    /// <summary>
    /// The whole machine is a sibling of the broken one and is sorted by itself. It sits 0.01
    /// higher, so the two do not share exactly the same position.
    /// </summary>
    private static SceneObject Repair(string name, float x, float y, WishExecutionType type = WishExecutionType.WithPerson)
    {
        SceneObject site = Site(name, x, y, type, new WishCoverRemove(), new PreloadMissionClearRoomCover(), new Cover(), "washing-machine-broken");
        site.Children.Add(new SceneObject("Machine", 0, 0.01f) { Components = { new Sprite("washing-machine"), new SortingGroup(), new IsoSpriteSorting() } });
        return site;
    }

    private static SceneObject Dirt(string name, float x, float y, Func<SceneObject, WishVariationBase>? way = null) =>
        Site(name, x, y, WishExecutionType.WithPerson, new WishClearDirt(), new MissionClearRoomPreload(), new Dirt(), "crumbs-1", way);

    private static SceneObject Covers(string name, float x, float y, Func<SceneObject, WishVariationBase>? way = null, WishExecutionType type = WishExecutionType.WithPerson) =>
        Site(name, x, y, type, new WishCoverClear(), new PreloadMissionClearRoomCover(), new Cover(), "cover-nightstand", way);

    /// <summary>
    /// The coordinates are those of the house plan, not of the world. Of the wishes, only
    /// WishCoverClear and WishCoverRemove are told to use the circle as their position; for others
    /// the two casts give null and the assignments are skipped.
    /// </summary>
    private static SceneObject Site(
        string name, float x, float y, WishExecutionType type, WishBase wish, MissionPreloadBase preload, Dirt dirt, string art, Func<SceneObject, WishVariationBase>? way = null)
    {
        Vector2 place = HousePlan.ToWorld(x, y);
        // The circle is created ahead of the tree because the wish, the drawing and the variation
        // all need the same object later on.
        SceneObject circle = new("Circle", 0, -0.7f), site = new(name, place.X, place.Y)
        {
            Components = { preload, wish },
            Children =
            {
                circle,
                new("Mess") { Components = { dirt, new SortingGroup(), new IsoSpriteSorting(), new BoxCollider { IsTrigger = true } }, Children = { new("Picture") { Components = { new Sprite(art) } } } },
            },
        };
        wish.WishExecutionType = type;
        wish.Config = new AutoWishViewConfig { RootPosition = new Vector3(0, 2, 0), TimeToStopAnimation = 2 };
        (wish as WishCoverClear)?._wishUsePosition = circle;
        (wish as WishCoverRemove)?._wishUsePosition = circle;
        ActivityCircle.Draw(circle, wish);
        // Without a way the wish keeps whatever variations it has by itself.
        if (way is null)
            return site;

        // The variation has to be a component of the site as well as an entry in the wish's array,
        // so the added instance is the one that is stored.
        WishVariationBase[] ways = [site.Add(way(circle))];
        // WishClearDirt is handled apart, through its own _wishVariations. Any other wish that is
        // given a way must be a WishExecutionChecker, or the cast throws; at present only Dirt and
        // Covers pass one on.
        if (wish is WishClearDirt hoover)
            hoover._wishVariations = ways;
        else
            ((WishExecutionChecker)wish)._wishVariations = ways;
        return site;
    }
}
