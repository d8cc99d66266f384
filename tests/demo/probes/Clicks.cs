/*
 * Reads presses from the stage's list of touches for code that polls each frame. Began and IsHeld
 * both look the button up through Find, which matches it against the touch's finger number, then
 * turn the touch's place into world coordinates with the main camera.
 */
using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Clicks into the world, not on a button. The second finger stands for a mouse's other button.</summary>
internal static class Clicks
{
    public const int Primary = 0, Secondary = 1;

    /// <summary>In this very frame.</summary>
    public static bool Began(int button, out Vector2 place)
    {
        bool isNew = Find(button, out Touch touch) && touch.Phase == TouchPhase.Began && !Stage.Current.Input.IsOverInterface(touch.Place);
        // Without a main camera the answer can still be true while the place is (0, 0).
        place = isNew && Camera.Main is { } camera ? camera.ToWorld(touch.Place) : default;
        return isNew;
    }

    public static bool IsHeld(int button, out Vector2 place)
    {
        bool isHeld = Find(button, out Touch touch) && !touch.IsOver;
        place = isHeld && Camera.Main is { } camera ? camera.ToWorld(touch.Place) : default;
        return isHeld;
    }

    private static bool Find(int button, out Touch found)
    {
        IReadOnlyList<Touch> touches = Stage.Current.Input.Touches;
        for (int i = 0; i < touches.Count; i++)
        {
            found = touches[i];
            if (found.Finger == button)
                return true;
        }

        found = default;
        return false;
    }
}
