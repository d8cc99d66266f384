using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Brings together places in the world and in interfaces over its picture, which count in pixels of their own: a hand
/// may point from a panel into a room.
/// </summary>
public static class InterfacePlaces
{
    /// <summary>What a small finger needs from the edge of the window, in parts of its shorter side.</summary>
    private const float FromEdge = 0.05f;

    /// <summary>Where the camera shows something, whether it stands in the world or in an interface.</summary>
    public static Vector2 PlaceInPicture(this SceneObject thing, Vector2 local = default)
    {
        Vector2 place = thing.ToWorld(local);
        if (thing.CanvasOverPicture() is not { } canvas)
            return place;

        Vector2 screen = canvas.ToScreen(canvas.Owner.ToLocal(place));
        return Camera.Main?.ToWorld(screen) ?? screen;
    }

    /// <summary>The same place of the world as something beside this thing would have it.</summary>
    public static Vector2 FromPicture(this SceneObject thing, Vector2 place)
    {
        if (thing.CanvasOverPicture() is not { } canvas)
            return place;

        return canvas.Owner.ToWorld(canvas.FromScreen(Camera.Main?.ToScreen(place) ?? place));
    }

    /// <summary>Whether a finger can tap what is seen at this place of the window: no button lies over it, nor the edge.</summary>
    public static bool IsInReach(Vector2 screen)
    {
        Vector2 size = Stage.Current.Device.Screen, fromEdge = Vector2.Min(screen, size - screen);
        return Math.Min(fromEdge.X, fromEdge.Y) >= FromEdge * Math.Min(size.X, size.Y) && !Stage.Current.Input.IsOverInterface(screen);
    }

    /// <summary>Whether a finger can tap this thing. A small button may lie at the very edge.</summary>
    public static bool IsReachable([NotNullWhen(true)] this SceneObject? thing)
    {
        if (!thing.IsAlive() || !thing.IsActive || Camera.Main is not { } camera)
            return false;
        if (thing.Get<Area>() is not { } area)
            return IsInReach(camera.ToScreen(thing.Place));

        // A panel that was pushed out of the window still lies there.
        Vector2 middle = area.ScreenBounds.Center;
        if (!new Rect(default, Device.Screen).Contains(middle))
            return false;

        for (SceneObject? top = Stage.Current.Interfaces.At(middle)?.Owner; top is not null; top = top.Parent)
            if (top == thing)
                return true;
        return false;
    }

    private static Canvas? CanvasOverPicture(this SceneObject thing)
    {
        Canvas? top = null;
        for (SceneObject? at = thing; at is not null; at = at.Parent)
            top = at.Get<Canvas>() ?? top;
        return top is { InWorld: false } ? top : null;
    }
}
