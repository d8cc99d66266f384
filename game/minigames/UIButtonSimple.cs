using Leaflock.Game.Pulse;

namespace Leaflock.Game;

/// <summary>A button of the duels: it can shine, beat, and stand back when another one is chosen.</summary>
public sealed class UIButtonSimple : UIButtonBase
{
    internal UIShine? _shine;
    internal ButtonAutoPulse? _autoPulse;

    /// <summary>Lies under the button, and is seen when that is the chosen one.</summary>
    public Image? shadows;

    /// <summary>Not from a blocked one.</summary>
    public event Action? OnClick;

    public UIShine? Shine => _shine;

    public ButtonAutoPulse? ButtonAutoPulse => _autoPulse;

    public override void ButtonPressed()
    {
        if (!Blocked)
            OnClick?.Invoke();
    }

    public void SetColorWhite() => Face.Tint = Color.White;

    public void SetColorGray(float grey, float alfa) => Face.Tint = new Color(grey, grey, grey, alfa);

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _shine ??= Owner.Get<UIShine>();
        _autoPulse ??= Owner.Get<ButtonAutoPulse>();
    }

    private Image Face => (Image)Button.Face!;
}
