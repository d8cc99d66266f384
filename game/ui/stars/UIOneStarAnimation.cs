/*
 * Play waits for the delay, switches the image on and starts one tween for the scale and one for
 * the turn. The end of the scale tween clears _inAnimation and calls back. Hide stops what is
 * under way and restores the remembered pose. PlayFast only switches the image on, with no delay
 * and no tween.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A star that lights up with a spin and a bounce.</summary>
public sealed class UIOneStarAnimation : Component
{
    internal float _deleyAnimation;
    internal float _animTime = 1;
    internal float _animScale = 1.5f;
    internal Image _imageToOn = null!;
    internal bool _AnimationAlwaysPlaysToTheEnd;
    internal bool _resetOnStart = true;
    private Vector3 _startScale;
    private Vector3 _startRotation;
    private bool _inAnimation;
    private Tween? _tweenS;
    private Tween? _tweenR;
    private Routine? _animation;

    /// <summary>Ignored while it is lighting up already.</summary>
    public void Play(Action? onComplete = null)
    {
        if (_inAnimation)
            return;

        // Set before the delay begins, so a second Play is ignored while the first still waits.
        _inAnimation = true;
        _animation = Run(IeAnimate(onComplete));
    }

    public void PlayFast() => _imageToOn.Enabled = true;

    public void Hide()
    {
        if (_inAnimation && _AnimationAlwaysPlaysToTheEnd)
            return;

        // Also while it still waits for its turn, or it would light up after all.
        Stop(_animation);
        _inAnimation = false;
        // The tweens are ended first, or they would go on changing the pose restored below.
        _tweenS.KillIfValid();
        _tweenR.KillIfValid();
        _imageToOn.Enabled = false;
        Owner.LocalScale = _startScale;
        Owner.LocalTurn = _startRotation;
    }

    protected override void OnInitialized() => RememberPose();

    protected override void OnFirstFrame()
    {
        if (!_resetOnStart)
            return;

        // Read again, so that a pose changed since OnInitialized is the one that Hide restores.
        RememberPose();
        _imageToOn.Enabled = false;
    }

    protected override void OnDisabled() => Stop(_animation);

    private void RememberPose() => (_startScale, _startRotation) = (Owner.LocalScale, Owner.LocalTurn);

    private IEnumerator IeAnimate(Action? onComplete)
    {
        yield return Wait.Seconds(_deleyAnimation);

        _imageToOn.Enabled = true;
        _tweenS = Owner.ScaleTo(_animScale, _animTime).From().Eased(Ease.ElasticIn).OnComplete(() =>
        {
            _inAnimation = false;
            onComplete?.Invoke();
        });
        _tweenR = Owner.TurnTo(180, _animTime).From();
    }
}
