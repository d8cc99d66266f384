/*
 * Any blocker switches the button off, and only the removal of the last one switches it on again.
 */
namespace Leaflock.Game;

/// <summary>Comes with the inventory; blocked, its button can't be used.</summary>
public class UIProductCollectionButtonShowHideBlocker : DefaultMovePanel
{
    internal UIButtonBase _buttonBase = null!;
    internal UIPanelBase _productPanel = null!;

    public override void AddBlocker(SceneObject? blocker, string debugReason)
    {
        base.AddBlocker(blocker, debugReason);
        _buttonBase.Button.Interactable = false;
    }

    public override void RemoveBlocker(SceneObject? blocker, string reason = "")
    {
        base.RemoveBlocker(blocker, reason);
        // Others may still block, so one removal needn't free the button.
        if (Blocked)
            return;

        _buttonBase.Button.Interactable = true;
        // A blocked panel ignores Show, so one missed meanwhile is made up for here.
        if (_productPanel.IsShown)
            Show();
    }

    public void ShowPanelUponGameLoop()
    {
        if (!_productPanel.IsShown)
            _productPanel.Show();
    }
}
