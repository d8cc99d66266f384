using System.Collections;

namespace Leaflock.Game;

/// <summary>The light of a television flickers: once after a tap, or for as long as somebody watches.</summary>
public sealed class LightAnimator : Component
{
    internal Gradient _colorAnimationGradient = null!;
    internal Curve _colorAnimationAlfa = null!;
    internal float _tvAnimationTime;
    internal float _frameTime;
    internal Sprite _lightSprite = null!;
    private Routine? _proces;
    private float _currentTimer;

    protected override void OnDisabled() => StopFlicker();

    /// <summary>One that flickers already goes on in its way; it only lasts longer.</summary>
    /// <returns>How long one run takes.</returns>
    public float Play(bool on, bool looped)
    {
        _currentTimer = on ? _tvAnimationTime : 0;
        if (on)
        {
            _proces ??= Run(IeFlicker(looped));
            return _tvAnimationTime;
        }

        StopFlicker();
        Step(looped: false);
        return _tvAnimationTime;
    }

    private IEnumerator IeFlicker(bool looped)
    {
        Wait pause = Wait.Seconds(_frameTime);
        while (true)
        {
            Step(looped);
            yield return pause;
        }
    }

    private void Step(bool looped)
    {
        _lightSprite.Enabled = _currentTimer > 0;
        if (_currentTimer > 0)
        {
            SetColor(_currentTimer / _tvAnimationTime);
            _currentTimer -= _frameTime;
        }
        else if (looped)
        {
            _currentTimer = _tvAnimationTime;
        }
    }

    /// <summary>From the end to the beginning, and with green and blue exchanged: colours are chosen for that.</summary>
    private void SetColor(float time)
    {
        float u = Math.Clamp(time, 0, 1);
        Color color = _colorAnimationGradient.At(u);
        _lightSprite.Tint = new Color(color.R, color.B, color.G, _colorAnimationAlfa.At(u));
    }

    private void StopFlicker()
    {
        StopAll();
        _proces = null;
    }
}
