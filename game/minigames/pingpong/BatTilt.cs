using System.Numerics;

namespace Leaflock.Game.PingPong;

/// <summary>
/// Lets the bat lean against its movement, as if somebody held it by the handle. To the finger and back home it is seen to fly,
/// though it is there at once.
/// </summary>
public sealed class BatTilt : Component
{
    private const float Most = 12, DegreesPerSpeed = 1.2f, Quickness = 12, FlyingQuickness = 18;

    private PingPongPlayer _player = null!;
    private Vector2 _last;

    protected override void OnInitialized()
    {
        _player = Owner.GetAbove<PingPongPlayer>()!;
        _last = _player.Owner.Place;
    }

    protected override void OnAnimate()
    {
        float seconds = Clock.Delta;
        if (seconds <= 0)
            return;

        Vector2 now = _player.Owner.Place, home = _player._startPosition.AsVector2(), way = _last - now;
        _last = now;
        float goal = Math.Clamp(way.Y / seconds * DegreesPerSpeed, -Most, Most) * (now.X < 0 ? 1 : -1);
        Owner.Angle += (goal - Owner.Angle) * Math.Min(1, Quickness * seconds);

        Vector2 behind = Owner.LocalPlace + (now == home || now + way == home ? way : default);
        Owner.LocalPlace = behind * Math.Max(0, 1 - FlyingQuickness * seconds);
    }
}
