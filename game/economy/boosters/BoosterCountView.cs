using System.Globalization;

namespace Leaflock.Game;

/// <summary>Shows how many boosters the player has; a new number rattles in like that of a machine.</summary>
public sealed class BoosterCountView : UIPanelBase
{
    private const float RattleTime = 0.7f;

    internal Label _amountText = null!;

    /// <summary>Offers more for an advertisement.</summary>
    internal Button? _button;
    private Tween? _changeAmountTween;

    protected override void OnEnabled() => RewardedBooster.OnValueChanged += SetTextAmountToCurrentAmount;

    protected override void OnFirstFrame()
    {
        if (_button is not null)
            _button.Owner.Active = AdsManager.MayOffer(AdTypeFlags.Rewarded);
        SetTextAmountToCurrentAmount();
    }

    protected override void OnDisabled() => RewardedBooster.OnValueChanged -= SetTextAmountToCurrentAmount;

    public void SetTextAmountToCurrentAmount()
    {
        _changeAmountTween.KillIfValid();
        _changeAmountTween = Owner.RattleTo(_amountText, GetCurrentAmountAsString(), RattleTime);
    }

    public string GetCurrentAmountAsString() => RewardedBooster.GetCount().ToString(CultureInfo.InvariantCulture);
}
