/*
 * Works out the visible rectangle from the camera's position, Size and Aspect, without regard to
 * any turn of the camera. The properties look the camera up again on each read and throw when
 * there is none, while FindCamera returns null instead.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The edges of the picture in world units.</summary>
public static class GetScreen
{
    public static float left => MinWorld(Found).X;
    public static float right => MaxWorld(Found).X;
    public static float bottom => MinWorld(Found).Y;
    public static float top => MaxWorld(Found).Y;
    /// <summary>
    /// Size is half the height: Size 5 with Aspect 1.6 gives a height of 10 and a width of 16.
    /// </summary>
    public static float width => Found.Size * Found.Aspect * 2;
    public static float height => Found.Size * 2;

    private static Camera Found => FindCamera() ?? throw new InvalidOperationException("The scene has no camera");

    /// <summary>The one marked as the main one, else the one of that name, else any.</summary>
    public static Camera? FindCamera()
    {
        List<Camera> all = Stage.Current.FindAll<Camera>();
        return all.Find(static c => c.Owner.Tag == "MainCamera") ?? all.Find(static c => c.Owner.Name == "Main Camera") ?? all.FirstOrDefault();
    }

    public static Vector3 MinWorld(Camera camera) => camera.Owner.Position - HalfView(camera);

    public static Vector3 MaxWorld(Camera camera) => camera.Owner.Position + HalfView(camera);

    public static Vector2 ScreenToWorldPoint(Vector2 point) => Found.ToWorld(point);

    public static Vector2 WorldToScreenPoint(Vector2 point) => Found.ToScreen(point);

    /// <summary>
    /// Z is 0, so both corners keep the camera's own Z.
    /// </summary>
    private static Vector3 HalfView(Camera camera) => new(camera.Size * camera.Aspect, camera.Size, 0);
}
