/*
 * Shows a rewarded advertisement when pressed; if none is loaded, nobody is told.
 */
namespace Leaflock.Game;

/// <summary>Begins the advertisement that pays.</summary>
public sealed class ButtonRewardedStart : UIButtonBase
{
    public override void ButtonPressed()
    {
        if (AdsManager.IsAdReady(AdKind.Rewarded))
            AdsManager.ShowRewardedVideoAd();
    }
}
