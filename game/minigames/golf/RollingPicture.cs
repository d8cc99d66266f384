using System.Numerics;

namespace Leaflock.Game.MiniGolf;

/// <summary>Turns a ball's picture as far as the ball has rolled. At rest it stands upright again: the light comes from above.</summary>
public sealed class RollingPicture : Component
{
    private const float SlowSpeed = 3, Righting = 8;

    internal float _radius = 0.5f;
    private Vector2 _last;

    protected override void OnEnabled() => _last = Owner.Place;

    protected override void OnAnimate()
    {
        Vector2 way = Owner.Place - _last;
        _last = Owner.Place;
        if (way.Length() < SlowSpeed * Clock.Delta)
            Owner.Angle = MathF.IEEERemainder(Owner.Angle, 360) * MathF.Exp(-Righting * Clock.Delta);
        else
            Owner.Angle -= MathF.CopySign(float.RadiansToDegrees(way.Length() / _radius), way.X);
    }
}
