using System.Numerics;

namespace Leaflock.Game;

/// <summary>Furnishes the room with a whole set at one tap. What the player owns is taken out of the inventory, the rest is a gift.</summary>
public sealed class DebugRoomSOItem : UIButtonBase
{
    /// <summary>From where things come down, so that one sees them come.</summary>
    private static readonly Vector2 _above = new(0, 0.9f);

    internal RoomSetSO? _roomSetSO;
    internal Label _text = null!;
    internal Image _image = null!;
    private DebugRoomSO? _room;

    private static UIProductCollectionPanel? Inventory => UIProductCollectionPanel.Instance.Alive();

    private static IReadOnlyList<ProductGO> Furniture => RoomDecorController.Instance.Alive()?.ProductGOs ?? [];

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _text ??= Owner.GetBelow<Label>()!;
        _image ??= Owner.Get<Image>()!;
    }

    protected override void OnFirstFrame() => _room = Owner.GetAbove<DebugRoomSO>();

    public void Init(RoomSetSO set)
    {
        _roomSetSO = set;
        Owner.Name = _text.Text = set.Name;
        _image.Tint = set.Color;
    }

    public override void ButtonPressed()
    {
        foreach (ProductSO product in _roomSetSO?.Products ?? [])
            if (!Furniture.Any(piece => piece.ProductSO == product && piece.ProductParamSE is { index: not -1 } record && record.roomType == _room!.RoomType))
                PutUp(product);
    }

    private void PutUp(ProductSO product)
    {
        // The story waits until it stands on its ghost, and nowhere else.
        if (FindMission(product) is { } awaited)
        {
            awaited.ForceExecute();
            return;
        }

        if (FindIcon(product) is not { } icon)
        {
            Log.Warn($"{product.Name} has no icon and stays away", this);
            return;
        }

        // It stands in another room, or a finger has it: there is only one.
        if (Furniture.FirstOrDefault(piece => piece.ProductParamSE == icon.ProductParamSE) is { } elsewhere)
            Trash.Instance.Alive()?.DeleteItem(elsewhere);

        icon.SelectDecor(SelectionType.None, out _, out _, out _, out ProductGO? piece);
        if (piece is null)
            Log.Warn($"{product.Name} can't be chosen now", this);
        else if (!TryPlace(piece, product))
            Trash.Instance.Alive()?.DeleteItem(piece);
    }

    private static MissionInstallFromPanel? FindMission(ProductSO product) =>
        MissionsController.Instance.Alive()?.Missions.OfType<MissionInstallFromPanel>().FirstOrDefault(mission => mission.Busy && mission._productSO == product);

    private static ProductUIGO? FindIcon(ProductSO product)
    {
        if (Inventory is not { } inventory)
            return null;

        if (ProductCollection.TryGetParams(product, out List<ProductParamSE> owned))
            return inventory.GetItem(owned.Find(static record => record.productState != ProductParamState.Placed) ?? owned[0]);

        ProductParamSE record = product.ParseProductSE();
        inventory.Add(record);
        if (inventory.GetItem(record) is not { } icon)
            return null;

        // Only now: what has no icon could never be taken out of the room again.
        ProductCollection.Add(record);
        inventory.RemoveProductUIGO(inventory.GetItems(product).Find(static other => other.IsNotPurchased));
        return icon;
    }

    /// <summary>In its usual place, or as near to it as there is room.</summary>
    private bool TryPlace(ProductGO piece, ProductSO product)
    {
        Vector2 wanted = product.posesInScene.Count > 0 ? product.posesInScene[0] : Camera.Main!.Owner.Place;
        piece.Owner.Position = new Vector3(wanted + _above, 0);
        if (piece.ProductGridPlacer is not { ProductGrid.MasterCell: not null } placer)
            return true;

        return (GridAreas.Instance.Alive()?._grids ?? [])
            .Where(grid => grid.RoomType == _room!.RoomType && placer.IsGridTypeCorrect(grid))
            .OrderBy(grid => grid.Cells.Min(cell => Vector2.Distance(cell.pos, wanted)))
            .Any(grid => placer.TryPlaceNear(grid, wanted, _room!._keptFree));
    }
}
