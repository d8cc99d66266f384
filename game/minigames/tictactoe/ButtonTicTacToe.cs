/*
 * Keeps the mark of one cell and shows it as a picture that grows in with a sound. A press changes
 * nothing here: it only raises an event, and only while the cell is free and unblocked. The mark
 * itself changes when a listener calls ChengButtonStatus. Growing in and winning share one tween,
 * so each stops the one before it.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.TicTacToe;

/// <summary>A stone on which a player lays a mark.</summary>
public sealed class ButtonTicTacToe : UIButtonBase
{
    private const float PlaceTime = 0.25f, WinScale = 1.2f, WinTime = 0.3f, WinEffectDelay = 0.2f;

    internal Sprite _spriteRenderer = null!;
    internal Picture? _playerX;
    internal Picture? _playerO;
    internal Particles _pfxWin = null!;
    internal Curve _animCurve = null!;

    /// <summary>Heard when a mark is laid down.</summary>
    internal SoundData? _soundX;
    internal SoundData? _soundO;
    private int _index;
    private Tween? _scaler;

    public event Action<ButtonTicTacToe>? OnButtonTTTPressed;

    /// <summary>0 is free, 1 and 2 are the players' marks.</summary>
    public int index => _index;

    public override void ButtonPressed()
    {
        if (!Blocked && _index == 0)
            OnButtonTTTPressed?.Invoke(this);
    }

    public void ChengButtonStatus(int p)
    {
        _index = p;
        // A scaling still under way would go on after the reset below and pull a cleared stone
        // away from its normal size.
        _scaler.KillIfValid();
        _spriteRenderer.Enabled = p != 0;
        if (p == 0)
        {
            Owner.LocalScale = Vector3.One;
            return;
        }

        _spriteRenderer.Picture = p == 1 ? _playerX : _playerO;
        Owner.LocalScale = Vector3.Zero;
        _scaler = Owner.ScaleTo(1, PlaceTime).Eased(_animCurve);
        AudioLauncher.PlaySound(p == 1 ? _soundX : _soundO);
    }

    public void PlayWinAnimation() => Run(IE_WinAnimation());

    private IEnumerator IE_WinAnimation()
    {
        _scaler.KillIfValid();
        _scaler = Owner.ScaleTo(WinScale, WinTime).Eased(_animCurve);
        // The particles start at 0.2 seconds, while the stone is still growing until 0.3.
        yield return Wait.Seconds(WinEffectDelay);
        _pfxWin.Play();
    }
}
