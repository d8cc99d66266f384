/*
 * Play fills a timer that OnFrame counts down, and the target's turn around Z is a sine of the
 * time left.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets a part of a thing swing for a moment.</summary>
public sealed class SimpleItemAnimator : Component
{
    internal SceneObject _targetTr = null!;
    internal float _rotationAmplitude;
    internal float _animationTime = 1;

    /// <summary>Half swings.</summary>
    internal float _ciclseCount = 3;
    private float _currentTimer;

    protected override void OnFrame()
    {
        if (_currentTimer <= 0)
            return;

        _currentTimer -= Clock.Delta;
        UpdatePositions(_currentTimer);
    }

    public void Play() => _currentTimer = _animationTime;

    public void AnimationReset()
    {
        _currentTimer = 0;
        UpdatePositions(0);
    }

    /// <summary>
    /// With 3 half swings in 1 second, the full amplitude is reached at 1/6 second left. A time
    /// below zero counts as 0, so the last frame leaves no turn.
    /// </summary>
    public void UpdatePositions(float t) => _targetTr.LocalTurn = new Vector3(
        0, 0, _rotationAmplitude * MathF.Sin(Math.Max(t, 0) * MathF.PI / _animationTime * _ciclseCount));
}
