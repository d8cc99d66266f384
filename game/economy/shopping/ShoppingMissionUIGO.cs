/*
 * Pairs a product icon with the mission it stands for, both handed over by Init before anything
 * else is called. Refresh marks the icon once the mission is completed, while
 * AnimateMissionCompleted removes it for good.
 */
namespace Leaflock.Game;

/// <summary>An icon on the shopping page. When its piece has been bought it spins away.</summary>
public sealed class ShoppingMissionUIGO : Component
{
    internal ProductUIGO _productUIGO = null!;
    internal ShoppingMissionSO _shoppingMissionSO = null!;

    public ProductUIGO ProductUIGO => _productUIGO;
    public ShoppingMissionSO ShoppingMissionSO => _shoppingMissionSO;

    public ShoppingMissionUIGO Init(ProductUIGO productUIGO, ShoppingMissionSO shoppingMissionSO)
    {
        (_productUIGO, _shoppingMissionSO) = (productUIGO, shoppingMissionSO);
        return this;
    }

    public void Refresh()
    {
        if (_shoppingMissionSO.IsMissionCompleted())
            _productUIGO.MarkCompleted();
    }

    public void AnimateMissionCompleted()
    {
        Sequence away = new Sequence(Owner)
            .Then(Owner.PunchTurn(180, 1).Eased(Ease.ElasticInOut))
            .Then(Owner.ScaleTo(0, 0.55f).Eased(Ease.ElasticInOut));
        // Destroyed only after the turn and the shrinking have both run, one after the other.
        away.OnComplete(Owner.Destroy);
    }
}
