/*
 * Places an object relative to the camera's view, axis by axis. SetAlignment finds the camera
 * through GetScreen and passes the fields to CalculatePosition, whose inverse is
 * CalculateOffsetForPosition. It runs by itself once, either on initialization or on the first
 * frame, and must be called again if the camera or the offsets change later.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Puts a thing of the world at an edge or in the middle of the picture.</summary>
public class Alignment : Component
{
    public enum hAlignment { none, left, center, right, centerRelative }

    public enum vAlignment { none, top, center, bottom, centerRelative }

    /// <summary>
    /// Chooses between OnInitialized and OnFirstFrame; the later moment lets other components
    /// finish their initialization first.
    /// </summary>
    internal bool awakeApply = true;
    /// <summary>
    /// Overrides both hAlign and vAlign with centerRelative.
    /// </summary>
    internal bool relative;
    internal vAlignment vAlign;
    internal hAlignment hAlign;

    /// <summary>World units, or shares of half the picture.</summary>
    internal float xOffset;
    internal float yOffset;

    public static Vector3 CalculatePosition(Vector3 current, Camera camera, hAlignment horizontal, vAlignment vertical, float xOffset, float yOffset)
    {
        Vector3 middle = camera.Owner.Position, min = GetScreen.MinWorld(camera), max = GetScreen.MaxWorld(camera);
        // With the camera at x 0 and half a width of 8, right with offset -1 gives 7, and
        // centerRelative with 0.5 gives 4. An axis set to none keeps its coordinate, and Z is kept
        // in each case.
        return new Vector3(
            horizontal switch
            {
                hAlignment.left => min.X + xOffset,
                hAlignment.center => middle.X + xOffset,
                hAlignment.right => max.X + xOffset,
                hAlignment.centerRelative => middle.X + Math.Abs(max.X - middle.X) * xOffset,
                _ => current.X,
            },
            vertical switch
            {
                vAlignment.top => max.Y + yOffset,
                vAlignment.center => middle.Y + yOffset,
                vAlignment.bottom => min.Y + yOffset,
                vAlignment.centerRelative => middle.Y + Math.Abs(max.Y - middle.Y) * yOffset,
                _ => current.Y,
            },
            current.Z);
    }

    /// <summary>The offsets that would put a thing there.</summary>
    public static Vector2 CalculateOffsetForPosition(Vector3 position, Camera camera, hAlignment horizontal, vAlignment vertical)
    {
        Vector3 middle = camera.Owner.Position, min = GetScreen.MinWorld(camera), max = GetScreen.MaxWorld(camera);
        // Undoes CalculatePosition: x 4 in a half width of 8 gives 0.5 for centerRelative. For
        // none the offset is 0, since there is no edge to measure from.
        return new Vector2(
            horizontal switch
            {
                hAlignment.left => position.X - min.X,
                hAlignment.center => position.X - middle.X,
                hAlignment.right => position.X - max.X,
                hAlignment.centerRelative => Share(position.X - middle.X, max.X - middle.X),
                _ => 0,
            },
            vertical switch
            {
                vAlignment.top => position.Y - max.Y,
                vAlignment.center => position.Y - middle.Y,
                vAlignment.bottom => position.Y - min.Y,
                vAlignment.centerRelative => Share(position.Y - middle.Y, max.Y - middle.Y),
                _ => 0,
            });
    }

    public void SetAlignment()
    {
        if (GetScreen.FindCamera() is { } camera)
            Owner.Position = CalculatePosition(Owner.Position, camera,
                relative ? hAlignment.centerRelative : hAlign, relative ? vAlignment.centerRelative : vAlign, xOffset, yOffset);
    }

    protected override void OnInitialized()
    {
        if (awakeApply)
            SetAlignment();
    }

    protected override void OnFirstFrame()
    {
        if (!awakeApply)
            SetAlignment();
    }

    /// <summary>
    /// A view without extent gives 0 rather than a division by zero.
    /// </summary>
    private static float Share(float part, float whole) => whole == 0 ? 0 : part / Math.Abs(whole);
}
