/*
 * Holds the template that assembles the garden scene: ground and shell pieces first, then grids,
 * furniture sets, family and the screen with inventory, places and tasks. The order matters, since
 * later steps search the scene for what earlier ones added, such as the porch roof, the screen and
 * the product panel. RoomSteps.Lead comes near the end and adds the state runner with a single
 * step, the outdoor game loop. The other methods set up the porch roof and the grids on which
 * things can be placed.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The garden behind the house.</summary>
public static class OutDoors
{
    private static readonly Vector2 FirstView = new(2.2f, -5.1f);
    private static readonly Rect Area = Rect.Around(new Vector2(2.9f, -4.8f), new Vector2(38, 21));

    public static readonly Template<SceneObject> Scene = new("Scenes/OutDoors", static () =>
    {
        SceneObject scene = new("OutDoors")
        {
            Components = { new AwakeSceneAnalytics(), new SwitchBackToScene { target_scene = Scenes.HouseInside }, new ResetMusicHouseInside { audioClipsName = ["Q&X Cafe Music 1"] } },
            Children =
            {
                SceneParts.PushedCamera(FirstView, 7, Area, farthest: 9.5f), SceneParts.Depth(), SceneParts.Touches(), Effects.Player(),
                SceneParts.Lawn(Area.Center), new("Cut trees") { Components = { new TreeCutService() } },
            },
        };
        foreach (PlanPiece piece in GardenPlan.Shell)
            scene.Children.Add(HouseInside.Piece(piece));
        // Must follow the loop over the shell, which is what puts the porch roof into the scene.
        OpenPorch(scene.Find("porch-roof")!);
        scene.Children.Add(Grids());
        scene.Children.Add(HouseFloor.Garden());
        scene.Children.Add(GardenWay.Mat());
        scene.Children.Add(RoomSets.Rooms(RoomType.Outdoors));
        scene.Children.Add(HouseFamily.Build(HouseFamily.OnTerrace));
        scene.Children.Add(PauseMenu.Build());
        scene.Children.Add(SceneParts.Rewards());
        scene.Children.Add(HouseLife.Build(scene));
        scene.Children.Add(SceneParts.Screen(Inventory.Build(hasRooms: false), PlacesPanel.Build(ShopChoice.Button(null, RoomType.Outdoors), (Scenes.HouseInside, "house")),
            ToDoPanel.Build(Jobs.Sequence)));
        GamesMenu.Join(scene);
        FirstFurniture.Put(scene, FurniturePlan.Garden);
        // This home button is made anew, apart from the one in the places panel. DirectWays gets
        // it, and so does HomewardHand below.
        SceneObject screen = scene.Find("Screen")!, home = PlacesPanel.Button(Scenes.HouseInside, "house"), shop = ShopChoice.Button(null, RoomType.Outdoors);
        ChangingLogicPanelsABTest buttons = new() { houseInsideButton = home.Get<UILocationButton>(), shopButton = shop.Get<UILocationButton>() };
        SceneObject ways = DirectWays.Build(buttons, screen.Find("Places")!, home, shop);
        ways.Components.Add(new ProductPanelChangeLogicHideABTest { productCollectionPanel = scene.GetBelow<UIProductCollectionPanel>()!, _handle = screen.Find("Place of Handle") });
        screen.Children.Add(ways);
        scene.Components.Add(new HomewardHand { _ways = [home] });

        // Below whatever opens over the garden.
        ways.Index = 0;
        RoomSteps.Lead(scene, new GameLoopOutsideBehaviour());
        DebugTools.Join(scene);
        return scene;
    });

    /// <summary>People walk below it, and things can stand on it.</summary>
    private static void OpenPorch(SceneObject porch)
    {
        porch.Get<FloorBlock>()!.Enabled = false;

        // As deep as a place far behind it: whatever stands on it is then drawn over it.
        IsoSpriteSorting depth = porch.Get<IsoSpriteSorting>()!;
        // Both ends of the sorting line move by the same amount, so its slope stays and only its
        // depth changes.
        Vector3 back = new(0, (GardenPlan.RoofHeight + 2) * HousePlan.CellUp, 0);
        depth.SorterPositionOffset += back;
        depth.SorterPositionOffset2 += back;
    }

    /// <summary>
    /// The three ground grids lie side by side along x, each 19 deep: 0 to 12, 12 to 21 and 21 to
    /// 34. The roof's grid spans 10 to 16, over parts of the first two, and is set apart by its
    /// height.
    /// </summary>
    private static SceneObject Grids() => new("Grids")
    {
        Components = { new GridAreas(), new RoomToWalk() },
        Children =
        {
            Grid("Playground", RoomGridType.OutdoorsPlayground, 0, 12), Grid("Terrace", RoomGridType.OutdoorsFurniture, 12, 9), Grid("Water", RoomGridType.Outdoors, 21, 13),

            // Only for what is made for it, or slides would end up on the porch.
            HouseGrids.Floor("Roof", new GridArea { _roomType = RoomType.Roof, _roomGridType = RoomGridType.Roof, _placeBySurfaceType = false }, 10, 0, 6, 2, GardenPlan.RoofHeight),
        },
    };

    private static SceneObject Grid(string name, RoomGridType type, int x, int wide) =>
        HouseGrids.Floor(name, new GridArea { _roomType = RoomType.Outdoors, _roomGridType = type }, x, 0, wide, 19);
}
