using System.Numerics;

namespace Leaflock.Game.Kelmo_Tutorials;

public enum PathType { Linear, CatmullRom }

/// <summary>A gesture along several points: it takes hold where the first is at that moment, and ends where the last is by then.</summary>
public abstract class PathGesture<T>(Aim[] stops, PathType pathType) : TutorialPrimitive<T> where T : PathGesture<T>
{
    /// <summary>Of a way that can be walked.</summary>
    private const float LeastLength = 0.01f;

    private Route _route = null!;
    private float _share;

    protected PathType pathType { get; set; } = pathType;

    protected override void DefineAnimation()
    {
        _route = new Route(stops.Length, pathType == PathType.CatmullRom, _ => StartCallbacks(onWaypointChangeCallbacks));
        _share = 0;
        finger.Follow(FindPlace);
    }

    /// <summary>Counted in its length, as it may go by speed.</summary>
    protected Tween FollowPath()
    {
        float length = Math.Max(_route.Length, LeastLength);
        return finger.Owner.Value(() => _share * length, walked => _share = walked / length, length, duration);
    }

    private Vector2 FindPlace()
    {
        // Once it holds the thing it doesn't let itself be led back.
        for (int i = _share > 0 ? 1 : 0; i < stops.Length; i++)
            _route.Stops[i] = stops[i].Place;
        _route.Lay();
        return _route.At(_share * _route.Length);
    }
}
