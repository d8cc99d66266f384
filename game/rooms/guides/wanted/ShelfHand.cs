namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>In the shop: to what was wished for at home, and then to the button that pays.</summary>
public sealed class ShelfHand : LeadingHand
{
    internal HintEffectControllerABTest _wanted = null!;

    private bool HasChosen => _wanted.supermarketLevel.AllShelves.Exists(static shelf => shelf.Purchased);

    protected override void OnConfigure() => _wanted ??= Owner.Get<HintEffectControllerABTest>()!;

    internal override (SceneObject What, SceneObject? Goal)? FindStep()
    {
        if (HasChosen || !IsFreePlay)
            return FindOk();
        return FindGoods() is { } goods ? (goods, null) : null;
    }

    /// <summary>A narrow window shows only a part of the shelves.</summary>
    private protected override bool TurnView()
    {
        if (HasChosen || FindGoods() is not { } goods || goods.IsReachable() || CameraObserve.Instance.Alive() is not { Blocked: false } view)
            return false;

        view.LookAt(view.GetClampCameraPosition(goods.Place), Owner);
        return true;
    }

    private SceneObject? FindGoods() =>
        _wanted.FindWanted().Find(static shelf => shelf.ProductSO!.Price <= CoinsDataStore.LoadCoins()) is { } shelf ? Spot(shelf.ProductGO!.MainSprite!.Bounds.Center) : null;
}
