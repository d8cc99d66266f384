using System.Numerics;
using Leaflock.Game.ToolIC;

namespace Leaflock.Game;

/// <summary>What the finger carries is a little larger, lies over everything else, and leans with its movement.</summary>
public sealed class CarriedLook : Component
{
    private const float DegreesPerSpeed = 0.7f, Quickness = 14;

    internal float _size = 1.08f, _mostLean = 6;

    /// <summary>Added to its picture's order until it lies at home again.</summary>
    internal int _lift = 50;
    internal DragNDrop2D _drag = null!;

    /// <summary>Hangs below what is dragged.</summary>
    internal Sprite _picture = null!;
    private int _order;
    private float _lastX;

    protected override void OnConfigure()
    {
        _drag ??= Owner.Get<DragNDrop2D>()!;
        _picture ??= Owner.GetBelow<Sprite>()!;
        _order = _picture.Order;
    }

    protected override void OnAnimate()
    {
        float seconds = Clock.Delta, x = Owner.Place.X;
        if (seconds <= 0)
            return;

        float share = Math.Min(1, Quickness * seconds), speed = (x - _lastX) / seconds;
        float lean = _drag.IsDragged ? Math.Clamp(-speed * DegreesPerSpeed, -_mostLean, _mostLean) : 0, size = _drag.IsDragged ? _size : 1;
        _lastX = x;
        _picture.Order = _drag.IsDragged || IsAway() ? _order + _lift : _order;
        SceneObject look = _picture.Owner;
        look.Angle += (lean - look.Angle) * share;
        look.LocalScale += new Vector3((size - look.LocalScale.X) * share);
    }

    private bool IsAway() => _drag.DefaultPosition is { } home && Vector2.DistanceSquared(home.Place, Owner.Place) > 0.01f;
}
