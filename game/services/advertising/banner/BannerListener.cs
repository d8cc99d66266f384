/*
 * While enabled, turns each shown or hidden event of AdsManager into a call of BannerUpdated,
 * which subclasses override to react. It passes the strip's size in pixels and an anchor running
 * from (0, 0) at the lower left to (1, 1) at the upper right. Enabling also makes one call at
 * once, so a listener needn't wait for an event.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Follows where the strip is and how large.</summary>
public class BannerListener : Component
{
    public virtual void BannerUpdated(Vector2 size, Vector2 anchor) { }

    protected override void OnEnabled()
    {
        UpdateBannerPanel();
        AdsManager.OnBannerShown += UpdateBannerPanel;
        AdsManager.OnBannerHidden += UpdateBannerPanel;
    }

    protected override void OnDisabled()
    {
        AdsManager.OnBannerShown -= UpdateBannerPanel;
        AdsManager.OnBannerHidden -= UpdateBannerPanel;
    }

    public void UpdateBannerPanel()
    {
        if (AdsManager.GetBannerVisible())
            BannerUpdated(AdsManager.GetBannerSizeInPX(), GetAnchor(AdsManager.GetAdPos()));
        else
            BannerUpdated(default, new Vector2(0.5f, 0));
    }

    /// <summary>
    /// BottomLeft and Undefined both end in the last case, the lower left corner.
    /// </summary>
    public static Vector2 GetAnchor(BannerPosition position) => position switch
    {
        BannerPosition.TopCenter => new(0.5f, 1),
        BannerPosition.TopLeft => new(0, 1),
        BannerPosition.TopRight => new(1, 1),
        BannerPosition.BottomCenter => new(0.5f, 0),
        BannerPosition.BottomRight => new(1, 0),
        _ => new(0, 0),
    };
}
