using System.Collections;

namespace Leaflock.Game;

/// <summary>Where this is, no strip stays, whoever asks for one.</summary>
public sealed class BannerHide : Component
{
    protected override void OnEnabled() => AdsManager.OnBannerShown += HandleShown;

    protected override void OnDisabled() => AdsManager.OnBannerShown -= HandleShown;

    private void HandleShown() => Run(IeHide());

    private static IEnumerator IeHide()
    {
        yield return null;
        AdsManager.HideSmallBanner();
    }
}
