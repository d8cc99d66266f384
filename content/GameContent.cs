using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where everything that can be loaded is told to the game, and what runs when it starts.</summary>
public static class GameContent
{
    public const string FirstScene = "InitScene";

    /// <summary>Called before the first scene, in this order.</summary>
    public static IReadOnlyList<Action> BeforeFirstScene => StartUp.BeforeFirstScene;

    /// <summary>Called right after the first scene's objects exist.</summary>
    public static IReadOnlyList<Action> AfterFirstScene => StartUp.AfterFirstScene;

    /// <summary>
    /// What most likely comes after a scene or is suddenly shown in it, the first first: it can be drawn in the meantime.
    /// Only the next few places: the graphics card soon drops pictures that are too many and too long unseen.
    /// </summary>
    public static IEnumerable<ITemplate<object>> After(string scene)
    {
        // Found only when somebody begins to draw: even to name whole scenes takes a moment, and the first picture is waited for.
        foreach (ITemplate<object> next in Next(scene))
            yield return next;
    }

    public static void Register()
    {
        SortingLayers.Names = HouseInside.Layers;
        Resources.Add(MenuArea.All);
        Resources.Add(ThingsArea.All);
        Resources.Add(HouseArea.All);
        Resources.Add(PeopleArea.All);
        Resources.Add(MissionsArea.All);
        Resources.Add(ShopArea.All);
        Resources.Add(DressingArea.All);
        Resources.Add(AdvertisingArea.All);
        Resources.Add(RatingArea.All);
        Resources.Add(DuelsArea.All);
        Resources.Add(AdventuresArea.All);
        Resources.Add(DebugArea.All);
    }

    private static IReadOnlyList<ITemplate<object>> Next(string scene) => scene switch
    {
        FirstScene => [FadeScreen.Template, MainMenu.Scene],
        nameof(Scenes.MainMenu) => [MainMenuSkip.FirstTarget() == Scenes.CutScene ? CutScene.Scene : HouseInside.Scene],
        nameof(Scenes.CutScene) => [HouseInside.Scene],
        nameof(Scenes.HouseInside) => [Hand.Template, OutDoors.Scene, Supermarket.Scene],
        nameof(Scenes.OutDoors) => [HouseInside.Scene, Supermarket.Scene],
        nameof(Scenes.Supermarket_Base) => [HouseInside.Scene],
        nameof(Scenes.IslandWay) => [ShipsFight.Scene, Dolphins.Scene, HouseInside.Scene],
        nameof(Scenes.ShipsFight) or nameof(Scenes.Dolphins) => [IslandWay.Scene],
        "RaftYard" => [HouseInside.Scene],
        nameof(Scenes.MiniGameBase) or nameof(Scenes.GolfMiniGame) => GardenParty.Next(),
        _ => [],
    };
}
