/*
 * Hands each request to the rules found below its object; in the normal state each compares the
 * item's type with its own, so the others only get Ignore. _checkState goes before the rules: in
 * any other state TryToUse succeeds without asking them, and Refresh shows the item as free or
 * keeps its price in view.
 */
namespace Leaflock.Game;

/// <summary>Lets an item be used once its price is paid. Of its rules the one for the item's type decides.</summary>
public class Usable : Component, IUsable
{
    /// <summary>At most one for each type; found by itself.</summary>
    internal List<UsableRule> _usableRules = [];
    internal bool _isEnabled = true;
    internal UsableCheckState _checkState;
    private IUsableItem? _iusableItem;

    /// <summary>None when nothing here has a price.</summary>
    public IUsableItem? IUsableItem
    {
        // Searched for at the first read and then kept; while nothing is found, each read searches
        // again.
        get => _iusableItem ??= FindItem();
        set => _iusableItem = value;
    }

    protected override void OnConfigure()
    {
        foreach (UsableRule rule in Owner.GetAllBelow<UsableRule>(alsoInactive: true))
            if (!_usableRules.Contains(rule))
                _usableRules.Add(rule);
    }

    public void Disable()
    {
        _isEnabled = false;
        _checkState = UsableCheckState.Disabled;
    }

    public void DisableUsableButLeaveVisual() => _checkState = UsableCheckState.DisabledCheckButVisualEnabled;

    public void SetUsableState(UsableCheckState state) => _checkState = state;

    public void Refresh() => Refresh(null, null, null);

    public void Refresh(Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed)
    {
        if (IUsableItem is not { } item)
            return;

        foreach (UsableRule rule in _usableRules)
        {
            // Only Refresh compares types. The other two calls reach each rule, so with three
            // rules onAllowedToBeUsedRightNow can come three times.
            if (_checkState == UsableCheckState.Normal)
                rule.Refresh(item, onAllowedToBeUsedRightNow, onCanBeUsedIfAction, onCanNotBeUsed);
            else if (_checkState == UsableCheckState.Disabled)
                rule.RefreshDisable(item, onAllowedToBeUsedRightNow, onCanBeUsedIfAction, onCanNotBeUsed);
            else
                rule.RefreshCanBeUsedIfAction(item);
        }
    }

    public void TryToUse(Action? onSuccess, Action? onFail)
    {
        if (_checkState != UsableCheckState.Normal)
        {
            onSuccess?.Invoke();
            return;
        }

        // Without an item neither callback is called.
        if (IUsableItem is not { } item)
            return;
        foreach (UsableRule rule in _usableRules)
            rule.TryToUse(item, onSuccess, onFail);
    }

    private IUsableItem? FindItem() => Owner.Get<IUsableParamsHandler>() is { } handler ? handler.GetParams() : Owner.Get<IUsableItem>();
}
