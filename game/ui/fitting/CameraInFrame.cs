using System.Numerics;

namespace Leaflock.Game;

/// <summary>A picture that needs its width: where the window is higher than wide, it hangs in a frame on a wall.</summary>
public sealed class CameraInFrame : Component
{
    /// <summary>Width by height.</summary>
    private const float Narrowest = 4 / 3f;

    private const float RimWidth = 14;

    /// <summary>All that is seen round the picture.</summary>
    internal SceneObject _wall = null!;
    internal Area _above = null!, _below = null!, _rim = null!;
    private Camera _camera = null!;

    protected override void OnInitialized()
    {
        _camera = Owner.Get<Camera>()!;
        Fit();
    }

    protected override void OnFrame() => Fit();

    private void Fit()
    {
        float high = Math.Min(1, Device.Screen.X / Math.Max(1, Device.Screen.Y) / Narrowest), edge = (1 - high) / 2;
        _wall.Active = edge > 0;
        if (_camera.Part.Height == high)
            return;

        _camera.Part = new Rect(0, edge, 1, high);
        Span(_above, 1 - edge, 1);
        Span(_below, 0, edge);
        Span(_rim, edge, 1 - edge);
        _rim.Size = new Vector2(2 * RimWidth);
    }

    private static void Span(Area area, float from, float to) =>
        (area.AnchorMin, area.AnchorMax, area.Size) = (new Vector2(0, from), new Vector2(1, to), default);
}
