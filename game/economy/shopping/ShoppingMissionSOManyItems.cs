/*
 * Keeps a list of the goals not yet bought, worked out anew from the room's bought decor whenever
 * a start is checked or made. FindWanted copies the goals, collects those already bought and
 * removes them from the copy; the price check and the spawned mission both use that result. In the
 * shop the list shrinks through DeleteWantedProduct and grows again through WantAgain.
 */
namespace Leaflock.Game;

/// <summary>Asks for several pieces of furniture, of which somebody in the room dreams.</summary>
public sealed class ShoppingMissionSOManyItems : ShoppingMissionSO
{
    internal List<ProductSO> _missionGoals = [];
    internal ITemplate<ShoppingMission>? _mission;
    private List<ProductSO> _equalProducts = [];
    private List<ProductSO> _wantedProductSOs = [];
    private ShoppingMission? _running;

    /// <summary>The list itself.</summary>
    public override List<ProductSO> GetWantedProductSO() => _wantedProductSOs;

    public override void DeleteWantedProduct(ProductSO productSO) => _wantedProductSOs.Remove(productSO);

    /// <summary>Whoever can't pay for all of it isn't sent.</summary>
    public override bool IsMissionCanBeStarted(out string reason)
    {
        FindWanted();
        // The coins must exceed the price of what is still missing: with 30 to pay and 30 coins
        // the answer is "NO".
        bool isOpen = _equalProducts.Count < _missionGoals.Count && PriceOfAllMissionProducts() < CoinsDataStore.LoadCoins();
        reason = isOpen ? "OK" : "NO";
        return isOpen;
    }

    public override void StartMissionLogic()
    {
        FindWanted();
        _running = _mission?.Spawn();
        _running?.StartMission(null, _wantedProductSOs);
    }

    public override void EndMissionLogic() => _running.Alive()?.EndMission();

    public override void RestartMissionLogic() => StartMissionLogic();

    /// <summary>
    /// Makes a new list, so one handed out earlier no longer follows later changes.
    /// </summary>
    public void AddProductSosToList() => _wantedProductSOs = [.. _missionGoals];

    public void CompareProductSOs() => _equalProducts = (RoomDecorController.Instance.Alive()?.GetAllBoughtDecor() ?? []).FindAll(_missionGoals.Contains);

    public void EditWantedProductsList() => _wantedProductSOs.RemoveAll(_equalProducts.Contains);

    public int PriceOfAllMissionProducts() => _wantedProductSOs.Sum(static product => product.Price);

    internal override void WantAgain(ProductSO productSO)
    {
        if (!_missionGoals.Contains(productSO))
            return;

        // The last one stayed on the list; the others are all in the cart.
        if (IsMissionCompleted())
            _wantedProductSOs.Clear();
        _wantedProductSOs.Add(productSO);
        base.WantAgain(productSO);
    }

    private void FindWanted()
    {
        // The order matters: the removal needs both the fresh copy and the fresh matches.
        AddProductSosToList();
        CompareProductSOs();
        EditWantedProductsList();
    }
}
