/*
 * Turns a touch into a world position and returns the first T found on the owners of the colliders
 * there, or null without a camera or a match.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Finds what lies under a finger.</summary>
public sealed class InputRaycaster(Camera? renderCamera)
{
    private const int MostHits = 10;

    private readonly Camera? _renderCamera = renderCamera;
    private readonly List<Collider> _hits = [];

    /// <summary>The topmost one, in pixels of the window.</summary>
    public T? RaycastTouchPosition<T>(Vector2 touchPosition) where T : class
    {
        if (_renderCamera is null)
            return null;

        Stage.Current.Physics.At(_renderCamera.ToWorld(touchPosition), _hits);
        // Of twelve hits the last two are not asked.
        for (int i = 0; i < Math.Min(MostHits, _hits.Count); i++)
            if (_hits[i].Owner.Get<T>() is { } found)
                return found;
        return null;
    }
}
