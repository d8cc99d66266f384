/*
 * Turns the ordinary house into a run of four missions. Each mission is described by a MissionSO
 * holding templates for its work and, where needed, for the site it finds; Describe fills in what
 * they share. The builder wraps each in a state that completes the mission and gives the list to
 * InitState, which sets their order. Small helpers build the sites, the sheets and the places on
 * the plan.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// What missions can do to a whole room, one after the other: Mama clears the living room, the player takes sheets from the
/// furniture, chooses a wallpaper, and two rooms are painted in one go.
/// </summary>
internal static class SpringCleaning
{
    private static readonly Asset<RoomTilemapSO> _moons = PaintedWalls.Look("wall-little-moons", 9);

    public static readonly Template<SceneObject> Template = new("Scenes/SpringCleaning", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        // Empties the preloader's list of the missions that come with the house, leaving the run
        // below to bring its own.
        house.GetBelow<DefaultMissionsPreloader>()!._missionSOs.Clear();
        // The order of this array is the order of the steps. The spread makes the states once, so
        // the objects hung in the tree are the same ones InitState receives.
        LevelStateBase[] steps = [.. new[] { Clearing(), Sheets(), Wallpapers(), BothRooms() }.Select(static mission => new LevelStateCompleteMissionAuto { _missionSO = mission })];
        foreach (LevelStateBase step in steps)
            house.Children.Add(new SceneObject("Step") { Components = { step } });
        // Replaces the house's own states altogether and closes the list with a STUBState after
        // the last mission.
        house.GetBelow<InitState>()!._levelStateBases = [.. steps, new STUBState()];
        return house;
    });

    private static MissionSO Clearing() => Describe(9101, "crumbs-1", static () =>
    {
        SceneObject view = At("View", 17, 14);
        // The view is both a child and the mission's camera position, so it belongs to the
        // mission's tree.
        return new SceneObject("Clearing") { Components = { new MissionClearRoom { _cameraPosition = view } }, Children = { view } };
    }, static () => Site(new MissionClearRoomPreload(), Mess.Lying("crumbs-1", 11, 12), Mess.Lying("puddle-1", 17, 17), Mess.Lying("crumbs-2", 20, 16), Mess.Lying("puddle-2", 23, 12)));

    private static MissionSO Sheets() => Describe(9102, "cover-cot", static () =>
    {
        SceneObject mama = At("Mama", 12, 14);
        return new SceneObject("Sheets") { Components = { new MissionClearRoomCover { _momPos = mama } }, Children = { mama } };
    }, static () => Site(new PreloadMissionClearRoomCover(), Sheet(Thing.CotMint, "cover-cot"), Sheet(Thing.BigBedSky, "cover-big-bed")));

    private static MissionSO Wallpapers()
    {
        MissionSO choice = Describe(9103, "paint-clouds", static () => Painting(new MissionPaintWalls { _roomType = RoomType.YelvaBedroom }), Faded);
        // The choice itself has no wallpaper; each variant is a mission of its own with its own id
        // and brings the look.
        choice._variants = [Wallpaper(9104, "wall-little-clouds-4", PaintedWalls.LittleClouds), Wallpaper(9105, "wall-little-moons-4", _moons)];
        return choice;
    }

    private static MissionSO Wallpaper(int id, string picture, RoomTilemapSO look)
    {
        MissionSO way = Describe(id, picture, () => new SceneObject("Wallpaper") { Components = { new MissionVariationTilePaint { _roomType = RoomType.YelvaBedroom, _tilemaps = [look] } } });
        // Overwrites the card that Describe has set with a button for choosing this variant.
        way._uIMissionsPanelItemBase = new Template<MissionVariationButton>($"Way {id}", () => MissionCard.BuildWay(picture));
        return way;
    }

    private static MissionSO BothRooms() => Describe(9106, "paint-hearts", static () =>
    {
        MissionPaintWalls parents = new() { _roomType = RoomType.BedroomParents, _tilemaps = [PaintedWalls.ParentsHearts] };
        MissionPaintWalls little = new() { _roomType = RoomType.YelvaBedroom, _tilemaps = [PaintedWalls.LittleClouds] };
        return new SceneObject("Both rooms")
        {
            Components = { new MissionPaintWallsFast { _missionsPaintWalls = [parents, little] } },
            Children = { new("Jobs") { Active = false, Components = { parents, little } } },
        };
    }, Faded);

    private static SceneObject Painting(MissionPaintWalls mission)
    {
        SceneObject mama = At("Mama", 3, 32);
        mission._momPosToClearWall = mama;
        return new SceneObject("Painting") { Components = { mission }, Children = { mama } };
    }

    private static SceneObject Faded() =>
        Site(new MissionPaintWalls_Preload { _paintSettings = new TilePaintSettingsSO { tilemaps = [PaintedWalls.LittleFaded], roomType = RoomType.YelvaBedroom } });

    /// <summary>
    /// The id must differ for each mission, since it also goes into the names of the templates.
    /// Without a site the list of preloads is empty, not null. The room is the same for all,
    /// whatever room the work itself is in.
    /// </summary>
    private static MissionSO Describe(int id, string card, Func<SceneObject> build, Func<SceneObject>? site = null) => new()
    {
        name = $"Cleaning {id}", _indexIdSO = id, _roomType = RoomType.YelvaBedroom, _uIMissionsPanelItemBase = MissionCard.For(card, 0),
        _missionBase = new Template<MissionBase>($"Cleaning {id}", build),
        _preloadObjects = site is null ? [] : [new Template<SceneObject>($"Site {id}", site)],
    };

    private static SceneObject Site(MissionPreloadBase preload, params SceneObject[] mess)
    {
        SceneObject site = new("Site") { Components = { preload } };
        site.Hold(mess);
        return site;
    }

    private static SceneObject Sheet(Thing thing, string art) => Mess.Over(thing, art, 0, 3, new Cover { _slide = new Vector2(0.8f, -0.4f) });

    /// <summary>
    /// Takes plan coordinates and converts them to world coordinates, so callers can use the same
    /// numbers as the furniture plan.
    /// </summary>
    private static SceneObject At(string name, float x, float y)
    {
        Vector2 place = HousePlan.ToWorld(x, y);
        return new SceneObject(name, place.X, place.Y);
    }
}
