/*
 * Tweens the owner's local scale through DoableTweenNode; with no target set, it leads to 1 on
 * each axis.
 */
using System.Numerics;

namespace Leaflock.Game.Pallumera.Doable;

/// <summary>Makes its object larger or smaller.</summary>
public sealed class ScaleNode : DoableTweenNode
{
    internal Vector3 _targetValue = Vector3.One;

    protected override Vector3 Target => _targetValue;
    protected override Vector3 Value { get => Owner.LocalScale; set => Owner.LocalScale = value; }
}
