using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A ball over a court that is seen from above: it grows and leaves its shadow as it rises.</summary>
public abstract class RacketBall : BlockerMonoBase
{
    private const float StandsStill = 1e-10f;

    /// <summary>How much of its speed it loses in a second.</summary>
    internal float _speedDown = 0.5f;

    internal float _deltaScale;
    internal float _deltaScaleShadow;
    internal float _deltaMoveShadow;

    /// <summary>Height, up to 1, over the part of the flight that is left: 1 where it was struck, 0 where it comes down.</summary>
    internal Curve _ballMoveCurve = null!;

    internal SceneObject _shadowTransform = null!;
    internal Particles? _pfxHit;

    /// <summary>Follows it as long as it flies.</summary>
    internal Particles? _trail;

    private protected Vector3 _startHitPosition;
    private protected Vector3 _moveVector;
    private Routine? _flight;

    public Vector3 MoveSpeed => _moveVector;

    public bool IsResting => _moveVector.LengthSquared() < StandsStill;

    public Vector3 GetPosition() => Owner.Position;

    /// <summary>A ball that lies still is everybody's.</summary>
    public bool IsMoveVectorToMe(Vector3 point) => IsResting || point.X > 0 && _moveVector.X > 0 || point.X < 0 && _moveVector.X < 0;

    private protected void Fly(Vector3 velocity)
    {
        _moveVector = velocity;
        Stop(_flight);
        _flight = Run(IeFlight());
        _trail?.Play();
        _pfxHit?.Play();
        MiniGameSoundProvider.Play(static sounds => sounds.BallHit);
    }

    private protected void Rest()
    {
        _moveVector = default;
        SetVirtualScale(0);
        _trail?.Stop();
    }

    /// <summary>The end of a rally, which is also heard where nothing is seen of it.</summary>
    private protected void Lose()
    {
        Rest();
        MiniGameSoundProvider.Play(static sounds => sounds.BallHitAout);
    }

    private protected void StopFlight()
    {
        StopAll();
        Rest();
    }

    private protected abstract IEnumerator IeFlight();

    private protected void Move()
    {
        Owner.Position += _moveVector * Clock.Delta;
        _moveVector -= _moveVector * (Clock.Delta * _speedDown);
    }

    /// <param name="left">What is left of the flight, from 1 to 0.</param>
    private protected void SetVirtualScale(float left)
    {
        float height = _ballMoveCurve.At(left);
        _shadowTransform.LocalPlace = new Vector2(0, -height * _deltaMoveShadow);
        _shadowTransform.LocalScale = new Vector3(1 + height * _deltaScaleShadow);
        Owner.LocalScale = new Vector3(1 + height * _deltaScale);
    }

    /// <summary>Struck right where it would come down, it has no way left.</summary>
    private protected static float Share(float way, float whole) => Math.Abs(whole) < 1e-4f ? 0 : Math.Clamp(way / whole, 0, 1);
}
