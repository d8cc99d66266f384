using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Lets a part of the inventory make room at the edge of the screen for the panel of a room.</summary>
public sealed class InventoryAside : Component
{
    /// <summary>Share of the way that it goes in a second, e-fold.</summary>
    private const float Speed = 9;

    internal UIPanelsHolder _rooms = null!;
    internal Area _area = null!;

    /// <summary>Needs the room only as long as it is shown itself.</summary>
    internal UIPanelBase? _inventory;
    internal float _by;

    protected override void OnFrame()
    {
        float goal = _rooms.IsAnyShown() && _inventory is not { IsShown: false } ? -_by : 0, now = _area.Spot.X;
        if (now == goal)
            return;

        float next = Math.Abs(goal - now) < 0.5f ? goal : now + (goal - now) * Math.Min(1, Speed * Clock.Delta);
        _area.Spot = new Vector2(next, _area.Spot.Y);
    }
}
