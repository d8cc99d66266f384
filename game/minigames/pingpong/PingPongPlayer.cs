using System.Numerics;

namespace Leaflock.Game.PingPong;

/// <summary>A bat. It sends back a ball that comes towards it, the steeper the farther from its middle, and hard after a swing.</summary>
public sealed class PingPongPlayer : RacketPlayer
{
    internal PingPongBall _ball = null!;
    internal List<Particles> _pfxHardKick = [];

    /// <summary>From the middle of the blade to that of a ball that just touches it.</summary>
    internal float _reach = 1.4f;

    /// <summary>Added to the speed of a ball that is met far from the net.</summary>
    internal float _deltaSpeed = 3;

    internal float _deltaSpeedHitPositionMax = 12;
    internal float _deltaSpeedHitPositionMin = 6;
    internal float _bonusSpeed = 4;
    internal float _speedToGetBonus = 10;

    /// <summary>Towards the other side, and therefore negative on the right.</summary>
    internal float _minimalXSpeedToGetBonus = 10;

    internal string _takeSound = "SFX_piece_pick";
    private float _playerSpeed;
    private bool _vectorToGetBonus;
    private Vector3 _lastPosition;
    private Vector2 _lastBall;
    private bool _wasPut;

    public override void SetPosition(Vector3 point)
    {
        if (Owner.Position != _startPosition)
        {
            Owner.Position = point;
            return;
        }

        // Taken up from its home it leaps below the finger, which is no swing.
        Put(point);
        AudioController.PlaySound(_takeSound);
    }

    public override void ResetToStartPosition() => Put(_startPosition);

    protected override void OnFrame()
    {
        Vector3 way = Owner.Position - _lastPosition;
        Vector2 ball = _ball.Owner.Place, from = _lastBall - new Vector2(_lastPosition.X, _lastPosition.Y), to = ball - Owner.Place;
        MeasureSwing(way);
        bool touches = _wasPut ? to.Length() < _reach : Meeting.Begins(from, to, _reach, out to);
        (_lastPosition, _lastBall, _wasPut) = (Owner.Position, ball, false);
        if (touches && !Blocked && _ball.IsMoveVectorToMe(_startPosition))
            Hit(to);
    }

    /// <summary>There at once: on its way it touches nothing.</summary>
    private void Put(Vector3 point)
    {
        Owner.Position = _lastPosition = point;
        _wasPut = true;
    }

    private void MeasureSwing(Vector3 way)
    {
        // No time passes while the game is paused.
        float seconds = Clock.Delta;
        _playerSpeed = seconds > 0 ? way.Length() / seconds : 0;
        float x = seconds > 0 ? way.X / seconds : 0;
        _vectorToGetBonus = _minimalXSpeedToGetBonus > 0 ? x >= _minimalXSpeedToGetBonus : x <= _minimalXSpeedToGetBonus;
    }

    /// <param name="met">Where the ball was, seen from the bat, when the two touched.</param>
    private void Hit(Vector2 met)
    {
        float below = _hitPivot.Place.Y - Owner.Place.Y - met.Y, fromNet = Math.Abs(_ball.Owner.Place.X);
        float far = fromNet < _deltaSpeedHitPositionMin ? 0
            : (fromNet - _deltaSpeedHitPositionMin) / (_deltaSpeedHitPositionMax - _deltaSpeedHitPositionMin);
        Vector3 velocity = new(_ballHitSpeed + far * _deltaSpeed, _ball.MoveSpeed.Y - below * _angleOfHitMultipler, 0);
        if (_playerSpeed >= _speedToGetBonus && _vectorToGetBonus)
        {
            velocity *= _bonusSpeed;
            MiniGameSoundProvider.Play(static sounds => sounds.HendsHit);
            foreach (Particles effect in _pfxHardKick)
                effect.Play();
        }

        _ball.StartMove(velocity);
        TellKick();
    }
}
