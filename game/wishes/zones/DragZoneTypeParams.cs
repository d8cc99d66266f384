namespace Leaflock.Game;

/// <summary>What waits in a circle.</summary>
public enum DragZoneType { Regular, Cleaning, ConsoleGame }

/// <summary>The look of one type of circle.</summary>
public sealed class DragZoneTypeParams
{
    internal DragZoneType dragZoneType;
    internal Picture? spriteClothest;
    internal Picture? spriteType;
    internal Picture? spriteFar;

    /// <summary>For cleaning, in the variant in which circles are tapped.</summary>
    internal Picture? spriteFarExecute;
    internal WishDragZoneCustomItem? customItem;
}
