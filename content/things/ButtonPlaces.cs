/*
 * Works out from the bounds of a picture where the pointer and the two buttons go, keeping them
 * clear of the furniture.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where pointer and buttons stand at a chosen piece of furniture.</summary>
internal static class ButtonPlaces
{
    /// <summary>
    /// The first and fourth values are lower limits, so that small pieces don't draw the buttons or
    /// the pointer too close together.
    /// </summary>
    private const float Least = 1.8f, Beside = 0.85f, Height = 0.55f, LeastPointer = 1.5f, Gap = 0.1f;

    /// <summary>
    /// A picture 4 wide puts the buttons at 2 + 0.85 = 2.85 on either side; one of width 1 would
    /// give 1.35 and is held at 1.8. The pointer sits 0.1 above the top edge, but at least at 1.5.
    /// Hanging pieces have their buttons at mid-height, standing ones near the floor at 0.55.
    /// </summary>
    public static ProductUponSelectionData Around(Rect picture, bool hangs)
    {
        float aside = Math.Max(Least, picture.Width / 2 + Beside), height = hangs ? picture.Center.Y : Height;
        return new ProductUponSelectionData
        {
            LocalPositionOfPointer = new Vector3(0, Math.Max(LeastPointer, picture.Max.Y + Gap), 0),
            PositionOfDeleteButton = new Vector3(-aside, height, 0),
            PositionOfDecorUI = new Vector3(aside, height, 0),
        };
    }
}
