namespace Leaflock.Game;

/// <summary>A mission that knows who does it.</summary>
public interface ILocationPersonHolder
{
    LocationPerson? LocationPerson { get; }
}
