using System.Numerics;

namespace Leaflock.Game;

/// <summary>A ball that lies ready hops on the spot: somebody has to come and strike it. To its place for the next serve it is seen to fly.</summary>
public sealed class HoppingBall : Component
{
    private const float Height = 0.35f, HopsPerSecond = 1.4f, Quickness = 15, FlyingQuickness = 9, Leap = 1;

    private RacketBall _ball = null!;
    private Vector2 _last, _behind;
    private float _time, _height;

    protected override void OnInitialized()
    {
        _ball = Owner.GetAbove<RacketBall>()!;
        _last = _ball.Owner.Place;
    }

    protected override void OnAnimate()
    {
        float seconds = Clock.Delta;
        Vector2 now = _ball.Owner.Place, way = _last - now;
        _last = now;
        _time = _ball.IsResting ? _time + seconds * HopsPerSecond : 0;
        if (!_ball.IsResting)
            _behind = default;
        else if (way.Length() > Leap)
            _behind += way;

        _behind *= Math.Max(0, 1 - FlyingQuickness * seconds);
        _height += (Height * MathF.Abs(MathF.Sin(_time * MathF.PI)) - _height) * Math.Min(1, Quickness * seconds);
        Owner.LocalPlace = _behind + new Vector2(0, _height);
    }
}
