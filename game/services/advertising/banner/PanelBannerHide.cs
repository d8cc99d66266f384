/*
 * While enabled, hides the strip when the panel starts to show and asks for it again when the
 * panel starts to hide; TrySmallBannerShow does so only if the last hide call recorded it as
 * shown.
 */
namespace Leaflock.Game;

/// <summary>No strip while this panel is open.</summary>
public sealed class PanelBannerHide : Component
{
    private UIPanelBase _uIPanelBase = null!;

    protected override void OnInitialized() => _uIPanelBase = Owner.Get<UIPanelBase>()!;

    protected override void OnEnabled()
    {
        _uIPanelBase.OnStartShowPanel += SmallBannerSwitcher.SmallBannerHide;
        _uIPanelBase.OnStartHidePanel += SmallBannerSwitcher.TrySmallBannerShow;
    }

    protected override void OnDisabled()
    {
        _uIPanelBase.OnStartShowPanel -= SmallBannerSwitcher.SmallBannerHide;
        _uIPanelBase.OnStartHidePanel -= SmallBannerSwitcher.TrySmallBannerShow;
    }
}
