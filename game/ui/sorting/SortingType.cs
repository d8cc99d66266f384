namespace Leaflock.Game;

/// <summary>Where the order from back to front is written to.</summary>
public enum SortingType
{
    SpriterenderersOrder,
    ZAxis,
    SortingGroup,
}
