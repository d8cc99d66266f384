/*
 * Gives the tween of DoableTweenNode the owner's position. Getter and setter both ask _space, so
 * the start, the default and _targetValue are in the same coordinates.
 */
using System.Numerics;

namespace Leaflock.Game.Pallumera.Doable;

/// <summary>Moves its object.</summary>
public sealed class MoveNode : DoableTweenNode
{
    internal Vector3 _targetValue;
    internal Space _space;

    protected override Vector3 Target => _targetValue;

    protected override Vector3 Value
    {
        get => _space == Space.World ? Owner.Position : Owner.LocalPosition;
        set
        {
            if (_space == Space.World)
                Owner.Position = value;
            else
                Owner.LocalPosition = value;
        }
    }
}
