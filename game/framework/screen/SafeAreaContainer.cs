/*
 * Fits an interface rectangle to the safe area by setting its anchors as shares of the screen. The
 * component checks on each frame and passes changes on to the static Refresh, which can also be
 * used without a component. The static edges give the same area in world units and need a camera
 * in the scene, since GetScreen throws without one.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Keeps a part of the interface clear of notches and bars.</summary>
public class SafeAreaContainer : Component
{
    internal bool ignoreX;
    internal bool ignoreY;
    private Area? container;
    private Rect lastSafeArea;

    public static Rect SafeArea => Device.SafeArea;
    public static Vector2 MinSafeAreaWorld => GetScreen.ScreenToWorldPoint(SafeArea.Min);
    public static Vector2 MaxSafeAreaWorld => GetScreen.ScreenToWorldPoint(SafeArea.Max);
    public static Vector2 CenterSafeAreaWorld => GetScreen.ScreenToWorldPoint(SafeArea.Center);
    public static float left => MinSafeAreaWorld.X;
    public static float bottom => MinSafeAreaWorld.Y;
    public static float right => MaxSafeAreaWorld.X;
    public static float top => MaxSafeAreaWorld.Y;

    public static void Refresh(Area rect, bool IgnoreX, bool IgnoreY) => Refresh(SafeArea, rect, IgnoreX, IgnoreY);

    public static void Refresh(Rect safeArea, Area rect, bool IgnoreX, bool IgnoreY)
    {
        Vector2 screen = Device.Screen;
        if (screen.X < 1 || screen.Y < 1)
        {
            // At the very start the window may not know its size yet.
            NextFrameCall.Add(() => Refresh(rect, IgnoreX, IgnoreY));
            return;
        }

        // On a screen 2000 high, a safe area from 100 with height 1800 gives anchors 0.05 and
        // 0.95. An ignored axis spans the whole screen, from 0 to 1.
        Vector2 min = new(IgnoreX ? 0 : safeArea.Min.X, IgnoreY ? 0 : safeArea.Min.Y);
        Vector2 size = new(IgnoreX ? screen.X : safeArea.Width, IgnoreY ? screen.Y : safeArea.Height);
        rect.AnchorMin = min / screen;
        rect.AnchorMax = (min + size) / screen;
    }

    public void Refresh()
    {
        // Comparing with the last area keeps the per-frame call cheap. ignoreX and ignoreY are
        // therefore read only when the area changes.
        if (container is null || SafeArea == lastSafeArea)
            return;

        lastSafeArea = SafeArea;
        Refresh(lastSafeArea, container, ignoreX, ignoreY);
    }

    protected override void OnInitialized()
    {
        container = Owner.Get<Area>();
        if (container is null)
            Log.Error("Cannot apply safe area - no RectTransform found on " + Owner.Name);
        Refresh();
    }

    protected override void OnFrame() => Refresh();
}
