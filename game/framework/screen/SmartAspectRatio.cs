using System.Numerics;

namespace Leaflock.Game;

/// <summary>Fits the camera once to screens that are longer or shorter than the one the scene was laid out for.</summary>
public class SmartAspectRatio : Component
{
    /// <param name="type">0 keeps the height, 2 keeps the width, 1 lies halfway.</param>
    public readonly record struct Aspect(int x, int y, float type)
    {
        internal float Ratio => (y == 0 ? int.MinValue : (int)((float)x / y * 100)) / 100f;
    }

    internal int defaultAspectX = 16;
    internal int defaultAspectY = 9;

    /// <summary>From the longest to the shortest.</summary>
    internal Aspect[] aspects =
    [
        new(13, 6, 1), new(37, 18, 1), new(18, 9, 1), new(16, 9, 0), new(17, 10, 2), new(16, 10, 2), new(3, 2, 1), new(4, 3, 1),
    ];

    /// <summary>Others read the camera's size when they are created.</summary>
    protected override int CreationOrder => -50;

    public static float SizeForAspect(float size, float aspect, float fraction, float defaultAspect) =>
        size * defaultAspect / ((defaultAspect - aspect) * (1 - fraction / 2) + aspect);

    protected override void OnInitialized()
    {
        Vector2 screen = Device.Screen;
        bool isLandscape = screen.Y < screen.X;
        float usual = isLandscape ? (float)defaultAspectX / defaultAspectY : (float)defaultAspectY / defaultAspectX;
        float ratio = isLandscape ? screen.X / screen.Y : screen.Y / screen.X;
        if (IsNear(usual, ratio))
            return;

        float rounded = MathF.Round(ratio * 100) / 100;
        foreach (Aspect aspect in aspects)
        {
            if (rounded <= aspect.Ratio && !IsNear(rounded, aspect.Ratio))
                continue;

            if (aspect.type != 0 && Owner.Get<Camera>() is { } camera)
                camera.Size = SizeForAspect(camera.Size, camera.Aspect, aspect.type, usual);
            break;
        }

        Destroy();
    }

    private static bool IsNear(float a, float b) => Math.Abs(a - b) < 1e-6f * Math.Max(Math.Abs(a), Math.Abs(b));
}
