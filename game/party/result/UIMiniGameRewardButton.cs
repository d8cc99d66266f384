using Leaflock.Game.Pulse;

namespace Leaflock.Game;

/// <summary>Doubles the experience of a game for whoever watches an advertisement.</summary>
public sealed class UIMiniGameRewardButton : UIButtonBase
{
    public event Action? OnRewardComplete;

    public ButtonAutoPulse? ButtonAutoPulse { get; init; }

    public override void ButtonPressed()
    {
        if (!Blocked)
            AdsHandler.Instance?.TryToShowAds(HandleReward);
    }

    private void HandleReward()
    {
        // Its beat would bring the button back.
        ButtonAutoPulse?.Enabled = false;
        AnimateHide();
        OnRewardComplete?.Invoke();
    }
}
