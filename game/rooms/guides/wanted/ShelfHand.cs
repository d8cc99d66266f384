namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>In the shop: to what was wished for at home, and then to the button that pays.</summary>
public sealed class ShelfHand : LeadingHand
{
    internal HintEffectControllerABTest _wanted = null!;

    protected override void OnConfigure() => _wanted ??= Owner.Get<HintEffectControllerABTest>()!;

    internal override (SceneObject What, SceneObject? Goal)? FindStep()
    {
        if (_wanted.supermarketLevel.AllShelves.Exists(static shelf => shelf.Purchased))
            return MoveButtonOnRope.Instance.Alive()?.Owner.GetBelow<Button>()?.Owner is { } ok && IsReachable(ok) ? (ok, null) : null;
        return _wanted.FindWanted().Find(static shelf => shelf.ProductSO!.Price <= CoinsDataStore.LoadCoins()) is { } shelf
            ? (Spot(shelf.ProductGO!.MainSprite!.Bounds.Center), null) : null;
    }
}
