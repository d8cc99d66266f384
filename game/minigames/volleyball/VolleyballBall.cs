using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Volleyball;

/// <summary>Flies high over the net to a place by chance on the far half, and can only be struck when it is nearly down.</summary>
public sealed class VolleyballBall : RacketBall
{
    /// <summary>A landing place counts as this much farther out, so that nobody has to run along the line.</summary>
    private const float Margin = 1.2f;

    private const float GlideTime = 0.5f;

    /// <summary>Where the current flight will end.</summary>
    public Vector3 targetPosition;

    /// <summary>1 at whoever struck it, 0 on the ground.</summary>
    public float flyHeight;

    internal float _minDistance = 2;
    internal float _maxDistance = 8;
    internal float _minY = -4;
    internal float _maxY = 4;

    /// <summary>It can be struck below this height.</summary>
    internal float _minimalHitDistance = 0.2f;

    internal Particles? _pfxHitAout;

    /// <summary>Where the first player serves. The other one does so at the same place beyond the net.</summary>
    internal Vector3 _positionToHit;

    /// <summary>Turns as long as it flies.</summary>
    internal SceneObject _picture = null!;

    internal float _turnSpeed = 200;
    private float _currentHitPositionX = 3;
    private bool _lastHitOnTableLeft;

    public VolleyballBall() => (_deltaScale, _deltaScaleShadow, _deltaMoveShadow) = (0.2f, 0.2f, 0.5f);

    /// <summary>The ball is down or outside. True when the last strike sent it to the left.</summary>
    public event Action<bool>? OnBallOut;

    public bool CanHit => flyHeight < _minimalHitDistance && !Blocked;

    private bool IsOutside => Math.Abs(Owner.Place.X) > _maxDistance || Owner.Place.Y > _maxY || Owner.Place.Y < _minY;

    public void StartMove(Vector3 velocity)
    {
        _lastHitOnTableLeft = velocity.X < 0;
        _startHitPosition = Owner.Position;
        _currentHitPositionX = CalculateDistanceToHitX(_startHitPosition.X);
        velocity = FixVectorToLimits(new Vector3(velocity.X, velocity.Y - _moveVector.Y, 0));

        // At once: somebody at the other side of the net could strike it back before it has moved.
        flyHeight = 1;
        Fly(velocity);
    }

    public void MoveToHitPosition(bool fast)
    {
        Vector3 place = _lastHitOnTableLeft ? _positionToHit : -_positionToHit;
        if (fast)
        {
            Owner.Position = place;
            return;
        }

        AddBlocker(Owner, "On Move");
        Owner.MoveTo(new Vector2(place.X, place.Y), GlideTime).OnComplete(() => RemoveBlocker(Owner));
    }

    /// <summary>Always beyond the net.</summary>
    public float CalculateDistanceToHitX(float startX) => Dice.Range(_minDistance, _maxDistance) * (startX > 0 ? -1 : 1);

    public void BallGoOut()
    {
        OnBallOut?.Invoke(_lastHitOnTableLeft);
        Lose();
        flyHeight = 0;
        _pfxHitAout?.Play();
    }

    public void StopMove() => StopFlight();

    private protected override IEnumerator IeFlight()
    {
        yield return null;
        while (true)
        {
            Move();
            _picture.Angle -= Math.Sign(_moveVector.X) * _turnSpeed * Clock.Delta;
            if (!TryUpdateVirtualZ())
                break;

            yield return Wait.EndOfFrame;
            if (IsOutside)
                break;
        }

        BallGoOut();
    }

    /// <summary>Finds the landing place, and turns a flight that would leave the court back into it.</summary>
    private Vector3 FixVectorToLimits(Vector3 velocity)
    {
        Vector3 start = _startHitPosition;
        float way = Math.Abs(_currentHitPositionX - start.X), change = velocity.Y * way / Math.Abs(velocity.X);
        if (IsBeyondLimits(start.Y + change))
        {
            (velocity.Y, change) = (-velocity.Y, -change);

            // So steep that it leaves on that side too: it comes down at the line.
            float landing = Math.Clamp(start.Y + change, _minY / Margin, _maxY / Margin);
            if (landing != start.Y + change)
                (velocity.Y, change) = ((landing - start.Y) * Math.Abs(velocity.X) / way, landing - start.Y);
        }

        targetPosition = new Vector3(_currentHitPositionX, start.Y + change, 0);
        return velocity;
    }

    private bool IsBeyondLimits(float y) => Margin * y > _maxY || Margin * y < _minY;

    /// <summary>False when it has landed.</summary>
    private bool TryUpdateVirtualZ()
    {
        // Seen as if it flew to the right, whichever way it goes.
        float side = _currentHitPositionX > 0 ? 1 : -1, left = _currentHitPositionX * side - Owner.Place.X * side;
        flyHeight = left <= 0 ? 0 : Share(left, (_currentHitPositionX - _startHitPosition.X) * side);
        SetVirtualScale(flyHeight);
        return left > 0;
    }
}
