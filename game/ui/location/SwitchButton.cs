using System.Numerics;

namespace Leaflock.Game;

/// <summary>Opens and closes the choice of places.</summary>
public class SwitchButton : UIButtonBase
{
    internal Vector3 _punchScaleVector = new(0.25f);
    private Tween? _punchScaleTween;

    public event Action? OnClick;

    public void MakeClickable(bool clickable) => _button.Interactable = clickable;

    public override void ButtonPressed()
    {
        OnClick?.Invoke();
        if (Blocked)
            return;

        // Whoever opened something makes it clickable again when that has arrived.
        MakeClickable(false);
        _punchScaleTween.KillIfValid();
        _punchScaleTween = Owner.PunchScale(_punchScaleVector, 0.25f, 10, 1).Eased(Ease.QuadInOut);
    }
}
