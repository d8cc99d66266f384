namespace Leaflock.Game;

/// <summary>Lets only one set of furniture through, in the inventory.</summary>
public sealed class RoomSetUIGO : PanelSortingButtonBase
{
    internal RoomSetSO? _roomSetSO;
    internal Image _imageMain = null!;

    public RoomSetSO? RoomSetSO => _roomSetSO;

    public void Init(RoomSetSO set)
    {
        _roomSetSO = set;
        _imageMain.Tint = set.Color;
    }

    public override List<ProductUIGO> Sort(List<ProductUIGO> allProducts) => allProducts.FindAll(icon =>
        icon.ProductParamSE.productState != ProductParamState.Placed && icon.ProductSO is { } product && _roomSetSO?.Products.Contains(product) == true);
}
