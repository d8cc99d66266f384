namespace Leaflock.Game;

/// <summary>The first visit to the boys' shop: until what the family came for is bought, nothing else can be.</summary>
public sealed class ShopTutorState : LevelStateBase
{
    public const string TutorialCompleteKey = "ShopTutorStateDone";

    internal List<ShoppingMissionSO> _shoppingMissionSOs = [];

    /// <summary>What the missions for a single piece ask for.</summary>
    internal List<ProductSO> _productSOs = [];
    internal ShelvesController _shelvesController = null!;

    public static bool IsTutorialStateCompleted() => Prefs.Has(TutorialCompleteKey);

    public override bool CanBeStared(out string reason)
    {
        if (SupermarketLevelFactory.Instance is { } factory && factory.GetSelectedSupermarketType() != (int)RoomType.QXRoom)
            reason = "available only for QX Room type of supermarket";
        else if (IsTutorialStateCompleted())
            reason = "already passed";
        else if (_productSOs is not [var first, ..])
            reason = "Not Need. All present in collection";
        else if (ProductCollection.ContainsItem(first, out _))
            reason = "Have one item. Don't need to start" + first.Name;
        else
        {
            reason = "Need Launch not bought yet. No items in collection";
            return true;
        }

        return false;
    }

    protected override void OnConfigure()
    {
        foreach (ShoppingMissionSO mission in _shoppingMissionSOs)
            if (mission is ShoppingMissionSOOneItem one && !_productSOs.Contains(one.ProductSOTarget))
                _productSOs.Add(one.ProductSOTarget);
    }

    protected override void OnEnabled()
    {
        foreach (ShoppingMissionSO mission in _shoppingMissionSOs)
        {
            mission.OnMissionCompleted += HandleCompleted;
            mission.OnMissionReopened += HandleReopened;
        }
    }

    protected override void OnDisabled()
    {
        foreach (ShoppingMissionSO mission in _shoppingMissionSOs)
        {
            mission.OnMissionCompleted -= HandleCompleted;
            mission.OnMissionReopened -= HandleReopened;
        }
    }

    /// <summary>Older games counted it as learnt although the bed was given back, and the story still waits for that.</summary>
    internal void ForgetIfWanted()
    {
        if (_shoppingMissionSOs.Exists(static mission => mission.IsMissionCanBeStarted(out _)))
            Prefs.Delete(TutorialCompleteKey);
    }

    /// <summary>Only what is on the list can be ticked off, and whoever came by another way than the ghost's cart has nothing on it.</summary>
    public void PutOnList()
    {
        foreach (ShoppingMissionSO mission in _shoppingMissionSOs)
            if (!ShoppingMissionBufferController.Instance.Has(mission))
                ShoppingMissionBufferController.Instance.AddMission(mission);
    }

    protected override void StateStartedLogic()
    {
        ForbidOthers();
        SetCompleteState();
    }

    /// <summary>The other pieces stay forbidden.</summary>
    public override void EndStateLogic() { }

    private void ForbidOthers()
    {
        foreach (Shelf shelf in _shelvesController.AllShelves)
            if (!_productSOs.Contains(shelf.ProductSO!))
                shelf.AddBlocker(Owner, "ShopTutorState");
    }

    private void HandleCompleted(ShoppingMissionSO mission)
    {
        foreach (Shelf shelf in _shelvesController.AllShelves)
            shelf.RemoveBlocker(Owner);
        Prefs.SetInt(TutorialCompleteKey, 1);
    }

    /// <summary>Given back: whoever spent its coins on something else would find the story waiting for it at home.</summary>
    private void HandleReopened(ShoppingMissionSO mission)
    {
        Prefs.Delete(TutorialCompleteKey);
        ForbidOthers();
        foreach (ProductSO product in mission.GetWantedProductSO())
        {
            UIPanelProducts.Instance.Alive()?.WantAgain(product);
            _shelvesController.AllShelves.FirstOrDefault(shelf => shelf.ProductSO == product)?.EnableHelper();
        }
    }
}
