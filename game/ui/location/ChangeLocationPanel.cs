/*
 * Opens and closes a panel of location buttons from one switch button, and closes it when a
 * blocker comes. HandleOpen toggles; AddBlocker closes and locks the switch button, and
 * RemoveBlocker unlocks it once no blocker is left. Opening and closing are routines held in
 * _openCloseAwaiter, and the running one must be stopped before another starts, or both would move
 * the same buttons and image.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The places to which the player can go, behind one button.</summary>
public class ChangeLocationPanel : BlockerMonoBase
{
    private const float PanelFadeDuration = 0.55f;
    private const float ScaleTweenDuration = 0.2f;
    private const float ScaleValue = 1;
    private const float UnscaleValue = 0;

    internal Image _panelImage = null!;
    internal SwitchButton _switchButton = null!;
    internal List<UILocationButton> _locationButtons = [];
    internal Area _buttonsRectTransform = null!;
    private Routine? _openCloseAwaiter;
    private bool _isPanelOpened;

    public static ChangeLocationPanel? Instance { get; private set; }

    public Area ButtonsRectTransform => _buttonsRectTransform;

    public bool PanelIsOpen => _isPanelOpened;

    /// <summary>Whether a tap would get to its button: nothing lies over it.</summary>
    internal bool IsWithinReach => _switchButton.Button.Interactable
        && Stage.Current.Interfaces.At(_switchButton.Owner.Get<Area>()!.ScreenBounds.Center)?.Owner.GetAbove<SwitchButton>() == _switchButton;

    public void HandleOpen()
    {
        if (Blocked)
            return;

        Stop(_openCloseAwaiter);
        // The routines turn _isPanelOpened before they animate, so a tap in the middle of opening
        // closes the panel.
        _openCloseAwaiter = Run(_isPanelOpened ? IeClose(() => MakeSwitchButtonClickable()) : IeOpen());
    }

    public override void AddBlocker(SceneObject? blocker, string debugReason)
    {
        base.AddBlocker(blocker, debugReason);
        ClosePanelAndBlockSwitchButton();
    }

    public override void RemoveBlocker(SceneObject? blocker, string reason = "")
    {
        base.RemoveBlocker(blocker, reason);
        if (!Blocked)
            MakeSwitchButtonClickable();
    }

    public void ClosePanelAndBlockSwitchButton()
    {
        // One that is just opening would still bring out its buttons, and they could be used.
        Stop(_openCloseAwaiter);
        // No completion callback is given, and the stop above drops that of a close begun by a
        // tap; either would make the button clickable again.
        _openCloseAwaiter = Run(IeClose());
        MakeSwitchButtonClickable(false);
    }

    /// <summary>Forbids the next opening, and leaves the panel as it is.</summary>
    public void AddBlockerOnSwithButton(SceneObject? blocker, string reason)
    {
        _switchButton.AddBlocker(blocker, reason);
        // The base call goes past this class's own AddBlocker, which would close the panel.
        base.AddBlocker(blocker, reason);
    }

    public void RemoveBlockerOnSwithButton(SceneObject? blocker)
    {
        _switchButton.RemoveBlocker(blocker, "no");
        // The base again: with no blocker left, the override would also make the switch button
        // clickable.
        base.RemoveBlocker(blocker, "no");
    }

    public void MakeSwitchButtonClickable(bool on = true) => _switchButton.MakeClickable(on);

    public void SetShopButtonOn(bool on)
    {
        foreach (UILocationButton button in _locationButtons)
            if (button.ShopButton)
                button.MakeClickable(on);
    }

    public UILocationButton? GetLocationButton(Scenes scene) => _locationButtons.Find(button => button.Scene == scene);

    protected override void OnInitialized()
    {
        Instance = this;
        // Starts closed, with the buttons at scale 0 and no time for a tween.
        ScaleButtons(UnscaleValue, 0);
        _panelImage.SetColorA(0);
    }

    protected override void OnEnabled() => _switchButton.OnClick += HandleOpen;

    protected override void OnDisabled() => _switchButton.OnClick -= HandleOpen;

    private IEnumerator IeOpen()
    {
        _isPanelOpened = true;
        // The panel fades in for 0.55 seconds before the buttons grow for 0.2; IeClose goes the
        // other way round, so the buttons don't stand without the panel behind them.
        yield return FadePanel(1);
        yield return IeScaleButtons(ScaleValue);
        MakeSwitchButtonClickable();
    }

    private IEnumerator IeClose(Action? onComplete = null)
    {
        _isPanelOpened = false;
        yield return IeScaleButtons(UnscaleValue);
        yield return FadePanel(0);
        onComplete?.Invoke();
    }

    private Tween FadePanel(float alpha) => _panelImage.FadeTo(alpha, PanelFadeDuration).Eased(Ease.QuadInOut);

    private IEnumerator IeScaleButtons(float scale)
    {
        ScaleButtons(scale, ScaleTweenDuration);
        // ScaleButtons starts the tweens together and hands none back, so their known duration is
        // waited out.
        yield return Wait.Seconds(ScaleTweenDuration);
    }

    private void ScaleButtons(float scale, float duration)
    {
        foreach (UILocationButton button in _locationButtons)
            button.Owner.ScaleTo(scale, duration);
    }
}
