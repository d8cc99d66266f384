/*
 * Adds a palm and a panel of six buttons to the ordinary house scene, each button running one
 * small test tool. The template first finds the hall floor and the palm's grid, since the placing
 * tools need both, and then hangs the tools on one object and their methods on the buttons. Coins
 * and restart are the exception: their components sit on the buttons themselves.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Scripts.DEMO;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// The house with a panel of odd jobs: coins, some furniture, the scene anew, the camera to the living room, and whether the
/// palm would fit into a corner and what stands below it.
/// </summary>
internal static class ProbeHouse
{
    /// <summary>
    /// Shown is the height of the panel's middle above the lower edge, and its negative is the
    /// hidden height. The panel is 136 high, so hidden at -80 its top is at -80 + 68 = -12, out of
    /// sight. Step is the distance between neighbouring buttons.
    /// </summary>
    private const float Shown = 80, Step = 112;

    public static readonly Template<SceneObject> Template = new("Scenes/ProbeHouse", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree(), palm = HouseInside.Piece(FurniturePlan.Stand(Thing.Palm, 20, 14));
        // The floor is found by name, so this depends on how the house names its floors. A missing
        // floor fails at once.
        GridArea floor = house.Find($"Floor {RoomType.Hall}")!.Get<GridArea>()!;
        ProductGrid feet = palm.GetBelow<ProductGrid>(alsoInactive: true)!;
        DEMOCameraFitSpriteAspects camera = new() { _camParam = Station() };
        // The cell to check is the last one of the floor, so the floor must have at least one
        // cell.
        TESTPlacer placer = new() { _gridArea = floor, _productGrid = feet, _cellToCheck = floor._cells[^1] };
        TESTPlacerInRange lister = new() { _gridArea = floor, _productGrid = feet };
        TestAddItems giver = new() { _productSOs = [Products.Of(Thing.CuddleBall), Products.Of(Thing.LampHoney)] };
        house.Components.Add(new KnownAs(nameof(Scenes.HouseInside)));
        house.Children.Add(palm);
        // Station returns only the component, so its object is reached through Owner. It must join
        // the tree like the palm.
        house.Children.Add(camera._camParam.Owner);
        house.Children.Add(new SceneObject("Odd jobs") { Components = { camera, placer, lister, giver, new ObjectPlacer() } });

        DemoUIPanelScroll panel = new() { _autoShowOnStart = true, _shownPos = new Vector2(0, Shown), _hiddenPos = new Vector2(0, -Shown), _easeShow = Ease.BackOut };
        house.Find("Screen")!.Children.Add(Ui.Panel("Jobs panel", "honey", Area.At(0.5f, 0, 0, Shown, 6 * Step + 40, 136), panel,
            Ui.Button("JobCoins", "button-coin", Place(0), new DebugAddCoins { _count = 100 }),
            Ui.Button("JobRestart", "button-repeat", Place(1), new PauseCanvasDebugRestart()),
            Ui.Button("JobFurniture", "button-furniture", Place(2), giver.Add),
            Ui.Button("JobCamera", "button-camera", Place(3), camera.DoStart),
            Ui.Button("JobFits", "button-question", Place(4), placer.TestPlace),
            Ui.Button("JobBelow", "button-list", Place(5), lister.Check)));
        return house;
    });

    /// <summary>
    /// Button n has its middle at 20 + 112 * (n + 0.5): 76 for the first and 636 for the sixth. The
    /// panel is 6 * 112 + 40 = 712 wide, so 76 remains on both sides. A seventh button needs the 6
    /// in the panel's width raised as well.
    /// </summary>
    private static Area Place(int number) => Area.At(0, 0.5f, 20 + Step * (number + 0.5f), 0, 98, 104);

    /// <summary>
    /// The sprite is both a component of the object and the area that the station refers to. It has
    /// a size but no picture, and marks out 14 by 8 units around the given spot of the plan.
    /// </summary>
    private static CamParam Station()
    {
        Vector2 middle = HousePlan.ToWorld(18, 12);
        CamParam station = new() { _areaSprite = new Sprite { Size = new Vector2(14, 8) } };
        _ = new SceneObject("Living room", middle.X, middle.Y) { Components = { station._areaSprite, station } };
        return station;
    }
}
