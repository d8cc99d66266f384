/*
 * Makes an object swell and shrink in groups of pulses with a pause between them. Play runs the
 * endless routine IePlay, which waits for IePulse pulseCount times and then rests; PlaySinglePulse
 * runs IePulse once. Scaling goes through ScaleTo, which keeps one tween in _currenTween and
 * measures from the scale taken in OnInitialized. OnFrame only reads the current scale to choose a
 * tint.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Pulse;

/// <summary>Lets a thing beat a few times, rest, and beat again.</summary>
public sealed class ButtonAutoPulse : Component
{
    private const float LongestRandomPause = 0.1f;

    internal bool playOnStart;
    internal bool addRandomTime = true;
    internal float animationTimePause = 1;
    internal bool _pulseSymmetry = true;
    internal float animationTime = 0.15f;
    internal int pulseCount = 3;
    internal float max_scale = 1.1f;
    internal bool _useColor;
    internal Gradient? _colorGradient;
    internal Sprite? _targetSprite;
    private Tween? _currenTween;
    private Vector3 _startScaleSize;
    private bool _isPlaying;

    public void Play(float startupDelay = 0)
    {
        // A second call while it plays is ignored, so that two endless routines don't pull at the
        // same scale; Stop clears the flag.
        if (_isPlaying)
            return;

        _isPlaying = true;
        if (addRandomTime)
            animationTimePause += Dice.Range(0, LongestRandomPause);
        Run(IePlay(startupDelay));
    }

    public void PlaySinglePulse() => Run(IePulse());

    public void Stop()
    {
        _isPlaying = false;
        StopAll();
        ScaleTo(_startScaleSize);
    }

    protected override void OnInitialized() => _startScaleSize = Owner.LocalScale;

    protected override void OnEnabled()
    {
        if (playOnStart)
            Play();
    }

    protected override void OnFrame()
    {
        if (!_useColor || !_targetSprite.IsAlive() || _colorGradient is null)
            return;

        // The tint follows the share of the swelling reached: from scale 1 with max_scale 1.1, a
        // scale of 1.05 reads the gradient at 0.5. The distance is 0 when max_scale is 1, and the
        // check then avoids dividing by it.
        float way = Vector3.Distance(_startScaleSize, _startScaleSize * max_scale);
        if (way > 0)
            _targetSprite.Tint = _colorGradient.At(Vector3.Distance(Owner.LocalScale, _startScaleSize) / way);
    }

    protected override void OnDisabled()
    {
        Stop();
        // Stop has just begun a tween to the start scale; completing it puts that scale in place
        // at once, as the object is going out of use.
        _currenTween.KillIfValid(complete: true);
    }

    private IEnumerator IePlay(float startupDelay)
    {
        yield return Wait.Seconds(startupDelay);
        while (true)
        {
            for (int i = 0; i < pulseCount; i++)
                yield return IePulse();
            yield return Wait.Seconds(animationTimePause);
        }
    }

    private IEnumerator IePulse()
    {
        ScaleTo(_startScaleSize * max_scale);
        yield return Wait.Seconds(animationTime);
        // Without symmetry the scale jumps back, so a pulse lasts one animationTime instead of
        // two: 0.15 seconds rather than 0.3 by default. The tween is killed first so that it can't
        // write over the jump.
        if (!_pulseSymmetry)
        {
            _currenTween.KillIfValid();
            Owner.LocalScale = _startScaleSize;
            yield break;
        }

        ScaleTo(_startScaleSize);
        yield return Wait.Seconds(animationTime);
    }

    private void ScaleTo(Vector3 scale)
    {
        _currenTween.KillIfValid();
        _currenTween = Owner.ScaleTo(scale, animationTime);
    }
}
