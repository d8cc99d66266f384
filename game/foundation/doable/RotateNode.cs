using System.Numerics;

namespace Leaflock.Game.Pallumera.Doable;

/// <summary>Turns its object the shortest way.</summary>
public sealed class RotateNode : DoableTweenNode
{
    /// <summary>Degrees about the three axes.</summary>
    internal Vector3 _targetValue;
    internal Space _space;

    protected override Vector3 Target => _targetValue;
    protected override bool IsTurn => true;

    protected override Vector3 Value
    {
        get => _space == Space.World ? Owner.LocalTurn with { Z = Owner.WorldAngle } : Owner.LocalTurn;
        set
        {
            Owner.LocalTurn = value;
            if (_space == Space.World)
                Owner.WorldAngle = value.Z;
        }
    }
}
