namespace Leaflock.Game;

/// <summary>Whoever bathes has the room to themselves: everybody else leaves it, and nothing else begins there meanwhile.</summary>
public sealed class WishAbortAndBlockOtherInRoom : Component
{
    internal WishBase _wishBase = null!;

    private RoomType Room => RoomOf(_wishBase);

    /// <summary>A bath in the living room drives nobody out of the bathroom.</summary>
    private bool StandsElsewhere =>
        _wishBase.ProductHolder?.ProductGO.Alive()?.ProductParamSE.roomType is { } place and not RoomType.None && place != Room;

    protected override void OnConfigure() => _wishBase ??= Owner.Get<WishBase>()!;

    protected override void OnEnabled()
    {
        _wishBase.OnStarted += HandleStarted;
        _wishBase.OnCompleted += FreeRoom;
        _wishBase.OnAborted += FreeRoom;
    }

    protected override void OnDisabled()
    {
        _wishBase.OnStarted -= HandleStarted;
        _wishBase.OnCompleted -= FreeRoom;
        _wishBase.OnAborted -= FreeRoom;
    }

    private static RoomType RoomOf(WishBase wish) => wish.RoomTypeHolder?.RoomType ?? RoomType.None;

    private void HandleStarted(WishBase started)
    {
        if (StandsElsewhere)
            return;

        foreach (WishBase other in Others())
        {
            other.AddBlocker(Owner, $"Блокирует: {Owner.Name}_WishAbortAndBlockOtherInRoom");
            if (other.IsInUseNow)
                other.SetAbortWish(_wishBase.LocationPerson);
        }

        RoomType room = Room;
        foreach (LocationPerson person in LocPersonsHolder.GetAll().ToArray())
            if (person.IsAlive() && person.Owner.IsActive && person != _wishBase.LocationPerson && person.Character.IRoomTypeHandler?.RoomType == room)
                SendOut(person);
    }

    /// <summary>Who is in the player's hand goes where that puts him, and who is in a cot can't go anywhere.</summary>
    private static void SendOut(LocationPerson person)
    {
        if (person.IsInHand || person.Cot is not null)
            return;

        person.TryAbortWish();
        person.Movement.StopMovement(); // a circle that has called him is free again
        TypedWishController.Instance.Alive()?.StartWish(WishType.GetOutFromBath, person);
    }

    private void FreeRoom(WishBase ended)
    {
        foreach (WishBase other in Others())
            other.RemoveBlocker(Owner);
    }

    /// <summary>A copy: what is broken off may change the registry.</summary>
    private WishBase[] Others() =>
        [.. (WishController.Instance.Alive()?.Wishes ?? []).Where(wish => wish.IsAlive() && wish != _wishBase && RoomOf(wish) == Room)];
}
