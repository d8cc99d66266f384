using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Brings together places in the world and in interfaces over its picture, which count in pixels of their own: a hand
/// may point from a panel into a room.
/// </summary>
public static class InterfacePlaces
{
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

    private static Canvas? CanvasOverPicture(this SceneObject thing)
    {
        Canvas? top = null;
        for (SceneObject? at = thing; at is not null; at = at.Parent)
            top = at.Get<Canvas>() ?? top;
        return top is { InWorld: false } ? top : null;
    }
}
