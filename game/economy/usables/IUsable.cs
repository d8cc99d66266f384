namespace Leaflock.Game;

/// <summary>Lets an item be used, and tells how it stands with that.</summary>
public interface IUsable
{
    void Disable();

    void TryToUse(Action? onSuccess, Action? onFail);

    void Refresh(Action? onAllowedToBeUsedRightNow, Action? onCanBeUsedIfAction, Action? onCanNotBeUsed);
}
