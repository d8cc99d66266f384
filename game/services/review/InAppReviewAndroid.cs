/*
 * Launch shows the panel and starts the plugin, which answers through onComplete or onFailed; both
 * only queue their work with NextFrameCall, since the answer may come on any thread.
 */
namespace Leaflock.Game;

/// <summary>One request for a review. "Please wait" covers the game until it is over.</summary>
public sealed class InAppReviewAndroid(Action? callback) : IAppReviewListener
{
    public const string Plugin = "com.kelmoplugins.review.AppReviewBridge";

    private WarningPanel? progressPanel;

    public void Launch()
    {
        progressPanel = WarningPanel.ShowPleaseWait(layer_above_fade: true);
        try
        {
            AndroidBridge.Open(Plugin)("launch", this);
        }
        catch (Exception error)
        {
            KelmoDebug.SceneLoader.Exception("Launch In-App review failed", error);
            // A bridge that can't start ends like a failed review, so the panel still closes and
            // callback still runs.
            onFailed();
        }
    }

    public void onComplete()
    {
        NextFrameCall.Add(HideProgress);
        if (callback is not null)
            NextFrameCall.Add(callback);
    }

    public void onFailed()
    {
        NextFrameCall.Add(InAppReview.OpenBrowser);
        onComplete();
    }

    private void HideProgress() => progressPanel.Alive()?.HideMessage();
}
