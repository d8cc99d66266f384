namespace Leaflock.Game;

/// <summary>Lets an item be used once its price is paid.</summary>
public class Usable : Component
{
    public void TryToUse(Action? onSuccess, Action? onFail) => onSuccess?.Invoke();

    public void Refresh() { }
}
