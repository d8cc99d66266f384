namespace Leaflock.Game;

/// <summary>A button that ends an activity at once. It knows one activity at a time.</summary>
public abstract class ButtonWishControlBase : UIButtonBase
{
    private const string Paid = "SFX_finish_now";

    private WishBase? _wish;

    public WishBase? Wish => _wish;

    /// <summary>Whether there is still something to finish: otherwise nothing is paid. Time that
    /// was paid for may stand still until the person has got there.</summary>
    internal static bool CanFinish(WishBase? wish) =>
        wish.IsAlive() && wish.IsInUseNow && wish.GetLeftTime > WishTimer.ShortestOverride;

    /// <summary>The activity comes to its ordinary end, coins and all.</summary>
    internal static void Finish(WishBase? wish)
    {
        if (!CanFinish(wish))
            return;

        wish!.OverrideTimerLeft(0);
        AudioController.PlaySound(Paid);
    }

    public override void ButtonPressed() { }

    public virtual void SetWish(WishBase wish) => _wish = wish;

    public virtual void ResetWish() => _wish = null;
}
