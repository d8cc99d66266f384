namespace Leaflock.Game;

/// <summary>The strip of every scene at its usual place.</summary>
public class SmallBannerAdLifecycle : BaseBannerLifecycle
{
    public SmallBannerAdLifecycle(BaseBannerLifecycle? predecessor) : base(predecessor) { }

    public SmallBannerAdLifecycle() : base(AdsManager.bannerLifecycle) { }
}
