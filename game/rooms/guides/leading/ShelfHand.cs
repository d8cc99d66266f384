namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// In the shop: to what was wished for at home, and then to the button that pays. In the wrong shop, and without the coins
/// for it, that one leads home.
/// </summary>
public sealed class ShelfHand : LeadingHand
{
    internal HintEffectControllerABTest _wanted = null!;

    private bool HasChosen => _wanted.supermarketLevel.AllShelves.Exists(static shelf => shelf.Purchased);

    protected override void OnConfigure() => _wanted ??= Owner.Get<HintEffectControllerABTest>()!;

    internal override IEnumerable<HandStep> FindSteps()
    {
        if (!HasChosen && IsFreePlay && _wanted.FindWanted().Find(shelf => _wanted.IsForRoom(shelf) && shelf.ProductSO!.PriceToday <= CoinsDataStore.LoadCoins()) is { } shelf)
            yield return TapAt(shelf.ProductGO!.MainSprite!.Bounds.Center);
        yield return Ok;
    }
}
