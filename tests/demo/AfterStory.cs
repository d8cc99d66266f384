using System.Globalization;
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// The saved game of somebody who has played the story's beginning and been to the shop once: the house has its first
/// furniture, and play is free.
/// </summary>
internal static class AfterStory
{
    /// <summary>The arrival, the boxes, the four choices, and the boys' arrival.</summary>
    private static readonly int[] _missions = [1, 2, 3, 4, 5, 6, 8];

    public static readonly PlanPiece[] Furniture =
    [
        .. FurniturePlan.Chosen, FurniturePlan.Stand(Thing.LowShelf, 9, 9), FurniturePlan.Stand(Thing.JuiceBar, 0, 7), FurniturePlan.Stand(Thing.WallCupboard, 11, 0),
        FurniturePlan.Stand(Thing.BedMoon, 13, 0),
    ];

    /// <summary>Only for a new player. Without coins: those are for whoever tries something to count.</summary>
    public static void Begin()
    {
        if (MissionCollection.GetParams().savableParams.Count > 0 || ProductCollection.GetParams().savableParams.Count > 0)
            return;

        foreach (int mission in _missions)
            MissionCollection.Add(new MissionSE(mission) { passedCount = 1 });
        CollectionRoom.AddOrUpdate(new RoomSE(nameof(RoomType.QXRoom)) { unlocked = true });
        Prefs.SetInt(LevelStateInstallShopMisForBoysRoom.StatePassedKey, 1);
        PutUp(Furniture);
        ShoppingMissionCollection.Add(new ShoppingMissionSE(1) { isCompleted = true });
        Prefs.SetInt(ShopTutorState.TutorialCompleteKey, 1);

        // Today's gift has been looked at: its panel covers the house.
        string now = Device.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
        JsonData.Save("DailyReward_SavedData", new DailyRewardDataContainer { DailyRewardSavedData = new DailyRewardSavedData { FirstLaunch = false, SavedTime = now } });
    }

    /// <summary>Nor does any job wait in the house: nothing is covered or broken, and the way to the garden is known.</summary>
    public static void BeginTidy()
    {
        bool isNew = MissionCollection.GetParams().savableParams.Count == 0;
        Begin();
        if (!isNew)
            return;

        foreach (Asset<MissionSO> job in Jobs.All)
            MissionCollection.Add(new MissionSE(job.Value.IndexIdSO) { passedCount = 1 });
        MissionCollection.Add(new MissionSE(WayToGarden.Id) { passedCount = 1 });
        Prefs.SetInt(LeadingHand.LearntKey, 1); // and everybody knows how to furnish a room
        NoteCleaned(isClean: true);
    }

    /// <summary>Before the house is opened: they all wait to be done.</summary>
    public static void LeaveJobs()
    {
        MissionCollection.GetParams().savableParams.RemoveAll(static done => Jobs.All.Any(job => job.Value.IndexIdSO == done.indexIdSO));
        NoteCleaned(isClean: false);
    }

    /// <summary>Back to the day on which the boys' bed was still to be bought.</summary>
    public static void ForgetBed()
    {
        ProductCollection.GetParams().savableParams.RemoveAll(static record => record.indexIdSO == (int)Thing.BedMoon);
        ShoppingMissionCollection.GetParams().savableParams.Clear();
        Prefs.Delete(ShopTutorState.TutorialCompleteKey);
    }

    /// <summary>Before the house is opened: from then on the player owns it.</summary>
    public static void PutUp(params PlanPiece[] things)
    {
        List<GridArea> surfaces = HouseGrids.Build().GetAllBelow<GridArea>(alsoInactive: true);
        foreach (PlanPiece thing in things)
            ProductCollection.Add(Standing(thing, surfaces));
    }

    /// <summary>The same for a scene that goes by another name, where these records don't count.</summary>
    public static void Furnish(SceneObject house)
    {
        foreach (PlanPiece piece in Furniture)
            house.Children.Add(HouseInside.Piece(piece));
    }

    /// <summary>Clean rooms have been paid for.</summary>
    internal static void NoteCleaned(bool isClean)
    {
        foreach (RoomType room in Enum.GetValues<RoomType>())
        {
            DataCleaningContainer record = new();
            record.CreateNewCleaning(room, isClean, totalCount: 0, completedCount: 0);
            JsonData.Save($"DataUICleaningDragZones_{room}", record);
        }
    }

    private static ProductParamSE Standing(PlanPiece piece, List<GridArea> surfaces)
    {
        ProductSO product = Products.Of(piece.Thing!.Value);
        ProductParamSE record = product.ParseProductSE();
        (record.productState, record.sceneUsedIn, record.position, record.placedCount) = (ProductParamState.Placed, Scenes.HouseInside, piece.Pivot, 1);
        GridArea surface = SurfaceUnder(product, piece, surfaces);
        (record.gridAreaName, record.roomType, record.roomGridType) = (surface.Owner.Name, surface.RoomType, surface.RoomGridType);
        return record;
    }

    /// <summary>The one on which the game would put it down there.</summary>
    private static GridArea SurfaceUnder(ProductSO product, PlanPiece piece, List<GridArea> surfaces)
    {
        ProductGO model = product.ProductGO!.Model;
        model.Owner.Place = piece.Pivot;
        Vector2 master = model.ProductGridPlacer!.ProductGrid!.MasterCell!.trans.Place;
        return surfaces.First(grid => grid.Owner.Get<Collider>()!.Contains(master) && grid.IsGridTypeCorrect(model, grid));
    }
}
