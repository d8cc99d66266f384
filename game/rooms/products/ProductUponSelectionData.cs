using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where pointer and buttons stand at a piece of furniture that the player has chosen.</summary>
public sealed class ProductUponSelectionData
{
    public Vector3 PositionOfDecorUI;
    public Vector3 PositionOfDeleteButton;
    public Vector3 LocalPositionOfPointer;
}
