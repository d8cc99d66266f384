namespace Leaflock.Game;

/// <summary>Wants a piece of furniture. A small child needn't hit the very one: any that can be used will do.</summary>
public sealed class MissionUseItem : ItemActivityMissionBase
{
    protected override bool CheckIsCorrectItemSelected(LocationPerson person, WishDragZone wishDragZone, WishBase wishBase) => IsOfFurniture(wishBase);

    internal static bool IsOfFurniture(WishBase wish) => wish.ProductHolder?.ProductGO is not null;
}

/// <summary>The same for all furniture: each piece that is owned gets one, which is told what to want.</summary>
public sealed class MissionGlobalUseItem : ItemActivityMissionBase, IProductSOHandler
{
    public void InitProductSO(ProductSO productSO) => SetProductSO(productSO);

    protected override bool CheckIsCorrectItemSelected(LocationPerson person, WishDragZone wishDragZone, WishBase wishBase) =>
        MissionUseItem.IsOfFurniture(wishBase);
}
