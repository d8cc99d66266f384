namespace Leaflock.Game;

/// <summary>Somebody wants to clean up, and is led to one of the jobs that are left. Only declared.</summary>
public abstract class MisForCharClearDirt : MissionBase, ILocationPersonHolder
{
    public abstract LocationPerson? LocationPerson { get; }

    /// <summary>The jobs of the scene to which it may lead.</summary>
    public abstract IReadOnlyList<MissionBase> MissionsActiveInScene { get; }

    public abstract void RemoveCompletedMissions();
}
