/*
 * Keeps the three texts of one kind of advertisement up to date: whether it is ready, what became
 * of it and which network it came from. Begin fills them from the present state, and after that
 * the On methods change them as events arrive. Two flags carry what happened from showing to
 * closing, where OnClosed turns them into a result and clears them.
 */
namespace Leaflock.Game;

public sealed partial class HiddenMenuAdsExtension
{
    /// <summary>What the page tells of one kind of advertisement.</summary>
    private sealed class AdFormat(AdKind type, Label adReadyInfo, Label adStatus, InputField lastAdNetwork)
    {
        private const string Ready = "Ready", Visible = "Visible", Completed = "Completed";

        private bool _isShown;
        /// <summary>
        /// Set between OnShown and OnClosed; only the rewarded kind is judged by it.
        /// </summary>
        private bool completeCalled;

        public void Begin()
        {
            AdTypeFlags flag = type switch { AdKind.Banner => AdTypeFlags.Small, AdKind.Interstitial => AdTypeFlags.Interstitial, _ => AdTypeFlags.Rewarded };
            // Not ready has two readings: "Not loaded" if this kind may be offered, "Switched off"
            // if it may not.
            adReadyInfo.Text = AdsManager.IsAdReady(type) ? Ready : AdsManager.MayOffer(flag) ? "Not loaded" : "Switched off";
            RefreshLastNetwork();
            // A banner that was visible before the page opened sent its event too early to be
            // heard. Without this call, hiding it would read "Nothing to show".
            if (type == AdKind.Banner && AdsManager.GetBannerVisible())
                OnShown();
        }

        private void RefreshLastNetwork() => TellNetwork(AdsManager.GetInfoLastActiveAd(type));

        public void OnLoaded() => adReadyInfo.Text = Ready;

        public void OnFailedToLoad(AdError error) => adReadyInfo.Text = $"Failed: {error.Message}";

        public void OnShown()
        {
            (_isShown, completeCalled) = (true, false);
            adStatus.Text = Visible;
        }

        public void OnImpression(AdImpression impression)
        {
            adStatus.Text = Visible;
            // Network "N" with creative "7" gives "N(7)"; without a creative it is just "N".
            TellNetwork(impression.CreativeId is { Length: > 0 } creative ? $"{impression.Network}({creative})" : impression.Network);
        }

        public void OnFailedToShow(string error) => adStatus.Text = $"Show failed: {error}";

        public void OnClicked() => adStatus.Text = "Clicked";

        public void OnCompleted()
        {
            completeCalled = true;
            adStatus.Text = Completed;
        }

        /// <summary>
        /// A completion has to arrive before the close, or a rewarded one reads "Reward failed".
        /// The flags are cleared after the text is chosen, so the next showing starts afresh.
        /// </summary>
        public void OnClosed()
        {
            // Who asks in vain is told of a close as well.
            adStatus.Text = type == AdKind.Rewarded ? completeCalled ? "Reward received" : "Reward failed" : _isShown ? Completed : "Nothing to show";
            (_isShown, completeCalled) = (false, false);
            RefreshLastNetwork();
        }

        private void TellNetwork(string network) =>
            lastAdNetwork.Text = network is { Length: > 0 } ? $"Last {type}: {network}" : $"Last {type} information not found";
    }
}
