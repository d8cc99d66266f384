using System.Numerics;

namespace Leaflock.Game.Kelmo_Tutorials;

public enum PathType { Linear, CatmullRom }

/// <summary>A gesture along several points.</summary>
public abstract class PathGesture<T> : TutorialPrimitive<T> where T : PathGesture<T>
{
    private readonly Vector2[] _points;

    protected PathGesture(Vector2[] points, float duration, PathType pathType)
    {
        _points = points;
        this.duration = duration;
        this.pathType = pathType;
    }

    protected PathType pathType { get; set; }

    protected static Vector2[] PlacesOf(IEnumerable<SceneObject> targets) => [.. targets.Select(static target => target.PlaceInPicture())];

    protected override void DefineAnimation() => finger.PutAt(_points[0]);

    protected Tween FollowPath() =>
        finger.Owner.MoveAlong([.. _points.Skip(1).Select(point => finger.Owner.FromPicture(point))], duration, pathType == PathType.CatmullRom,
            passed: _ => StartCallbacks(onWaypointChangeCallbacks));
}
