namespace Leaflock.Game;

// Advertisements that fill the screen.
public static partial class AdsManager
{
    private const string NotReady = "Not ready";

    /// <summary>Whether there is something to wait for: the one asked for, or one that fills the screen already.</summary>
    public static bool ShowInternal(AdKind kind, IMediationManager? manager)
    {
        if (kind is not (AdKind.Interstitial or AdKind.Rewarded))
            return false;

        if (_showing is not null)
        {
            KelmoDebug.ADS.Error($"Show {kind} failed: Fullscreen Ad already visible");

            // Whoever wants to earn something can't wait for one that pays nothing.
            return kind == AdKind.Interstitial || _showing == AdKind.Rewarded;
        }

        if (manager is null)
        {
            KelmoDebug.ADS.Error($"Show {kind} failed: Ads Manager bridge not created");
            return false;
        }

        if (Find(kind, manager) is not { IsLoaded: true } ad)
        {
            KelmoDebug.ADS.Log($"Show {kind} failed. Ad not ready.");
            return false;
        }

        _showing = kind;
        AdsInterop.isFullscreenAdVisible = true;
        (kind == AdKind.Interstitial ? interstitialShownEvent : rewardedShownEvent)?.Invoke();
        KelmoDebug.ADS.Log($"Call Show {kind}");
        Show(kind, ad);
        return true;
    }

    /// <summary>The close is told even when there was nothing to show.</summary>
    public static void ShowInterstitial()
    {
        if (!ShowInternal(AdKind.Interstitial, current))
            NextFrameCall.Add(CallbackNoInterstitial);
    }

    public static bool IsDisplayedRewardedVideo() => AdsInterop.isFullscreenAdVisible;

    public static bool ShowRewardedVideoAd()
    {
        bool isShown = ShowInternal(AdKind.Rewarded, current);
        if (!isShown)
            NextFrameCall.Add(static () => CallbackNoReward(null));
        return isShown;
    }

    public static void ShowRewardedAd(Action? success, Action? fail) => TryShowRewardedVideoAd(success, fail, false, false);

    /// <summary>Calls exactly one of the two. The last two arguments mean nothing.</summary>
    public static bool TryShowRewardedVideoAd(Action? successful, Action? fail, bool successOnDisabled, bool not_used)
    {
        if (_showing == AdKind.Rewarded)
        {
            KelmoDebug.ADS.Warning("Rewarded video ad already displayed, subscribed to current shown.");
        }
        else if (!ShowInternal(AdKind.Rewarded, current))
        {
            NextFrameCall.Add(() => CallbackNoReward(fail));
            return false;
        }

        rewardedSuccessfulOnceEvent += successful;
        rewardedFailOnceEvent += fail;
        return true;
    }

    private static void Show(AdKind kind, IFullscreenAd ad)
    {
        try
        {
            ad.Show();
        }
        catch (Exception error)
        {
            // Later, when the caller listens.
            KelmoDebug.ADS.Exception($"Show {kind}", error);
            NextFrameCall.Add(() => (kind == AdKind.Interstitial ? CallbackInterstitialFail : (Action<string>)CallbackRewardFail)(error.Message));
        }
    }

    private static void CallbackNoInterstitial()
    {
        KelmoDebug.ADS.Log("Callback Interstitial Ad Closed");
        interstitialClosedEvent?.Invoke();
        UncoverUnlessAnotherShows();
    }

    private static void CallbackInterstitialClosed()
    {
        _showing = null;
        CallbackNoInterstitial();
    }

    private static void CallbackInterstitialFail(string error)
    {
        KelmoDebug.ADS.Warning($"Interstitial Ad Failed to Show: {error}");
        SetHidden();
        interstitialClosedEvent?.Invoke();
    }

    private static void CallbackNoReward(Action? fail)
    {
        if (_showing is not null)
        {
            // The one that has opened since belongs to others, who still wait for its end.
            KelmoDebug.ADS.Warning($"Rewarded Ad Failed to Show: {NotReady}");
            fail?.Invoke();
            return;
        }

        rewardedFailOnceEvent += fail;
        CallbackRewardFail(NotReady);
    }

    private static void CallbackRewardCompleted()
    {
        KelmoDebug.ADS.Log("Callback Rewarded Ad Completed");
        SafeEvent<Action>? successful = rewardedSuccessfulOnceEvent;
        rewardedSuccessfulOnceEvent = rewardedFailOnceEvent = null;
        successful?.InvokeAndClear();
        rewardedCompletedEvent?.Invoke();
    }

    private static void CallbackRewardFail(string error)
    {
        KelmoDebug.ADS.Warning($"Rewarded Ad Failed to Show: {error}");
        SetHidden();
        TellFailed();
        rewardedClosedEvent?.Invoke();
    }

    private static void CallbackRewardClosed()
    {
        KelmoDebug.ADS.Log("Callback Rewarded Ad Closed");
        ResetLastInterstitialTime();
        _showing = null; // whoever asks for the next one when told doesn't mean this one
        TellFailed();
        rewardedClosedEvent?.Invoke();
        UncoverUnlessAnotherShows();
    }

    private static void TellFailed()
    {
        // Both lists first: a listener may ask for the next one at once.
        SafeEvent<Action>? failed = rewardedFailOnceEvent;
        rewardedSuccessfulOnceEvent = rewardedFailOnceEvent = null;
        failed?.InvokeAndClear();
    }

    /// <summary>Another one may have opened meanwhile; its own end clears this.</summary>
    private static void UncoverUnlessAnotherShows()
    {
        if (_showing is null)
            SetHidden();
    }

    private static void SetHidden()
    {
        _showing = null;
        AdsInterop.isFullscreenAdVisible = false;
    }
}
