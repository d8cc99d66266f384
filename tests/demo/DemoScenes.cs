/*
 * Collects the demo scenes in one sequence. Most entries are the one Template of their class, and
 * the spreads at the end add groups from classes that offer several.
 */
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>All scenes to try things in.</summary>
internal static class DemoScenes
{
    /// <summary>
    /// The list is put together anew at each read, and the first read runs the static initialisers
    /// of the classes it names. DrawerGallery.Template, for example, is the same object each time,
    /// while Gallery.Scenes makes new templates whenever it is enumerated, so its entries can't be
    /// compared by reference between two reads.
    /// </summary>
    public static IEnumerable<Resource> All =>
    [
        AdventureGallery.Template,
        AdvertisingGallery.Template,
        AreaGallery.Template,
        BareStage.Template,
        ChainGallery.Template,
        CleaningGallery.Template,
        Crowd.Template,
        DemoHouse.Template,
        DrawerGallery.Template,
        EffectTable.Template,
        FittingGallery.Template,
        FurnishedGarden.Template,
        GhostGallery.Template,
        GlitterGallery.Template,
        IconGallery.Template,
        JobGallery.Template,
        MissionGallery.Template,
        InstallGallery.Template,
        InventoryGallery.Template,
        LittleHouse.Template,
        MissionHints.Template,
        MovingDay.Template,
        MovingGallery.Template,
        NewFloors.Template,
        PhoneGallery.Template,
        PaintGallery.Template,
        PathGallery.Template,
        PieceGallery.Template,
        PriceGallery.Template,
        RopeGallery.Template,
        ShoppingTrip.Template,
        ShopPanels.Template,
        SceneryGallery.Template,
        SorterGallery.Template,
        SpareRoom.Template,
        TapDuel.Template,
        ToyRoom.Template,
        PlayRooms.Template,
        BallGallery.Template,
        SpringCleaning.Template,
        Walkabout.Template,
        WayGallery.Template,
        WindowShapes.Template,
        .. DecorGallery.All,
        .. Gallery.Scenes,
        .. PanelGallery.Scenes,
        .. StarHouseScenes.All,
        .. ThingsInUse.Scenes,
    ];
}
