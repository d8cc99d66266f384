/*
 * Opens with a voice line and, if no rewarded advertisement is ready at that moment, a spinner
 * that turns until the panel is hidden. The play button asks AdsManager for an advertisement:
 * either outcome hides the panel, a success also pays through AddCoin, and then RewardSuccses or
 * RewardFail tells the listeners.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The player can't pay: Mama says so, and an advertisement would bring a few coins.</summary>
public sealed class UIAdsPanel : Component
{
    private const int InVariant = 2;
    private const float TurnTime = 2;

    /// <summary>To try the spinner.</summary>
    internal bool isTestCheckInter;
    internal SceneObject panel = null!;
    internal Button playButton = null!;
    internal Button closeButton = null!;
    internal Image loadingImage = null!;
    internal int coinReward = 10;
    internal string notEnoughCoins = "qx_mt_mom-39";
    internal string addCoinsSFX = "SFX_Pickup_Coin";
    private Tween? rotateTween;
    private bool isStopCheckInter;

    public static event Action? RewardSuccses;
    public static event Action? RewardFail;

    public static UIAdsPanel? Instance { get; private set; }

    protected override void OnInitialized()
    {
        Instance = this;
        panel.Active = false;
        loadingImage.Enabled = false;
    }

    protected override void OnEnabled()
    {
        playButton.OnClick += ClickPlayButton;
        closeButton.OnClick += ClickClosePanel;
    }

    protected override void OnDisabled()
    {
        playButton.OnClick -= ClickPlayButton;
        closeButton.OnClick -= ClickClosePanel;
    }

    public void ShowPanel()
    {
        AudioController.PlaySound(notEnoughCoins, StreamGroup.VOICE, 1);
        panel.Active = true;
        // HidePanel leaves this true. IeCheckReady reads it, so it is cleared before the run;
        // otherwise a second showing would go without the spinner.
        isStopCheckInter = false;
        Run(IeCheckReady());
    }

    public void HidePanel()
    {
        panel.Active = false;
        StopCheckInter();
    }

    public void ClickPlayButton() => AdsManager.ShowRewardedAd(
        () =>
        {
            // Hidden before the event goes out, so that a listener that opens the panel again
            // doesn't have it closed right after.
            HidePanel();
            AddCoin();
            RewardSuccses?.Invoke();
        },
        () =>
        {
            HidePanel();
            RewardFail?.Invoke();
        });

    public void ClickClosePanel() => HidePanel();

    public void AddCoin()
    {
        AudioController.PlaySound(addCoinsSFX);
        int reward = FindReward();
        if (reward > 0)
            CoinsSystem.Credit(reward);
    }

    public void StopCheckInter()
    {
        StopAll();
        loadingImage.Enabled = false;
        isStopCheckInter = true;
    }

    /// <summary>Turns until somebody stops it.</summary>
    public IEnumerator PlayAnimLoading()
    {
        loadingImage.Enabled = true;
        rotateTween.KillIfValid();
        // From 0 to -360 each loop ends on the picture it began with, so the turning shows no
        // jump.
        loadingImage.Owner.Angle = 0;
        rotateTween = loadingImage.Owner.TurnTo(-360, TurnTime, beyondFullTurn: true).Eased(Ease.Linear).Loops(-1);
        yield return rotateTween;
    }

    private IEnumerator IeCheckReady()
    {
        // Turns when it is being tested, or when no advertisement is ready and nobody has stopped
        // it.
        if (isTestCheckInter || !(AdsManager.IsAdReady(AdKind.Rewarded) || isStopCheckInter))
            yield return PlayAnimLoading();
    }

    /// <summary>
    /// A price test that is enabled decides first, with its own Price. Otherwise a configured value
    /// of 2 pays coinReward, 10 unless it was set differently, and other values give 0, for which
    /// AddCoin credits nothing.
    /// </summary>
    private int FindReward()
    {
        if (PriceUpABTest.Instance.Alive() is { } test && test.IsEnable_ABTest_PriceUp())
            return test.Price;
        return GameRemoteConfig.GetValue(ConfigKey.AB_ads_money) == InVariant ? coinReward : 0;
    }
}
