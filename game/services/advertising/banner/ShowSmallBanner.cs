namespace Leaflock.Game;

/// <summary>Asks for the strip as soon as its object is there.</summary>
public sealed class ShowSmallBanner : Component
{
    internal BannerPosition adPosition;

    protected override void OnEnabled()
    {
        Log.Write("<color=red>-----ShowSmallBanner</color>");
        AdsManager.ShowSmallBanner(adPosition);
    }
}
