using System.Numerics;

namespace Leaflock.Game.Base;

/// <summary>The view that shows two objects at once.</summary>
internal readonly record struct Framing(Vector2 Middle, float Size)
{
    /// <summary>Who lies outside the given part of the screen counts as standing at its edge.</summary>
    public static Framing Of(Camera camera, SceneObject a, SceneObject b, Vector2 max, Vector2 min)
    {
        Vector2 first = camera.ToScreen(a.Position), second = camera.ToScreen(b.Position);
        first.X = Within(first.X, min.X, max.X);
        second.X = Within(second.X, min.X, max.X);
        float distance = Vector3.Distance(a.Position, b.Position);
        float size = distance / (2 * camera.Aspect);

        if (Math.Abs(first.X - second.X) < Math.Abs(first.Y - second.Y))
        {
            first.Y = Within(first.Y, min.Y, max.Y);
            second.Y = Within(second.Y, min.Y, max.Y);
            size = Math.Max(size, distance / 2);
        }

        return new Framing(camera.ToWorld((first + second) / 2), size);
    }

    private static float Within(float x, float min, float max) => Math.Max(min, Math.Min(max, x));
}
