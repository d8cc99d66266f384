using System.Numerics;

namespace Leaflock.Game.Mittens;

/// <summary>
/// Chooses a hand as soon as a finger touches it: there is only a second for it. A finger that was too early and stays
/// counts when the second begins.
/// </summary>
public sealed class Button_RockPaperScissors : UIButtonBase, IPointerDown, IPointerUp, IPointerLeave
{
    internal RockPaperScissors _rPSType;

    /// <summary>Makes it pale: it isn't time, or another one was chosen.</summary>
    internal SceneObject _veil = null!;

    private bool _isHeld;
    private Tween? _invitation;

    public event Action<Button_RockPaperScissors>? OnClick;

    public RockPaperScissors RPSType => _rPSType;

    public override void ButtonPressed()
    {
        if (!Blocked)
            OnClick?.Invoke(this);
    }

    /// <summary>Now!</summary>
    public void Invite()
    {
        _invitation.KillIfValid(complete: true);
        _invitation = Owner.PunchScale(new Vector3(0.16f), 0.4f, swings: 4);
    }

    public void SetVeiled(bool veiled) => _veil.Active = veiled;

    public void OnPointerDown(Pointer pointer)
    {
        _isHeld = true;
        ButtonClickSound.Play();
    }

    public void OnPointerUp(Pointer pointer) => _isHeld = false;

    public void OnPointerLeave(Pointer pointer) => _isHeld = false;

    protected override void OnFrame()
    {
        if (!_isHeld || !Button.CanBeUsed || Clock.Scale == 0)
            return;

        _isHeld = false;
        Button.Click();
    }

    protected override void OnDisabled() => _isHeld = false;
}
