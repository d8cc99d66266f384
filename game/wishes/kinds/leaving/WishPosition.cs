namespace Leaflock.Game;

/// <summary>A spot that remembers who has it.</summary>
public sealed class WishPosition : Component
{
    internal LocationPerson? _person;

    public LocationPerson? Person
    {
        get => _person;
        set => _person = value;
    }
}
