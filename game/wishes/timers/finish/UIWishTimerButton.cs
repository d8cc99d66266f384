/*
 * Decides what a tap on the ring does for the wish that its WishCharacterTimer holds. A booster is
 * used first. Without one, the tap opens the second panel if no advertisements are on offer, or
 * shows one if the tutorial is done. The images follow the same conditions and are refreshed on
 * enabling, on a change of the booster count and when the ring shows.
 */
using System.Globalization;

namespace Leaflock.Game;

/// <summary>The middle of the ring over a busy person: a tap finishes the activity, or offers ways to do so.</summary>
public sealed class UIWishTimerButton : UIButtonBase
{
    private const int WithAds = 2;
    private const float Pause = 1;

    internal WishCharacterTimer _wishCharacterTimer = null!;
    internal Label _textBooster = null!;
    internal SceneObject? _badge;
    internal Image _rocketImage = null!;
    internal Image _adsImage = null!;

    private static bool IsTutorialDone => Prefs.Has(GameLoopBehaviour.GameLoopKey);

    /// <summary>Where nobody shows any, coins have to do.</summary>
    private static bool OffersAds => GameRemoteConfig.GetValue(ConfigKey.AB_ads_booster) == WithAds && AdsManager.MayOffer(AdTypeFlags.Rewarded);

    public override void ButtonPressed()
    {
        // Comes before the checks, so a tap that leads to nothing starts the pause too.
        DisableInteracteble(Pause);
        if (_wishCharacterTimer.WishBase is not { } wish || !ButtonWishControlBase.CanFinish(wish))
            return;

        if (!RewardedBooster.IsZeroAmount())
        {
            RewardedBooster.Remove(1);
            ButtonWishControlBase.Finish(wish);
        }
        else if (!OffersAds)
        {
            UIWishTimerPanelSecond.Instance.Alive()?.SetWish(wish).Show();
        }
        else if (IsTutorialDone)
        {
            // The callback keeps the tapped wish, so the reward can't go to another one that the
            // ring shows by then.
            RewardedBooster.ShowRewardAds(isWatched => TakeReward(wish, isWatched));
        }
    }

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _wishCharacterTimer ??= Owner.GetAbove<WishCharacterTimer>()!;
    }

    protected override void OnEnabled()
    {
        RewardedBooster.OnValueChanged += Refresh;
        _wishCharacterTimer.OnShow += RefreshImages;
        // Makes the button usable again even if it was disabled during the pause after a tap.
        _button.Interactable = true;
        Refresh();
    }

    protected override void OnDisabled()
    {
        RewardedBooster.OnValueChanged -= Refresh;
        _wishCharacterTimer.OnShow -= RefreshImages;
    }

    private static void TakeReward(WishBase wish, bool isWatched)
    {
        Log.Write(isWatched
            ? "<color=red>TimerPers = RewardSuccses. </color>"
            : "<color=red>TimerPers = RewardFail, или нету рекламы. </color>");
        if (isWatched)
            ButtonWishControlBase.Finish(wish);
    }

    private void Refresh()
    {
        // Who has none needn't count them.
        if (_badge is not null)
            _badge.Active = !RewardedBooster.IsZeroAmount();
        _textBooster.Text = RewardedBooster.GetCount().ToString(CultureInfo.InvariantCulture);
        RefreshImages();
    }

    private void RefreshImages()
    {
        // Take no boosters and advertisements on offer: before the tutorial is done both images
        // are hidden and a tap finishes nothing, afterwards both show. With no advertisements on
        // offer only the rocket shows.
        _adsImage.Owner.Active = RewardedBooster.IsZeroAmount() && OffersAds && IsTutorialDone;
        _rocketImage.Owner.Active = !OffersAds || IsTutorialDone;
    }
}
