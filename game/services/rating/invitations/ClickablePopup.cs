/*
 * Joins a button to a pop-up's reaction. ClickablePopupManager calls InitAndShow, reads the delay
 * and the seconds on show, and listens to OnClick while the pop-up is up.
 */
namespace Leaflock.Game;

/// <summary>Something small that slides in during free play, waits for a finger, and goes again.</summary>
public abstract class ClickablePopup : UIPanelBase
{
    public event Action<ClickablePopupType>? OnClick;

    public int DelayInMinutes { get; internal set; }
    public int SecondsForPopupShow { get; internal set; }
    public ClickablePopupType ClickablePopupType { get; internal set; }
    public Button Button { get; internal set; } = null!;

    public abstract void InitAndShow();

    public abstract void HandleClick();

    public void EnableButton(bool enable) => Button.Owner.Active = enable;

    public void Click()
    {
        // The pop-up reacts first, because a subscriber may hide it and start a change of scene.
        HandleClick();
        OnClick?.Invoke(ClickablePopupType);
    }

    protected override void OnEnabled() => Button.OnClick += Click;

    protected override void OnDisabled() => Button.OnClick -= Click;
}
