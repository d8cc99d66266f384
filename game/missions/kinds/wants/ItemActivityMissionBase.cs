namespace Leaflock.Game;

/// <summary>Somebody wants to use a piece of furniture. Done when the player has put just this person to it.</summary>
/// <param name="wanted">The kind of activity, whichever piece of furniture offers it.</param>
public abstract class ItemActivityMissionBase(Type? wanted = null) : CloudMission
{
    private const int FindTask = 2;

    internal ProductSO? _productSO;
    private ProductGO? thisProductInScene;
    private WishDragZone? _wishDragZone;

    /// <summary>The activity that the player has begun for it.</summary>
    private WishBase? _wish;
    private WishDragController? _zones;

    public ProductSO? ProductSO => _productSO;
    public WishDragZone? WishDragZone => _wishDragZone;

    public virtual void SetProductSO(ProductSO productSO)
    {
        _productSO = productSO;
        Owner.Name = _defName = $"ItemActiv_[{productSO.Name}]";
    }

    public override void AbortMission() => EndMission();

    /// <summary>Only the person itself can do it.</summary>
    public override void ForceExecute() => Log.Warn("Can't be done by force", this);

    protected override bool CanBeStartedLogic(out string reason)
    {
        string? hindrance = FindHindrance();
        reason = hindrance ?? "OK";
        return hindrance is null;
    }

    /// <summary>Also while it is under way: then it turns to somebody else.</summary>
    protected override void StartMissionLogic()
    {
        if (_wish is not null)
            _wishDragZone?.SetMissionWish(false);
        StopListening();
        ReleasePerson(isFulfilled: false);
        MarkRunning();

        // Of several windows one may be covered.
        thisProductInScene = Find(HasOpenZone) ?? Find(static _ => true);
        if (thisProductInScene is null || !LocPersonsHolder.GetFreeOrBusyAuto(out _locationPerson))
        {
            EndMission();
            return;
        }

        TakePerson();
        if (KnowsWay(thisProductInScene))
        {
            Show(_productSO!.GetItemInCloud());
            Cloud?.CloudWishTwoPointFocus?.SetTargets(_locationPerson!.Owner, thisProductInScene.Owner);
        }

        _zones = WishDragController.Instance.Alive();
        if (_zones is not null)
            _zones.OnWishStarted += _wishDragController_OnWishStarted;
        StartLocPersonMissionLogic();
    }

    protected override void EndMissionLogic()
    {
        StopListening();
        ReleasePerson(isFulfilled: true);
    }

    protected virtual void StartLocPersonMissionLogic() { }

    /// <summary>Whether this is the activity that was wanted.</summary>
    protected virtual bool CheckIsCorrectItemSelected(LocationPerson person, WishDragZone wishDragZone, WishBase wishBase) =>
        wanted?.IsInstanceOfType(wishDragZone.Wish) == true;

    private protected override bool CanBeFulfilled() => Find(static product => IsCarried(product) || HasOpenZone(product)) is not null;

    private protected override void StopListening()
    {
        if (_zones is not null)
            _zones.OnWishStarted -= _wishDragController_OnWishStarted;
        _zones = null;
        if (_wish is null)
            return;

        _wish.OnCompleted -= Wish_OnCompleted;
        _wish.OnAborted -= Wish_OnAborted;
        _wish = null;
    }

    private static bool IsCarried(ProductGO product) => product.MouseDrag is { IsDraggingNow: true };

    private static bool HasOpenZone(ProductGO product)
    {
        // Whom the player has put there will get up again.
        for (int i = 0; i < product.WishDragZones.Count; i++)
            if (product.WishDragZones[i] is { Blocked: false } or { Wish.IsInUseNow: true })
                return true;
        return false;
    }

    private static bool HasClosedZone(ProductGO product)
    {
        for (int i = 0; i < product.WishDragZones.Count; i++)
            if (product.WishDragZones[i].Blocked)
                return true;
        return false;
    }

    private static bool CanUse(ProductGO product, LocationPerson person)
    {
        for (int i = 0; i < product.WishDragZones.Count; i++)
            if (product.WishDragZones[i].Wish?.CanBeStarted(person, out _) == true)
                return true;
        return false;
    }

    private string? FindHindrance()
    {
        if (Busy)
            return "Busy";
        if (!RoomDecorController.Instance.IsAlive())
            return "Нет RoomDecorController";
        if (_productSO is null)
            return "Not Set _productSO yet";
        if (Find(IsCarried) is not null)
            return "MouseDrag DraggingNow!";
        if (!LocPersonsHolder.GetFreeOrBusyAuto(out LocationPerson? person))
            return "Нет свободного персонажа";
        if (Find(HasClosedZone) is not null)
            return "Item been blocked";

        // Nobody may want what only somebody else can use: the baby's cot, for instance.
        return IsThereFor(person!) ? null : "Нет предмета на сцене";
    }

    private bool IsThereFor(LocationPerson person)
    {
        IReadOnlyList<ProductGO> products = RoomDecorController.Instance!.ProductGOs;
        for (int i = 0; i < products.Count; i++)
            if (IsWanted(products[i]) && CanUse(products[i], person))
                return true;
        return false;
    }

    private bool IsWanted(ProductGO product) => product.IsAlive() && product.ProductSO?.Name == _productSO?.Name;

    /// <summary>The first copy of the wanted piece of which something is so. Asked every few seconds for all furniture.</summary>
    private ProductGO? Find(Func<ProductGO, bool> isSo)
    {
        if (RoomDecorController.Instance.Alive()?.ProductGOs is not { } products)
            return null;

        for (int i = 0; i < products.Count; i++)
            if (IsWanted(products[i]) && isSo(products[i]))
                return products[i];
        return null;
    }

    /// <summary>In the variant that helps to find things a cloud only shows what it can lead to.</summary>
    private bool KnowsWay(ProductGO product)
    {
        if (GameRemoteConfig.GetValue(ConfigKey.AB_find_task) != FindTask || Cloud is not { } cloud)
            return true;

        cloud.SetProductGO(product);
        return cloud.IsHaveMission;
    }

    private void _wishDragController_OnWishStarted(LocationPerson person, WishDragZone wishDragZone, WishBase wishBase)
    {
        // A closed circle lets nobody begin.
        if (person != _locationPerson || wishBase.LocationPerson != person || !CheckIsCorrectItemSelected(person, wishDragZone, wishBase))
            return;

        StopListening();
        (_wishDragZone, _wish) = (wishDragZone, wishBase);
        wishBase.OnCompleted += Wish_OnCompleted;
        wishBase.OnAborted += Wish_OnAborted;
        wishDragZone.SetMissionWish();
        EndWatch();
    }

    private void Wish_OnCompleted(WishBase wish)
    {
        if (wish.IsPaid)
            CoinsController.Instance.Alive()?.SpawnCoins(wish.Owner.Place, Buffer.CoinsRewardAmountForPassedMission, immediatelyPickUp: false);
        EndMission();
    }

    private void Wish_OnAborted(WishBase wish) => EndMission();
}
