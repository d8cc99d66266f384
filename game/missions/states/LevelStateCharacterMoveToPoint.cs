namespace Leaflock.Game;

/// <summary>Some of the family walk to their places for the next step.</summary>
public sealed class LevelStateCharacterMoveToPoint : LevelStateWalk
{
    internal List<LocationPerson> _persons = [];

    private protected override IReadOnlyList<LocationPerson> Walkers => _persons;
}
