/*
 * Switches on the coin panel's own canvas when the watched panel starts to show, and sets it by
 * that panel's state once it has hidden.
 */
namespace Leaflock.Game;

/// <summary>The coin counter stays in sight over a panel that covers all the rest.</summary>
public sealed class CounterOverPanel : Component
{
    internal UIPanelBase _panel = null!;

    protected override void OnEnabled()
    {
        _panel.OnStartShowPanel += Raise;
        _panel.OnPanelHiddenFully += Lower;
    }

    protected override void OnDisabled()
    {
        _panel.OnStartShowPanel -= Raise;
        _panel.OnPanelHiddenFully -= Lower;
    }

    private static void Raise() => SetRaised(true);

    /// <summary>
    /// Asks the panel instead of assuming: one that is shown again by now keeps the counter raised.
    /// </summary>
    private void Lower() => SetRaised(_panel.IsShown);

    private static void SetRaised(bool isRaised)
    {
        if (PanelCoinsSystem.Instance.Alive()?.Owner.Get<Canvas>() is { } own)
            own.Enabled = isRaised;
    }
}
