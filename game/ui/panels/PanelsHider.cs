/*
 * Each drawer's OnShow leads to HideAllPanels, which works on the drawers of the current Instance.
 * It is static, so other code can call it too, and null closes every open drawer.
 */
namespace Leaflock.Game;

/// <summary>Of several drawers only one is out: who opens one closes the others.</summary>
public sealed class PanelsHider : Component
{
    internal PullOutElement[] _panels = [];

    public static PanelsHider? Instance { get; private set; }

    public PullOutElement[] Panels => _panels;

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled()
    {
        foreach (PullOutElement panel in _panels)
            panel.OnShow += HideAllPanels;
    }

    protected override void OnDisabled()
    {
        foreach (PullOutElement panel in _panels)
            panel.OnShow -= HideAllPanels;
    }

    public static void HideAllPanels(PullOutElement? currentPanel)
    {
        // Without a living instance the loop runs over an empty list.
        foreach (PullOutElement panel in Instance.Alive()?._panels ?? [])
            if (panel.IsAlive() && panel.IsShown && panel != currentPanel)
                panel.Hide();
    }
}
