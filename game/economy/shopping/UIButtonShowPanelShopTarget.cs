namespace Leaflock.Game;

/// <summary>Shows what there is to do and to buy, and counts what is still to be bought.</summary>
public sealed class UIButtonShowPanelShopTarget : UIButtonBase
{
    internal ShoppingMissionsController? _shoppingMissionsController;
    internal UIPanelBase _uIPanelMain = null!;

    /// <summary>Carries this button, and gives way to the panel.</summary>
    internal UIGlobalMissionsButtonPanel? _globalMissionsButtonPanel;
    internal SceneObject _goImageCircleCounter = null!;
    internal Label _textCircleCounter = null!;

    /// <summary>In the shop it stays, and closes the panel too.</summary>
    internal bool _supermarketScene;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        if (_goImageCircleCounter.Get<UICircleCounter>() is null)
            _goImageCircleCounter.Add(new UICircleCounter { _countText = _textCircleCounter });
    }

    public override void ButtonPressed()
    {
        if (Blocked)
            return;

        if (_supermarketScene && _uIPanelMain.IsShown)
        {
            _uIPanelMain.Hide();
            return;
        }

        _uIPanelMain.Show();
        if (!_supermarketScene)
            _globalMissionsButtonPanel?.Hide();
    }

    public override void AddBlocker(SceneObject? blocker, string reason)
    {
        base.AddBlocker(blocker, reason);
        _button.Interactable = !Blocked;
    }

    public override void RemoveBlocker(SceneObject? blocker, string reason = "")
    {
        base.RemoveBlocker(blocker, reason);
        _button.Interactable = !Blocked;
    }

    public void Refresh() => _goImageCircleCounter.Get<UICircleCounter>()?.Refresh();
}
