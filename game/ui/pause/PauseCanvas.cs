/*
 * Holds the game's own pause and hides the banner for as long as the pause panel is visible.
 * HandleVisible does both, driven by the panel's event, which is heard only while this canvas is
 * enabled.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The canvas of the pause menu. While that is open, there is no strip, and what a finger holds waits in the air.</summary>
public sealed class PauseCanvas : MonoSingleton<PauseCanvas>, IBlocker
{
    internal Area _settingsImage = null!;
    internal Area _closeButton = null!;
    internal PausePanel _pausePanel = null!;
    internal Vector2 _settingImagePositionForIos = new(0, 85);
    internal Vector2 _closeButtonPositionForIos = new(55, 77);
    private bool _bannerBeenShown;

    protected override void OnAwake()
    {
        // Only phones other than Android ones get past this and have the two elements moved.
        if (!Platforms.IsPhone || Platforms.IsAndroid)
            return;

        _closeButton.Spot = _closeButtonPositionForIos;
        _settingsImage.Spot = _settingImagePositionForIos;
    }

    protected override void OnEnabled() => _pausePanel.OnVisibleChanged += HandleVisible;

    protected override void OnDisabled()
    {
        _pausePanel.OnVisibleChanged -= HandleVisible;
        // Once unsubscribed, it would miss the panel's closing, and its hold would stay for good.
        Pause.Remove(this);
    }

    public void Hide() => Owner.Active = false;

    public void Show() => Owner.Active = true;

    private void HandleVisible(bool visible)
    {
        if (visible)
        {
            Pause.Add(this);
            // Read before hiding, so that only a banner that was there comes back.
            _bannerBeenShown = BannerAdHandler.BannerShown;
            BannerAdHandler.HideBanner();
            return;
        }

        Pause.Remove(this);
        if (_bannerBeenShown)
            BannerAdHandler.ShowBanner();
    }
}
