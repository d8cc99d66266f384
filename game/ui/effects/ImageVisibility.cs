/*
 * Divides a recorded width between _buttonAdd and _mask according to where the picture lies in the
 * camera's view. OnFirstFrame records the widths and places that serve as the full measure, and
 * OnFrame scales them by the visible share. While the picture lies wholly inside the view, both
 * rectangles keep their last shape.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Two rectangles share their width by how much of a picture has left the screen.</summary>
public sealed class ImageVisibility : Component
{
    private const float Height = 100;

    internal Camera? _camera;
    internal Image? _image;
    internal Area _buttonAdd = null!;
    internal Area _mask = null!;
    private float _defScale;
    private float _defPos;
    private float _defPosMask;

    protected override void OnFirstFrame()
    {
        _camera ??= Camera.Main;
        (_defScale, _defPos, _defPosMask) = (_buttonAdd.Bounds.Width, _buttonAdd.Spot.X, _mask.Spot.X);
    }

    protected override void OnFrame()
    {
        if (!_camera.IsAlive() || !_image.IsAlive())
        {
            Log.Error("Camera or image is null.", this);
            return;
        }

        Rect seen = InViewport(_image.Area.ScreenBounds);
        Rect view = _camera.Part;
        if (seen.Min.X >= view.Min.X && seen.Min.Y >= view.Min.Y && seen.Max.X < view.Max.X && seen.Max.Y < view.Max.Y)
            return;

        // For a picture past the left edge, from -0.25 to 0.75, the share is 0.75: the button gets
        // a quarter of the width and the mask three quarters. Once the right side is below 0, the
        // clamp gives 0.
        float sum = Math.Abs(seen.Min.X) + Math.Abs(seen.Max.X), visible = sum > 0 ? Math.Clamp(seen.Max.X / sum, 0, 1) : 0;
        Shape(_buttonAdd, (1 - visible) * _defScale, new Vector2((1 - visible) * _defPos, _buttonAdd.Spot.Y));
        Shape(_mask, visible * _defScale, new Vector2(-visible * _defPosMask, _buttonAdd.Spot.Y));
    }

    /// <summary>0 to 1 over the camera's picture.</summary>
    private Rect InViewport(Rect screen)
    {
        // On a screen 1000 wide, with a camera part that starts at 0.5 and is 0.5 wide, pixel 750
        // becomes (750 - 500) / 500 = 0.5.
        Vector2 size = _camera!.Part.Size * Device.Screen;
        return new Rect((screen.Min - _camera.Part.Min * Device.Screen) / size, screen.Size / size);
    }

    private static void Shape(Area area, float width, Vector2 spot)
    {
        // Size is changed by what the bounds lack, not set: bounds 80 wide that should be 60 take
        // 20 off it.
        area.Size += new Vector2(width, Height) - area.Bounds.Size;
        area.Spot = spot;
    }
}
