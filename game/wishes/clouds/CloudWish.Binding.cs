using System.Numerics;

namespace Leaflock.Game;

// What the cloud thinks of. In the variant that helps to find it, also where it can be had.
public sealed partial class CloudWish
{
    private const int FindTask = 2;
    private const int NoMission = -1;

    /// <summary>Real seconds until the house thinks of something else.</summary>
    private const float ResetTime = 0.5f;

    /// <summary>Numbers of products of which nobody thinks for long.</summary>
    internal List<int> exceptionItemsID_SO = [];
    private WishDragZone? wishDragZone;
    private int idMissionPrefab;
    private int debug_idWishInScene;

    /// <summary>Somebody has given up a piece of furniture that went away.</summary>
    public static event Action? OnResetProductCloud;

    public event Action? OnClearCloud;

    /// <summary>Where the mission is done. Stays until another one is thought of, like both zones.</summary>
    public Vector3 DragZonePosition { get; private set; }

    public MissionBase? Mission { get; private set; }
    public ProductGO? ProductGO { get; private set; }

    /// <summary>Whether it knows where its wish can be fulfilled.</summary>
    public bool IsHaveMission { get; private set; }

    public WishBase? Wish { get; private set; }

    /// <summary>The circle of this scene that serves it.</summary>
    public WishDragZone? WishDragZoneInScene { get; private set; }

    private static bool IsFindTask => GameRemoteConfig.GetValue(ConfigKey.AB_find_task) == FindTask;

    public void ClearCloud()
    {
        (Wish, Mission, ProductGO, IsHaveMission) = (null, null, null, false);
        idMissionPrefab = debug_idWishInScene = 0;
        OnClearCloud?.Invoke();
    }

    public MissionBase SetMission(MissionBase mission)
    {
        ClearCloud();
        Mission = mission;
        DragZonePosition = mission.MissionSO?.DragZonePosition ?? default;
        TryGetMissionWish();
        cloudBaseSprite.Tint = Color.White;
        return mission;
    }

    public ProductGO SetProductGO(ProductGO product)
    {
        ClearCloud();
        ProductGO = product;
        TryGetProductWish();
        return product;
    }

    /// <summary>Forgets a product that can't be used now, and tells so.</summary>
    public bool IsHaveCoverProduct()
    {
        if (ProductGO is not { } product || !product.WishDragZones.Any(static zone => zone.Blocked))
            return false;

        Forget();
        return true;
    }

    /// <summary>Both lose what they had in mind.</summary>
    private void Forget()
    {
        ClearCloud();
        locationPerson?.ClearCurrentMission();
    }

    private void TryGetMissionWish()
    {
        if (!IsFindTask || Mission?.MissionSO is not { PreloadObjects: [{ } first, ..] } config)
            return;

        idMissionPrefab = config.IndexIdSO;
        if (IsCompleteMission(idMissionPrefab))
        {
            Log.Write("<color=red>Cloud = задание уже завершено </color>", this);
            return;
        }

        wishDragZone = first.Model.Get<WishDragZoneHolder>()?.WishDragZone;
        Wish = wishDragZone?.Wish;
        IsHaveMission = true;
    }

    /// <summary>A mission without a circle in the scene counts as done.</summary>
    private bool IsCompleteMission(int id)
    {
        foreach (WishDragZone zone in WishDragController.Instance.Alive()?.WishDragZones ?? [])
        {
            int mission = zone.Wish?.MissionPreloadBase?.IdMission ?? NoMission;
            if (mission != id)
                continue;

            (WishDragZoneInScene, debug_idWishInScene) = (zone, mission);
            return zone.Wish is { IsComplete: true } or { IsInUseNow: true };
        }

        return true;
    }

    private void TryGetProductWish()
    {
        if (!IsFindTask || ProductGO is not { } product)
            return;

        IsHaveMission = true;
        if (product.WishDragZones is [var own, ..])
            (wishDragZone, Wish) = (own, own.Wish);
        else
            wishDragZone = product.Owner.Parent?.GetAbove<ProductGO>()?.WishDragZones.FirstOrDefault();
        WishDragZoneInScene = wishDragZone;
        TryResetCloud(product);
    }

    private void TryResetCloud(ProductGO product)
    {
        foreach (int exception in exceptionItemsID_SO)
        {
            if (WishDragZoneInScene is not { Blocked: true } && product.ProductSO?.IndexIdSO != exception)
                continue;

            Forget();
            DelayedCallHandler.DelayedCall(static () => OnResetProductCloud?.Invoke(), ResetTime);
            return;
        }
    }

    private void HandleWishStarted(LocationPerson person, WishBase wish)
    {
        if (IsFindTask)
            Forget();
    }

    private void HandleDeleted(ProductGO deleted)
    {
        if (!IsFindTask || ProductGO is not { } wanted || deleted.GetType() != wanted.GetType())
            return;

        HideCloud();
        ClearCloud();
    }

    private void HandleTimeIsUp()
    {
        if (!IsFindTask)
            return;

        Dissolve();
        ClearCloud();
    }
}
