namespace Leaflock.Game;

/// <summary>Sends all that stands in a room, or belongs there, back into the inventory, but for what a job still needs.</summary>
public sealed class DebugButtonClearRoom : UIButtonBase
{
    internal DebugRoomSO? _debugRoomSO;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        _debugRoomSO ??= Owner.GetAbove<DebugRoomSO>();
    }

    public override void ButtonPressed()
    {
        // A list of its own: each one that goes leaves the other.
        ProductGO[] here = [.. (RoomDecorController.Instance.Alive()?.ProductGOs ?? []).Where(IsOfThisRoom)];
        foreach (ProductGO piece in here)
            if (piece.IsAlive() && !Cover.LiesOn(piece))
                Trash.Instance.Alive()?.DeleteItem(piece);
    }

    private bool IsOfThisRoom(ProductGO piece) => _debugRoomSO is { RoomType: var room }
        && piece.IsAlive() && (piece.ProductParamSE.roomType == room || piece.ProductSO?.RoomTypes.Contains(room) == true);
}
