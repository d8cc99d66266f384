/*
 * Spends one booster to finish the wish, and trades places with the advertisement button as the
 * count changes. While enabled it listens to RewardedBooster, and a count of zero hides it and
 * calls up the other button. The way back is started by ButtonNoBoosterGet.
 */
using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Finishes an activity with one of the player's boosters. Without any it gives its place to the advertisement.</summary>
public sealed class ButtonForBooster : ButtonWishControlBase
{
    internal ButtonNoBoosterGet _buttonNoBoosterGet = null!;
    internal Label _textCount = null!;

    public override void SetWish(WishBase wish)
    {
        base.SetWish(wish);
        // Scale zero hides the button but leaves its object active, so it goes on hearing of
        // changes to the count.
        if (RewardedBooster.IsZeroAmount())
            Owner.LocalScale = Vector3.Zero;
        else
            AnimateAppear();
    }

    public override void AnimateAppear(bool immediate = false, Action? onComplete = null, bool removeBlockerOnEnd = false)
    {
        WriteCount();
        base.AnimateAppear(immediate, onComplete, removeBlockerOnEnd);
    }

    public override void ButtonPressed()
    {
        WriteCount();
        if (RewardedBooster.IsZeroAmount())
        {
            GivePlace();
        }
        else if (CanFinish(Wish))
        {
            // Reached only after CanFinish, so no booster is spent on a wish that is over or has
            // 0.1 seconds or less left.
            RewardedBooster.ConsumeOneBooster();
            Finish(Wish);
            AnimateHide();
        }
    }

    protected override void OnEnabled() => RewardedBooster.OnValueChanged += HandleCountChanged;

    protected override void OnDisabled() => RewardedBooster.OnValueChanged -= HandleCountChanged;

    private void HandleCountChanged()
    {
        WriteCount();
        if (RewardedBooster.IsZeroAmount())
            GivePlace();
    }

    private void GivePlace()
    {
        _buttonNoBoosterGet.AnimateAppear();
        AnimateHide(immediate: true);
    }

    private void WriteCount() => _textCount.Text = RewardedBooster.GetCount().ToString(CultureInfo.InvariantCulture);
}
