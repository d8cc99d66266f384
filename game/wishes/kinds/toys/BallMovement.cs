using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A ball flies to a point: the whole thing goes there while its picture rises and falls over its shadow.</summary>
public sealed class BallMovement : Component
{
    private static readonly Wait _breath = Wait.Seconds(0.1f);

    internal SceneObject _trParent = null!;
    internal SceneObject _trMainImage = null!;

    /// <summary>Stays on the floor under the ball.</summary>
    internal SceneObject? _trShadow;

    /// <summary>Units a second.</summary>
    internal float _speed;
    internal float _maxHeight;

    /// <summary>How far it has got after so many seconds, and how high it is.</summary>
    internal Curve _firstHitSpeed = null!;
    internal Curve _firstHitHeight = null!;
    private Vector2 _mainImageStartLocalPosition;
    private bool _inMove;

    public event Action? OnMoveComplete;

    /// <summary>From a moment after <see cref="MoveToPoint"/>.</summary>
    public bool InMove => _inMove;

    protected override void OnInitialized() => _mainImageStartLocalPosition = _trMainImage.LocalPlace;

    protected override void OnDisabled() => Abort();

    public void MoveToPoint(Vector2 target)
    {
        // Also one that is about to start: two would pull at the same ball.
        Abort();
        Run(IeMove(target));
    }

    /// <summary>It lies where it is.</summary>
    public void Abort()
    {
        StopAll();
        LayDown();
        _inMove = false;
    }

    private IEnumerator IeMove(Vector2 target)
    {
        LayDown();
        yield return _breath;

        Vector2 start = _trParent.Place;
        float length = Vector2.Distance(start, target);

        // Without a speed it would never arrive.
        float flight = length > 0 && _speed > 0 ? length / _speed : 0;
        _inMove = true;
        for (float time = 0; time < flight; time += Clock.Delta)
        {
            _trParent.Place = Vector2.Lerp(start, target, Math.Clamp(_firstHitSpeed.At(time), 0, 1));
            _trMainImage.LocalPlace = _mainImageStartLocalPosition + new Vector2(0, _firstHitHeight.At(time) * _maxHeight);
            yield return null;
        }

        yield return _breath;
        LayDown();
        OnMoveComplete?.Invoke();
        _inMove = false;
    }

    private void LayDown()
    {
        if (_trMainImage.IsAlive())
            _trMainImage.LocalPlace = _mainImageStartLocalPosition;
    }
}
