namespace Leaflock.Game;

/// <summary>Wants a piece of furniture. A small child needn't hit the very one: any that can be used will do.</summary>
public class MissionUseItem : ItemActivityMissionBase
{
    protected sealed override void StartLocPersonMissionLogic() { }

    protected sealed override bool CheckIsCorrectItemSelected(LocationPerson person, WishDragZone wishDragZone, WishBase wishBase) =>
        wishBase.ProductHolder?.ProductGO is not null;
}

/// <summary>The same for all furniture: each piece that is owned gets one, which is told what to want.</summary>
public sealed class MissionGlobalUseItem : MissionUseItem, IProductSOHandler
{
    public void InitProductSO(ProductSO productSO) => SetProductSO(productSO);
}
