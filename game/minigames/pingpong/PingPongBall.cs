using System.Collections;
using System.Numerics;

namespace Leaflock.Game.PingPong;

/// <summary>Crosses the table, bounces once on the far half, and flies on until it is struck or lost.</summary>
public sealed class PingPongBall : RacketBall
{
    internal float _maxX;
    internal float _maxY;

    /// <summary>From the net to where it bounces.</summary>
    internal float _distanseTohit = 1;

    internal float _tableYMax = 3.6f;
    internal float _tableYmin = -3.2f;
    internal Particles? _pfxAout;
    private bool _lastHitOnTableLeft;
    private bool _pfxOnTablePlayed;

    public PingPongBall() => (_deltaScale, _deltaScaleShadow, _deltaMoveShadow) = (0.15f, 0.3f, 0.25f);

    /// <summary>The ball is lost. True when that was on the left half.</summary>
    public event Action<bool>? OnBallAout;

    /// <summary>Whether it counts as being on the left half.</summary>
    public bool LastHitOnTableLeft => _lastHitOnTableLeft;

    private bool IsOutside => Math.Abs(Owner.Place.X) > _maxX || Math.Abs(Owner.Place.Y) > _maxY;

    public void StartMove(Vector3 velocity)
    {
        _pfxOnTablePlayed = false;
        _startHitPosition = Owner.Position;
        Fly(new Vector3(velocity.X, velocity.Y - _moveVector.Y, 0));
    }

    public void StopMove() => StopFlight();

    public void SetPosition(Vector3 point) => Owner.Position = point;

    public void SetInPosition(Vector3 point) => SetPosition(point);

    public void SetLastPlayer(bool left) => _lastHitOnTableLeft = left;

    public void BallGoOut()
    {
        OnBallAout?.Invoke(_lastHitOnTableLeft);
        Lose();
    }

    private protected override IEnumerator IeFlight()
    {
        yield return null;
        while (true)
        {
            Move();
            if (!TryUpdateVirtualZ())
                break;

            UpdateSide();
            yield return Wait.EndOfFrame;
            if (IsOutside)
                break;
        }

        BallGoOut();
    }

    /// <summary>False when it comes down beside the table.</summary>
    private bool TryUpdateVirtualZ()
    {
        // Seen as if it flew to the right, whichever way it goes.
        float side = _moveVector.X > 0 ? 1 : -1, at = Owner.Place.X * side, start = _startHitPosition.X * side;
        if (at <= _distanseTohit)
        {
            SetVirtualScale(Share(_distanseTohit - at, _distanseTohit - start));
            return true;
        }

        SetVirtualScale(Share(at - _distanseTohit, _maxX - _distanseTohit));
        return _pfxOnTablePlayed || TryBounce();
    }

    private bool TryBounce()
    {
        if (Owner.Place.Y < _tableYmin || Owner.Place.Y > _tableYMax)
        {
            _pfxAout?.Play();
            return false;
        }

        _pfxOnTablePlayed = true;
        _pfxHit?.Play();
        MiniGameSoundProvider.Play(static sounds => sounds.BallHit);
        return true;
    }

    private void UpdateSide()
    {
        float x = Owner.Place.X;
        if (_moveVector.X > 0 ? _lastHitOnTableLeft && x > _distanseTohit : !_lastHitOnTableLeft && x < -_distanseTohit)
            _lastHitOnTableLeft = !_lastHitOnTableLeft;
    }
}
