using System.Numerics;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>A pirate ship that sails to where it fights.</summary>
public sealed class PiratesView : Component
{
    internal float durationMovementToBattlePoint = 3;
    internal Ease ease = Ease.Linear;

    public void MoveTo(Vector2 battlePoint)
    {
        Owner.Active = true;
        Owner.MoveTo(battlePoint, durationMovementToBattlePoint).Eased(ease);
    }
}
