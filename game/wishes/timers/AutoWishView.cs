/*
 * Shows the time left of one wish and lets a tap end it early for a booster or a watched ad. The
 * factory spawns it and calls Show, which keeps the wish and starts the sequence that drives the
 * rest: grow, redraw each frame, shrink, destroy its own object. A tap only sets the wish's time
 * to zero; the ring goes when the sequence finds the timer no longer active.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The ring over a job that goes on by itself. It tells how long that takes; a tap finishes the job for a booster.</summary>
public sealed class AutoWishView : Component
{
    private const int AdsForBoosters = 2;

    internal Label _textTimer = null!;
    internal Button _panelButton = null!;
    internal Image _imageProgress = null!;
    internal SceneObject _canvasRoot = null!;
    internal Image _rocketImage = null!;
    internal float _speedShow = 3;
    internal float _speedHide = 2;
    internal Curve _showCurve = null!;
    internal Image _adsImage = null!;
    private WishBase? _wish;

    private static bool IsForAds =>
        GameRemoteConfig.GetValue(ConfigKey.AB_ads_booster) == AdsForBoosters && AdsManager.MayOffer(AdTypeFlags.Rewarded);

    private static bool IsTutorialDone => Prefs.Has(GameLoopBehaviour.GameLoopKey);

    private bool IsCounting => _wish.Alive() is { TimerIsActive: true };

    protected override void OnEnabled()
    {
        _panelButton.OnClick += HandleTap;
        RewardedBooster.OnValueChanged += RefreshImages;
    }

    protected override void OnDisabled()
    {
        _panelButton.OnClick -= HandleTap;
        RewardedBooster.OnValueChanged -= RefreshImages;
    }

    public void Show(WishBase wish)
    {
        _wish = wish;
        Run(IeSequence());
        RefreshImages();
    }

    private IEnumerator IeSequence()
    {
        // Not waited for, so the loop below already shows the time while the ring is still
        // growing.
        Run(_canvasRoot.IeGrow(_speedShow, _showCurve));
        while (IsCounting)
        {
            TimeFace.ShowTimeOf(_wish!, _textTimer, _imageProgress);
            yield return null;
        }

        yield return _canvasRoot.IeShrink(_speedHide);
        Owner.Destroy();
    }

    private void HandleTap()
    {
        // What is over already costs nothing.
        if (!IsCounting || _wish is not { IsInUseNow: true })
            return;

        // Boosters go first. An ad comes only at zero boosters, and when neither is to be had the
        // rocket just jerks and nothing is spent.
        if (!RewardedBooster.IsZeroAmount())
        {
            RewardedBooster.ConsumeOneBooster();
            Finish();
        }
        else if (IsForAds && IsTutorialDone)
        {
            RewardedBooster.ShowRewardAds(HandleAdvertisement);
        }
        else
        {
            _rocketImage.Owner.PunchScale(new Vector3(0.2f), 0.4f, 6, 1);
        }
    }

    private void HandleAdvertisement(bool isWatched)
    {
        Log.Write(isWatched ? "<color=red>TimerAuto = RewardSuccses. </color>" : "<color=red>TimerAuto = RewardFail, или нету рекламы. </color>", this);
        if (isWatched)
            Finish();
    }

    private void Finish()
    {
        // Asked again because an ad reports back later, when the wish may be over or gone.
        if (_wish.Alive() is not { IsInUseNow: true } wish)
            return;

        wish.OverrideTimerLeft(0);
        // The ring outlives this call, so a second tap mustn't spend another booster on the same
        // wish.
        _panelButton.Interactable = false;
    }

    private void RefreshImages()
    {
        _adsImage.Enabled = RewardedBooster.IsZeroAmount() && IsForAds;
        _rocketImage.Enabled = !IsForAds || IsTutorialDone;
    }
}
