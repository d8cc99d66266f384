/*
 * Reads the touches of the current stage's input anew on each call and keeps no state of its own.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The fingers on the window.</summary>
public static class TouchWrapper
{
    public static int TouchCount => Stage.Current.Input.Touches.Count;

    public static bool IsFingerDown => TouchCount > 0;

    /// <summary>
    /// Null while no finger is down, so callers must check before using it.
    /// </summary>
    public static WrappedTouch? Touch0 => IsFingerDown ? WrappedTouch.FromTouch(Stage.Current.Input.Touches[0]) : null;

    /// <summary>
    /// A new list on each read; a caller that needs it several times in a frame should keep it.
    /// </summary>
    public static List<WrappedTouch> Touches => [.. Stage.Current.Input.Touches.Select(WrappedTouch.FromTouch)];

    public static Vector2 AverageTouchPos
    {
        get
        {
            IReadOnlyList<Touch> touches = Stage.Current.Input.Touches;
            Vector2 sum = default;
            for (int i = 0; i < touches.Count; i++)
                sum += touches[i].Place;
            // Without fingers the sum is divided by 1, not 0, and the result is (0, 0).
            return sum / Math.Max(1, touches.Count);
        }
    }
}
