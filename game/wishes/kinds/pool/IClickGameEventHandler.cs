namespace Leaflock.Game;

/// <summary>Tells how many taps are still needed.</summary>
public interface IClickGameEventHandler
{
    event Action<int>? OnClickCountChanged;
}
