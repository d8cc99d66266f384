/*
 * Gives a level's button its movement and sounds, following the button's state without changing
 * it. While enabled it listens for presses and for stars that light up, and in each animation step
 * it blends size, outline and glow towards the look of the next level or back.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Scripts.UI.LevelSelection;

/// <summary>The level that comes next is larger, glows and beats. A locked one rattles, and stars are heard.</summary>
public sealed class LevelButtonLook : Component
{
    private const float Beat = 0.08f, BeatTime = 0.8f, Growing = 6;

    internal LevelSelectionButton _button = null!;
    internal Image _glow = null!;
    internal float _size = 1, _nextSize = 1.2f;

    /// <summary>Around the number.</summary>
    internal Color _rim, _nextRim;
    internal string _locked = "", _pressed = "";

    /// <summary>In the order of the stars.</summary>
    internal string[] _stars = [];
    private float _share;
    private Tween? _rattle;

    protected override void OnConfigure() => _button ??= Owner.Get<LevelSelectionButton>()!;

    protected override void OnEnabled()
    {
        _button.OnButtonPressed += Answer;
        _button.OnStarsPlay += PlayStars;
    }

    protected override void OnDisabled()
    {
        _button.OnButtonPressed -= Answer;
        _button.OnStarsPlay -= PlayStars;
    }

    protected override void OnAnimate()
    {
        float step = Growing * Clock.Delta;
        // At 6 per second the change between the two looks takes about a sixth of a second.
        _share = Math.Clamp(_share + (_button.IsNext ? step : -step), 0, 1);
        // Swings from 0 to 1 in 0.8 seconds and back in another 0.8; at its peak the next level's
        // size is 1.2 * 1.08, about 1.3.
        float beat = (1 - MathF.Cos((float)(Clock.Now % (2 * BeatTime)) / BeatTime * MathF.PI)) / 2;
        Owner.LocalScale = new Vector3(float.Lerp(_size, _nextSize * (1 + beat * Beat), _share));
        _button._lvlText.Outline = _button.IsNext ? _nextRim : _rim;
        _glow.Tint = _glow.Tint.Fade(_share * (0.7f + 0.3f * beat));
    }

    private void Answer(UIButtonBase button)
    {
        bool isLocked = _button.ButtonStatus == ButtonStatusType.closed;
        AudioController.PlaySound(isLocked ? _locked : _pressed);
        if (!isLocked)
            return;

        // Finishing the running rattle first keeps quick presses from adding up to a crooked
        // button.
        _rattle.KillIfValid(complete: true);
        _rattle = _button._mainButtonImage.Owner.PunchTurn(12, 0.4f, 5);
    }

    private void PlayStars(int count) => Run(IeStars(count));

    private IEnumerator IeStars(int count)
    {
        for (int i = 0; i < count; i++)
        {
            AudioController.PlaySound(_stars[i]);
            // Waits for the gap between two stars' delays: 0.2, 0.5 and 0.9 give 0.3, 0.4 and, as
            // the last is compared with itself, 0.
            yield return Wait.Seconds(_button._stars[Math.Min(i + 1, count - 1)]._deleyAnimation - _button._stars[i]._deleyAnimation);
        }
    }
}
