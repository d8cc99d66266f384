namespace Leaflock.Game;

/// <summary>A panel that does nothing but slide.</summary>
public class DefaultMovePanel : UIPanelBase
{
    protected override void PanelStartShowing() { }

    protected override void PanelShown() { }

    protected override void PanelHidden() { }
}
