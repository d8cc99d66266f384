namespace Leaflock.Game.Missions;

/// <summary>A condition of a mission, beside it on its template. All have to agree.</summary>
public abstract class CanBeStartedRule : Component
{
    public abstract bool CanBeStarted(out string reason);
}
