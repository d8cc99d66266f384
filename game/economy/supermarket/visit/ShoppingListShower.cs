namespace Leaflock.Game;

/// <summary>Shows the shopping list and its button as long as something is on it.</summary>
public sealed class ShoppingListShower : Component
{
    internal UIPanelProducts _list = null!;
    internal UIPanelBase _button = null!;
    private bool _isShown;

    protected override void OnFrame()
    {
        if (_isShown == HasSomething())
            return;

        _isShown = !_isShown;
        _list.ShowHide(_isShown, null, null);
        _button.ShowHide(_isShown, null, null);
    }

    /// <summary>What was bought flies to the button first.</summary>
    private bool HasSomething()
    {
        for (int i = 0; i < _list.ProductUIGOs.Count; i++)
            if (_list.ProductUIGOs[i].Owner.Active)
                return true;
        return false;
    }
}
