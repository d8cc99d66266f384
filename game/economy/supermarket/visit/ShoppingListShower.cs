namespace Leaflock.Game;

/// <summary>Shows the shopping list and its button as long as something is on it.</summary>
public sealed class ShoppingListShower : Component
{
    internal UIPanelProducts _list = null!;
    internal UIPanelBase _button = null!;
    private bool _isShown;

    protected override void OnFirstFrame()
    {
        if (_list.ProductUIGOs.Count == 0)
            return;

        _isShown = true;
        _list.Show();
        _button.Show();
    }

    protected override void OnFrame()
    {
        if (!_isShown)
            return;

        // What was bought flies to the button first.
        for (int i = 0; i < _list.ProductUIGOs.Count; i++)
            if (_list.ProductUIGOs[i].Owner.Active)
                return;

        _isShown = false;
        _list.Hide();
        _button.Hide();
    }
}
