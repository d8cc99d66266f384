/*
 * Hands one wish to the finish buttons below the panel, and closes when one of them is pressed or
 * the wish can't be finished any more. SetWish must come before showing, because OnFrame hides a
 * shown panel whose coin button has no wish to finish; it returns the panel so that both calls can
 * be chained. The balance decides which button is pointed out.
 */
namespace Leaflock.Game;

/// <summary>For what an activity can be finished at once: coins, or an advertisement where there are some.</summary>
public sealed class UIWishTimerPanelSecond : UIPanelBase
{
    internal List<ButtonWishControlBase> _buttonWishControls = [];
    internal ButtonCompleteForCoins _buttonForCoinComplete = null!;
    internal ButtonNoBoosterGet _boosterButton = null!;

    /// <summary>Pale while the player can't pay.</summary>
    internal ElementGroup? _price;

    public static UIWishTimerPanelSecond? Instance { get; private set; }

    private static bool CanPay(ButtonCompleteForCoins button) => CoinsDataStore.LoadCoins() >= button.Price;

    public UIWishTimerPanelSecond SetWish(WishBase wish)
    {
        foreach (ButtonWishControlBase button in _buttonWishControls)
            button.SetWish(wish);
        return this;
    }

    protected override void OnConfigure()
    {
        base.OnConfigure();
        // A list that was filled beforehand is kept. Otherwise inactive buttons are collected too,
        // so that they also get the wish.
        if (_buttonWishControls.Count == 0)
            Owner.GetAllBelow(alsoInactive: true, _buttonWishControls);
    }

    protected override void OnInitialized()
    {
        Instance = this;
        base.OnInitialized();
    }

    protected override void OnEnabled()
    {
        foreach (ButtonWishControlBase button in _buttonWishControls)
            button.OnButtonPressed += HandlePressed;
    }

    protected override void OnFrame()
    {
        // What is over can't be finished.
        if (IsShown && !ButtonWishControlBase.CanFinish(_buttonForCoinComplete.Wish))
            Hide();
    }

    protected override void OnDisabled()
    {
        foreach (ButtonWishControlBase button in _buttonWishControls)
            button.OnButtonPressed -= HandlePressed;
    }

    protected override void PanelStartShowing()
    {
        // Only the look changes: the coin button can still be pressed, and refuses by itself.
        if (_price is not null)
            _price.Alpha = CanPay(_buttonForCoinComplete) ? 1 : 0.5f;
    }

    protected override void PanelShown()
    {
        // Just one of the two is pointed out. With a price of 10, a balance of 10 picks the coins
        // and 9 picks the advertisement.
        bool canPay = CanPay(_buttonForCoinComplete);
        Point(canPay, _buttonForCoinComplete.UIShine, _buttonForCoinComplete.ButtonAutoPulse);
        Point(!canPay, _boosterButton.UIShine, _boosterButton.ButtonAutoPulse);
    }

    protected override void PanelHidden()
    {
        _buttonForCoinComplete.UIShine?.StopShine();
        _boosterButton.UIShine?.StopShine();
    }

    private static void Point(bool on, UIShine? shine, Pulse.ButtonAutoPulse? pulse)
    {
        if (on)
        {
            shine?.StartShine();
            pulse?.Play();
        }
        else
        {
            pulse?.Stop();
        }
    }

    /// <summary>
    /// A refused press closes the panel as well.
    /// </summary>
    private void HandlePressed(UIButtonBase button) => Hide();
}
