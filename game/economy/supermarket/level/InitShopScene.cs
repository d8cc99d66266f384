namespace Leaflock.Game;

/// <summary>Opens the shop: first the goods, then the first step of the visit.</summary>
public sealed class InitShopScene : Component
{
    /// <summary>To be bought when the player hasn't set out for anything. Only for trying it out: it comes back at each visit.</summary>
    internal List<ShoppingMissionSO> _debugWanted = [];
    internal ProductTakeController _productTakeController = null!;
    internal InitProdShopState _initProdShopState = null!;
    internal SupermarketLevelFactory _factory = null!;
    internal ShopTutorState? _tutorial;

    protected override void OnInitialized()
    {
        List<ShoppingMissionSO> missions = ShoppingMissionBufferController.Instance.Missions;
        if (missions.Count == 0)
            missions.AddRange(_debugWanted);

        _tutorial?.ForgetIfWanted();

        // Before the goods: they show where that stands for which the family came.
        if (_tutorial?.CanBeStared(out _) == true)
            _tutorial.PutOnList();
        _factory.CreateSavedSupermarketLevel();
    }

    protected override void OnFirstFrame() => _initProdShopState.StartState();
}
