namespace Leaflock.Game;

/// <summary>Ends a person's wish for a mission after a while. Not built yet: it never runs out.</summary>
public class MissionPersonTimer : Component
{
    public event Action? OnCompleteTimer;

    protected void TellComplete() => OnCompleteTimer?.Invoke();
}
