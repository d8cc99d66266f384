/*
 * Puts one icon per colour into the product panel and clears them again. Offer takes the icon of a
 * colour the player already has, or makes a new one, and listens to it either way. Both sorts
 * share one list, while the reused ones are noted a second time, so that TakeIconsAway removes
 * from the panel just those made here.
 */
namespace Leaflock.Game;

// The colours in the panel.
public sealed partial class MissionInstallProductFirstTime
{
    private readonly List<ProductUIGO> _createdProductUIGOs = [];

    /// <summary>Of those the icons that were there before.</summary>
    private readonly List<ProductUIGO> _owned = [];

    private static UIProductCollectionPanel Panel => UIProductCollectionPanel.Instance!;

    private void Offer(ProductSO variant)
    {
        ProductUIGO? icon = ProductCollection.TryGetParam(variant, out ProductParamSE? record) ? FindOwned(record) : MakeIcon(variant);
        // Null when the panel lacks or refuses the icon; that colour is left out, and the next can
        // still be offered.
        if (icon is null)
            return;

        _createdProductUIGOs.Add(icon);
        icon.OnCreated += ProductUIGO_OnCreated;
    }

    private ProductUIGO? FindOwned(ProductParamSE record)
    {
        // It can't stand in two places.
        if (RoomDecorController.Instance.Alive()?.ProductGOs.FirstOrDefault(piece => piece.ProductParamSE == record) is { } piece)
            Trash.Instance.Alive()?.DeleteItem(piece);
        if (Panel.GetItem(record) is not { } icon)
        {
            Log.Error(record.nameGO + " is present in collection but no UIGO", this);
            return null;
        }

        Panel.EnableItem(icon);
        _owned.Add(icon);
        return icon;
    }

    private static ProductUIGO? MakeIcon(ProductSO variant)
    {
        if (Panel.AddItem(variant) is not { } icon)
            return null;

        icon.InitSE(variant.ParseProductSE()).Init(variant);

        // It shows its price. Only the OK button asks for that: trying costs nothing.
        icon.SetUsableCheckState(UsableCheckState.Normal).InitAnimateHideOnCreate(false).Usable?.DisableUsableButLeaveVisual();
        return icon;
    }

    private void TakeIconsAway()
    {
        foreach (ProductUIGO icon in _createdProductUIGOs)
        {
            icon.OnCreated -= ProductUIGO_OnCreated;
            // A reused icon belongs to the player's collection and stays in the panel; it merely
            // loses the handler.
            if (!_owned.Contains(icon))
                Panel.RemoveProductUIGO(icon);
        }

        _createdProductUIGOs.Clear();
        _owned.Clear();
    }

    private void PointFromPanel()
    {
        // Points at the icon offered last, and at none when the list is empty or a piece is
        // already put up.
        if (_createdProductUIGOs is [.., { } last] && !_productGOLast.IsAlive())
            _fingerDragNDrop.Play(last.Owner, _helperGO.Owner);
    }
}
