namespace Leaflock.Game;

/// <summary>A job that waits in the room until somebody does it, once for ever. Only declared.</summary>
public abstract class MissionWithWishOnlyOnce : MissionBase, ILocationPersonHolder
{
    public abstract LocationPerson? LocationPerson { get; }

    public abstract WishBase? WishBase { get; }
}
