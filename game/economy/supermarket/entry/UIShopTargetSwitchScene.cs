/*
 * A press and a selection by drag both end in LogicAction, which asks AdditiveLoader for the shop
 * of the room type stored by Init.
 */
namespace Leaflock.Game;

/// <summary>Makes of the icon of something wished for the way to the shop that sells it.</summary>
public sealed class UIShopTargetSwitchScene : UIButtonBase
{
    internal RoomType _roomType;
    private UISelectProductByDrag? _uISelectProductByDrag;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        _uISelectProductByDrag = Owner.Get<UISelectProductByDrag>();
        // Without a drag component on the same object, only the press works.
        if (_uISelectProductByDrag is not null)
            _uISelectProductByDrag.OnSelectByDrag += HandleSelected;
    }

    protected override void OnDestroyed()
    {
        if (_uISelectProductByDrag is not null)
            _uISelectProductByDrag.OnSelectByDrag -= HandleSelected;
    }

    /// <summary>
    /// The first room type counts; a product without any gets the enum's zero value.
    /// </summary>
    public void Init(ProductSO productConfig) => _roomType = productConfig.RoomTypes.FirstOrDefault();

    public override void ButtonPressed() => LogicAction();

    public void LogicAction() => AdditiveLoader.Instance?.LoadSupermarketScene((int)_roomType);

    private void HandleSelected(SelectItemByDrag<ProductSO> item) => LogicAction();
}
