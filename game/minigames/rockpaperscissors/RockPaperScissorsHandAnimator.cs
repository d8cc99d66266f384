using System.Collections;

namespace Leaflock.Game.Mittens;

/// <summary>Moves a mitten: it rises over the hedge, shakes to the countdown, and strikes.</summary>
public sealed class RockPaperScissorsHandAnimator : Component
{
    internal float _startRotation = -90;
    internal float _targetRotation;
    internal float _amatedRotation = 30;
    internal float _animationTime = 1;
    internal float _hitSize = 1.2f;
    internal float _moveBackX = 1;
    internal float _moveBackTime = 0.2f;
    internal float _moveForvardX = 3;
    internal float _moveForvardTime = 0.5f;
    internal float _moveToStartTime = 0.3f;
    internal float _drawHitPosition = 5;
    internal float _startPositionX = 10;
    internal Particles[] _pfxHit = [];
    private bool _shown;

    public void Show(Action? onComplete = null) => Run(IeShowAnimation(onComplete));

    public void Hide()
    {
        Owner.Angle = _startRotation;
        _shown = false;
    }

    public void AnimatedBounce(int bounceCount, Action? onComplete = null) => Run(IeAnimatedBounce(bounceCount, onComplete));

    public IEnumerator IeShowAnimation(Action? onComplete = null)
    {
        yield return IeTurn(_targetRotation, _animationTime);
        onComplete?.Invoke();
    }

    /// <summary>Coming out of its hiding-place counts as the first one.</summary>
    public IEnumerator IeAnimatedBounce(int bounceCount, Action? onComplete = null)
    {
        if (!_shown)
        {
            yield return IeTurn(_targetRotation, 0.5f * _animationTime);
            _shown = true;
            bounceCount--;
        }

        for (; bounceCount > 0; bounceCount--)
        {
            yield return IeTurn(_amatedRotation, 0.25f * _animationTime);
            yield return IeTurn(-_amatedRotation, 0.5f * _animationTime);
            yield return IeTurn(0, 0.25f * _animationTime);
        }

        yield return null;
        onComplete?.Invoke();
    }

    public IEnumerator HitAnimation() => IeStrike(_moveForvardX);

    public IEnumerator DrawHit() => IeStrike(_drawHitPosition);

    protected override void OnDestroyed() => StopAll();

    private IEnumerator IeTurn(float angle, float seconds)
    {
        Owner.TurnTo(angle, seconds);
        yield return MonoExtensions.GetWait(seconds);
    }

    private IEnumerator IeStrike(float x)
    {
        yield return null;
        yield return IeMove(_moveBackX, _hitSize, _moveBackTime);
        yield return IeMove(x, _hitSize, _moveForvardTime);
        foreach (Particles effect in _pfxHit)
            effect.Play();
        MiniGameSoundProvider.Play(static sounds => sounds.HendsHit);
        yield return IeMove(_startPositionX, 1, _moveToStartTime);
    }

    private IEnumerator IeMove(float x, float size, float seconds)
    {
        Owner.MoveXTo(x, seconds, local: true);
        Owner.ScaleTo(size, seconds);
        yield return MonoExtensions.GetWait(seconds);
    }
}
