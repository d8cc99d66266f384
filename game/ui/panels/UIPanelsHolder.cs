namespace Leaflock.Game;

/// <summary>Sends several panels away at once.</summary>
public sealed class UIPanelsHolder : Component
{
    internal List<UIPanelBase> _uIPanels = [];

    public void HideAll()
    {
        foreach (UIPanelBase panel in _uIPanels)
            panel.ShowHide(false, null, null);
    }
}
