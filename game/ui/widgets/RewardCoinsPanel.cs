using System.Globalization;

namespace Leaflock.Game;

/// <summary>Offers coins for watching something.</summary>
public class RewardCoinsPanel : UIPanelBase
{
    private const float TypingTime = 1;

    internal Label _headerText = null!;
    internal Label _coinsAmountText = null!;
    internal RewardCoinsButton _adsButton = null!;
    internal UIButtonHidePanel _hidePanelButton = null!;

    /// <summary>Whether the player wants it. Whoever listens gives the coins.</summary>
    public event Action<bool>? OnClickSendResult;

    public void SetCoinsAmount(int amount) => _coinsAmountText.Text = amount.ToString(CultureInfo.InvariantCulture);

    protected override void OnEnabled()
    {
        _adsButton.OnButtonPressed += HandleClickOnAdsButton;
        _hidePanelButton.OnButtonPressed += HandleCloseButtonClick;
    }

    protected override void OnDisabled()
    {
        _adsButton.OnButtonPressed -= HandleClickOnAdsButton;
        _hidePanelButton.OnButtonPressed -= HandleCloseButtonClick;
    }

    protected override void PanelStartShowing()
    {
        // The last answer has locked them.
        MakeInteractable(true);
        _adsButton.EnableVisualParts();
    }

    protected override void PanelShown()
    {
        string header = LocalizationManager.GetString("get_more_coins", "Get More Coins!");
        float letters = 0;
        Owner.Value(() => letters, value => _headerText.Text = header[..(int)(letters = value)], header.Length, TypingTime).Eased(Ease.Linear);
    }

    private void HandleClickOnAdsButton(UIButtonBase button)
    {
        OnClickSendResult?.Invoke(true);
        MakeInteractable(false);
    }

    private void HandleCloseButtonClick(UIButtonBase button) => OnClickSendResult?.Invoke(false);

    private void MakeInteractable(bool on)
    {
        _adsButton.Button.Interactable = on;
        _hidePanelButton.Button.Interactable = on;
    }
}
