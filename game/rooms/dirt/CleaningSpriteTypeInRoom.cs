namespace Leaflock.Game;

/// <summary>Where in a room a dirty spot is.</summary>
public enum CleaningSpriteTypeInRoom
{
    none,
    wall,
    floor,
    bar,
}
