namespace Leaflock.Game;

/// <summary>A set of furniture that belongs to one room.</summary>
public sealed class RoomSetSO
{
    internal List<ShoppingMissionSO> _shoppingMissionSOs = [];

    public IReadOnlyList<ShoppingMissionSO> ShoppingMissionSOs => _shoppingMissionSOs;
}
