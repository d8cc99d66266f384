using System.Numerics;

namespace Leaflock.Game;

/// <summary>The middle of a room, for whoever wants to know which one the player looks at.</summary>
public sealed class PositionsRoomType
{
    /// <summary>Far less than what lies between the places of two views.</summary>
    private const float Little = 0.001f;

    internal RoomType roomType;
    internal SceneObject transform = null!;

    /// <summary>From the camera, kept by whoever asks.</summary>
    internal float distance;

    /// <summary>The room that is shown now.</summary>
    internal bool isEnable;

    /// <summary>Where the view comes to rest for whoever pushes it to the room: a wide one doesn't reach the middle of those at the edge.</summary>
    internal Vector2 ViewPlace
    {
        get
        {
            Vector3 middle = transform.Position, place = CameraObserve.Instance.Alive()?.GetClampToBoundaries(middle, includeMargin: true) ?? middle;
            return new Vector2(place.X, place.Y);
        }
    }

    /// <summary>From far away the view stops at the same place for several rooms: there the nearer middle decides.</summary>
    internal void Measure(Camera camera)
    {
        Vector2 view = camera.Owner.Place;
        distance = Vector2.Distance(view, ViewPlace) + Little * Vector2.Distance(view, transform.Place);
    }
}
