namespace Leaflock.Game;

/// <summary>Sends the player out to buy the furniture of a room set. Not built yet: it only names the set.</summary>
public sealed class ShoppingMissionsStartState : Component
{
    internal RoomSetSO? _roomSetSO;

    public RoomSetSO? RoomSetSO => _roomSetSO;
}
