namespace Leaflock.Game;

/// <summary>Lets an item be used once its price is paid. Not built yet: everything is free.</summary>
public class Usable : Component, IUsable
{
    public void Disable() { }

    public void TryToUse(Action? onSuccess, Action? onFail) => onSuccess?.Invoke();

    public void Refresh() => Refresh(null, null, null);

    public void Refresh(Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed) => onAllowedToBeUsedRightNow?.Invoke();
}
