/*
 * Tweens the Spot of the owner's Area in two dimensions; Z is 0 on reading and dropped on writing.
 */
using System.Numerics;

namespace Leaflock.Game.Pallumera.Doable;

/// <summary>Moves its element of the interface.</summary>
public sealed class RectMoveNode : DoableTweenNode
{
    internal Vector2 _targetValue;
    private Area _rectTransform = null!;

    protected override Vector3 Target => new(_targetValue, 0);

    protected override Vector3 Value
    {
        get => new(_rectTransform.Spot, 0);
        set => _rectTransform.Spot = new Vector2(value.X, value.Y);
    }

    protected override void OnInitialized()
    {
        // Comes before the base call, which reads Value and so needs the area.
        _rectTransform = Owner.Get<Area>() ?? Owner.Add(new Area());
        base.OnInitialized();
    }
}
