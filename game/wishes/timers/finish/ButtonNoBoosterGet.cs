/*
 * Ends the wish in return for a rewarded advertisement and adds boosters afterwards. It is the
 * counterpart of ButtonForBooster: when the count changes to anything but zero, it hides and makes
 * the other button appear. Its own appearances pass through the AnimateAppear override, which
 * keeps it at scale zero while no advertisement may be offered.
 */
using System.Numerics;
using Leaflock.Game.Pulse;

namespace Leaflock.Game;

/// <summary>Finishes an activity for an advertisement, which brings boosters too. Where there are none it never shows.</summary>
public sealed class ButtonNoBoosterGet : ButtonWishControlBase
{
    internal UIShine? _uIShine;
    internal ButtonAutoPulse? _buttonAutoPulse;
    internal ButtonWishControlBase _buttonForBooster = null!;

    public UIShine? UIShine => _uIShine;
    public ButtonAutoPulse? ButtonAutoPulse => _buttonAutoPulse;

    public override void AnimateAppear(bool immediate = false, Action? onComplete = null, bool removeBlockerOnEnd = false)
    {
        if (AdsManager.MayOffer(AdTypeFlags.Rewarded))
            base.AnimateAppear(immediate, onComplete, removeBlockerOnEnd);
        else
            Owner.LocalScale = Vector3.Zero;
    }

    public override void SetWish(WishBase wish)
    {
        base.SetWish(wish);
        if (RewardedBooster.IsZeroAmount())
            AnimateAppear();
    }

    /// <summary>The activity goes on meanwhile, and may be over by the time that the reward comes.</summary>
    public override void ButtonPressed()
    {
        // Kept in a local, since the button may hold another wish or none when the reward comes.
        WishBase? wish = Wish;
        AdsManager.ShowRewardedAd(() =>
        {
            // Finish checks the wish again and does nothing if it is over; the boosters are added
            // either way.
            Finish(wish);
            RewardedBooster.Add(RewardedBoosterConst.AdRewardAmount);
        }, null);
    }

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _uIShine ??= Owner.Get<UIShine>();
        _buttonAutoPulse ??= Owner.Get<ButtonAutoPulse>();
    }

    protected override void OnFirstFrame()
    {
        // Held until destruction, not just while enabled, so a change of the count also arrives
        // while the object is inactive.
        RewardedBooster.OnValueChanged += HandleCountChanged;
        AnimateAppear(immediate: true);
    }

    protected override void OnDestroyed() => RewardedBooster.OnValueChanged -= HandleCountChanged;

    private void HandleCountChanged()
    {
        if (RewardedBooster.IsZeroAmount())
            return;

        AnimateHide();
        _buttonForBooster.AnimateAppear();
    }
}
