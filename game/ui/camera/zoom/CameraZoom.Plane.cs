/*
 * Casts rays from screen points onto the world's plane and derives from them how far the camera
 * may travel. RayThrough builds a ray for either kind of camera, GetIntersectionPoint follows it
 * to the plane, and PlanePointAt joins the two. ComputeCamBoundaries uses these points to fill
 * CamPosMin and CamPosMax, which GetClampToBoundaries then applies. The limits hold only for the
 * present size and direction of the view, so they must be computed again when either changes.
 */
using System.Numerics;

namespace Leaflock.Game;

// Where the camera's rays meet the plane of the world, and how far the camera may go over it.
public sealed partial class CameraZoom
{
    private Plane refPlaneXY = new(new Vector3(0, 0, -1), 0);
    private Plane refPlaneXZ = new(new Vector3(0, 1, 0), 0);

    public Plane RefPlane => cameraAxes == CameraPlaneAxes.XZ_TOP_DOWN ? refPlaneXZ : refPlaneXY;

    /// <summary>
    /// The first three rows of the world matrix are the camera's axes; Unit takes the scale out of
    /// them.
    /// </summary>
    private Vector3 Right => CameraMath.Unit(new Vector3(Owner.World.M11, Owner.World.M12, Owner.World.M13));
    private Vector3 Up => CameraMath.Unit(new Vector3(Owner.World.M21, Owner.World.M22, Owner.World.M23));
    private Vector3 Forward => CameraMath.Unit(new Vector3(Owner.World.M31, Owner.World.M32, Owner.World.M33));

    public Vector3 GetIntersectionPoint((Vector3 Origin, Vector3 Direction) ray)
    {
        const string Fault = "Failed to compute intersection between camera ray and reference plane. Make sure the camera Axes are set up correctly.";
        Plane plane = RefPlane;
        float slant = Vector3.Dot(plane.Normal, ray.Direction);
        // A ray along the plane never meets it, and dividing by the slant would give infinity. The
        // caller gets the ray's origin instead.
        if (CameraMath.Same(slant, 0))
        {
            Log.Error(Fault, this);
            return ray.Origin;
        }

        // Solves Normal · (Origin + t * Direction) + D = 0 for t. From z = -10, looking along +z
        // at the plane z = 0, this is -10 / -1 = 10. A plane behind the camera is logged, yet the
        // point is still returned.
        float distance = (-Vector3.Dot(plane.Normal, ray.Origin) - plane.D) / slant;
        if (distance <= 0)
            Log.Error(Fault, this);
        return ray.Origin + ray.Direction * distance;
    }

    public Vector3 GetClampToBoundaries(Vector3 position, bool includeMargin = false)
    {
        // The margin makes the allowed area smaller on each side. Widen keeps the limits at least
        // two margins apart, so that they don't cross here.
        float margin = includeMargin ? camOverdragMargin : 0;
        position.X = Within(position.X, CamPosMin.X + margin, CamPosMax.X - margin);
        if (cameraAxes == CameraPlaneAxes.XZ_TOP_DOWN)
            position.Z = Within(position.Z, CamPosMin.Y + margin, CamPosMax.Y - margin);
        else
            position.Y = Within(position.Y, CamPosMin.Y + margin, CamPosMax.Y - margin);
        return position;
    }

    public Vector3 UnprojectVector2(Vector2 point, float offset = 0) =>
        cameraAxes == CameraPlaneAxes.XZ_TOP_DOWN ? new Vector3(point.X, offset, point.Y) : new Vector3(point, offset);

    /// <summary>
    /// Math.Clamp throws when min is above max; crossed limits give their middle instead.
    /// </summary>
    private static float Within(float x, float min, float max) => min > max ? (min + max) / 2 : Math.Clamp(x, min, max);

    private void SetPlanes()
    {
        // The signs differ because the normals do, -z here and +y below: an offset of 2 puts the
        // planes at z = 2 and y = 2.
        refPlaneXY.D = groundLevelOffset;
        refPlaneXZ.D = -groundLevelOffset;
    }

    /// <summary>
    /// Gives the text of the fault, or null. Only a view straight down or straight along +z can be
    /// judged; a slanted one passes.
    /// </summary>
    private string? CheckAxes()
    {
        if (SameDirection(Forward, -Vector3.UnitY) && cameraAxes != CameraPlaneAxes.XZ_TOP_DOWN)
            return "Camera is pointing down but the cameraAxes is not set to TOP_DOWN. Make sure to set the cameraAxes variable properly.";
        if (SameDirection(Forward, Vector3.UnitZ) && cameraAxes != CameraPlaneAxes.XY_2D_SIDESCROLL)
            return "Camera is pointing sidewards but the cameraAxes is not set to 2D_SIDESCROLL. Make sure to set the cameraAxes variable properly.";
        return null;
    }

    private static bool SameDirection(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-10f;

    private void ComputeCamBoundaries()
    {
        Vector2 screen = Device.Screen, middle = screen / 2;
        // The foot of the camera, straight along the plane's normal, so that its place compares
        // with the edges of the view on the plane.
        Vector2 camera = Flat(GetIntersectionPoint((Owner.Position, -CameraMath.Unit(RefPlane.Normal))));
        Vector2 right = Flat(PlanePointAt(middle with { X = screen.X })), left = Flat(PlanePointAt(middle with { X = 0 }));
        Vector2 top = Flat(PlanePointAt(middle with { Y = screen.Y })), bottom = Flat(PlanePointAt(middle with { Y = 0 }));

        // The edge's distance from the camera is kept off the boundary. With the camera at 0, the
        // left edge at -8 and a boundary of -1000, the camera may go to -992, where the view just
        // touches the boundary.
        Vector2 min = camera - Vector2.Min(Vector2.Min(right, left), Vector2.Min(top, bottom)) + boundaryMin;
        Vector2 max = camera - Vector2.Max(Vector2.Max(right, left), Vector2.Max(top, bottom)) + boundaryMax;
        (min.X, max.X) = Widen(min.X, max.X);
        (min.Y, max.Y) = Widen(min.Y, max.Y);
        (CamPosMin, CamPosMax) = (min, max);
    }

    /// <summary>
    /// Limits closer than two margins are replaced by a range of just that width about their
    /// middle: with a margin of 5, -2 to 2 becomes -5 to 5.
    /// </summary>
    private (float Min, float Max) Widen(float min, float max)
    {
        float middle = (min + max) / 2;
        return max - min < 2 * camOverdragMargin ? (middle - camOverdragMargin, middle + camOverdragMargin) : (min, max);
    }

    private Vector2 Flat(Vector3 point) => cameraAxes == CameraPlaneAxes.XZ_TOP_DOWN ? new Vector2(point.X, point.Z) : new Vector2(point.X, point.Y);

    private Vector3 PlanePointAt(Vector2 screen) => GetIntersectionPoint(RayThrough(screen));

    private (Vector3 Origin, Vector3 Direction) RayThrough(Vector2 screen)
    {
        // From pixels to -1 to 1, with X stretched by the aspect: the right edge at half height
        // gives (1.78, 0) on a 16:9 screen.
        Vector2 away = (screen / Device.Screen * 2 - Vector2.One) * new Vector2(Cam.Aspect, 1);
        // Without a lens the rays are parallel and start at different places; with one they share
        // the camera's place and spread in direction.
        if (Cam.Lens <= 0)
            return (Owner.Position + Cam.Size * (away.X * Right + away.Y * Up), Forward);

        Vector2 slant = away * MathF.Tan(float.DegreesToRadians(Cam.Lens / 2));
        return (Owner.Position, CameraMath.Unit(Forward + slant.X * Right + slant.Y * Up));
    }
}
