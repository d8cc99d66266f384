/*
 * Adds a filter by room type to the pressed state of its base, takes its name and label from that
 * type, and is made usable on the first frame and at each change of the product collection.
 */
namespace Leaflock.Game;

/// <summary>Shows the furniture of one kind of room.</summary>
public class PanelSortingButtonPackType : PanelSortingButtonBase
{
    internal RoomType _roomType;

    public RoomType RoomType => _roomType;

    public void Refresh() => _button.Interactable = true;

    /// <summary>
    /// An icon without a product is left out, and so is one already placed.
    /// </summary>
    public override List<ProductUIGO> Sort(List<ProductUIGO> allProducts) =>
    [
        .. allProducts.Where(icon => icon.ProductSO is { } product && product.RoomTypes.Contains(_roomType)
            && icon.ProductParamSE.productState != ProductParamState.Placed),
    ];

    protected override void OnConfigure()
    {
        base.OnConfigure();
        Owner.Name = "Btn_" + _roomType;
        if (Owner.GetBelow<Label>(alsoInactive: true) is { } label)
            label.Text = _roomType.ToString();
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        // Held until destruction, not just while enabled, so a disabled button is refreshed too.
        ProductCollection.OnCollectionChanged += Refresh;
    }

    protected override void OnFirstFrame() => Refresh();

    protected override void OnDestroyed() => ProductCollection.OnCollectionChanged -= Refresh;
}
