namespace Leaflock.Game;

/// <summary>Somebody wants to use a piece of furniture. Only declared: no kind of it exists yet.</summary>
public abstract class ItemActivityMissionBase : MissionBase, ILocationPersonHolder
{
    public abstract LocationPerson? LocationPerson { get; }
}
