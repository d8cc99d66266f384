/*
 * Gives the tween of DoableTweenNode the owner's turn in degrees, marked as a turn by IsTurn.
 */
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
        // World degrees come out of a quaternion and may differ from those written: 270 about Z
        // reads as -90.
        get => _space == Space.World ? Rotations.ToDegrees(Owner.Rotation()) : Owner.LocalTurn;
        set
        {
            if (_space == Space.World)
                Owner.SetRotation(Rotations.FromDegrees(value));
            else
                Owner.LocalTurn = value;
        }
    }
}
