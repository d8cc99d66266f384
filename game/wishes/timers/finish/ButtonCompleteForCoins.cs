/*
 * Sells an early finish for coins. A press checks the wish, the balance and the coin counter
 * before anything is taken, then pays and ends the wish through the base class.
 */
using Leaflock.Game.Pulse;

namespace Leaflock.Game;

/// <summary>Finishes an activity for some coins.</summary>
public sealed class ButtonCompleteForCoins : ButtonWishControlBase
{
    private const string Refused = "Signal_No";

    internal int _price = 10;
    internal UIShine? _uIShine;
    internal ButtonAutoPulse? _buttonAutoPulse;

    public int Price => _price;
    public UIShine? UIShine => _uIShine;
    public ButtonAutoPulse? ButtonAutoPulse => _buttonAutoPulse;

    public override void ButtonPressed()
    {
        // Any one failed check only plays the refusal. With a price of 10, a balance of 10 is
        // enough and 9 is not.
        if (!CanFinish(Wish) || CoinsDataStore.LoadCoins() < Price || CoinsSystem.Instance.Alive() is not { } counter)
        {
            AudioController.PlaySound(Refused);
            return;
        }

        counter.RemoveCoins(Price);
        RewardedBooster.Add(RewardedBoosterConst.SkipForCoins);
        Finish(Wish);
    }

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _uIShine ??= Owner.Get<UIShine>();
        _buttonAutoPulse ??= Owner.Get<ButtonAutoPulse>();
    }
}
