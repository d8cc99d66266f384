namespace Leaflock.Game;

/// <summary>Everybody walks to a place for the next step.</summary>
public sealed class LevelStateAllCharacterMoveToPoint : LevelStateWalk
{
    private protected override IReadOnlyList<LocationPerson> Walkers => LocPersonsHolder.GetAll();
}
