/*
 * Places an object at an edge or the middle of the safe area, or of the whole view when
 * relativeSafeArea is off. SetAlignment takes the camera from GetScreen, computes the position and
 * writes it to the owner; without a camera the object stays put. As in Alignment, awakeApply
 * decides whether this happens on initialization or on the first frame, and it isn't repeated when
 * the safe area changes.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Puts a thing of the world at an edge that no notch covers.</summary>
public sealed class SafeAreaAlignment : Component
{
    public enum hAlignment { none, left, center, right }

    public enum vAlignment { none, top, center, bottom }

    internal bool awakeApply = true;

    /// <summary>Off, the whole picture counts.</summary>
    internal bool relativeSafeArea = true;
    internal vAlignment vAlign;
    internal hAlignment hAlign;
    internal float xOffset;
    internal float yOffset;

    public static Vector3 CalculatePosition(Vector3 current, Camera camera, hAlignment horizontal, vAlignment vertical,
        float xOffset, float yOffset, bool relativeSafeArea)
    {
        // Device.SafeArea is in screen points, so its corners are turned into world units before
        // the offsets are added.
        Rect view = relativeSafeArea
            ? Rect.Between(camera.ToWorld(Device.SafeArea.Min), camera.ToWorld(Device.SafeArea.Max))
            : camera.View;
        // If the safe area's left edge lies at -7 in the world, left with offset 1 gives -6. An
        // axis set to none keeps its coordinate, as Z does.
        return new Vector3(
            horizontal switch
            {
                hAlignment.left => view.Min.X + xOffset,
                hAlignment.center => view.Center.X + xOffset,
                hAlignment.right => view.Max.X + xOffset,
                _ => current.X,
            },
            vertical switch
            {
                vAlignment.top => view.Max.Y + yOffset,
                vAlignment.center => view.Center.Y + yOffset,
                vAlignment.bottom => view.Min.Y + yOffset,
                _ => current.Y,
            },
            current.Z);
    }

    /// <summary>Measured against the whole picture.</summary>
    public static Vector2 CalculateOffsetForPosition(Vector3 position, Camera camera, hAlignment horizontal, vAlignment vertical) =>
        // Both lists name the same sides by the same numbers.
        Alignment.CalculateOffsetForPosition(position, camera, (Alignment.hAlignment)horizontal, (Alignment.vAlignment)vertical);

    public void SetAlignment()
    {
        if (GetScreen.FindCamera() is { } camera)
            Owner.Position = CalculatePosition(Owner.Position, camera, hAlign, vAlign, xOffset, yOffset, relativeSafeArea);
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
}
