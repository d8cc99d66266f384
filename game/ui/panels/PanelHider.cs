/*
 * A panel that starts to show reports itself, and HideOthers hides the rest of the list. Hiding
 * raises no such report, so the chain ends there.
 */
namespace Leaflock.Game;

/// <summary>A group of panels: when one comes, the others go.</summary>
public sealed class PanelHider : Component
{
    internal List<HideOtherOnShowCurrentPanel> _panels = [];

    protected override void OnEnabled()
    {
        foreach (HideOtherOnShowCurrentPanel panel in _panels)
            panel.OnStartShow += HideOthers;
    }

    protected override void OnDisabled()
    {
        // Finds only what is still listed, so a panel taken out meanwhile stays subscribed.
        foreach (HideOtherOnShowCurrentPanel panel in _panels)
            panel.OnStartShow -= HideOthers;
    }

    private void HideOthers(HideOtherOnShowCurrentPanel shown)
    {
        foreach (HideOtherOnShowCurrentPanel panel in _panels)
            if (panel != shown)
                panel.Hide();
    }
}
