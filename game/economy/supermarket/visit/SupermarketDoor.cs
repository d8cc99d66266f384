/*
 * Slides a door leaf between two places, slow at both ends; only x and y are used, z is dropped.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A leaf of the shop's doors.</summary>
public sealed class SupermarketDoor : Component
{
    /// <summary>
    /// SupermarketEntrance.Close waits this long before it swaps the doors.
    /// </summary>
    public const float TweenMoveDuration = 2;

    /// <summary>In the world.</summary>
    internal Vector3 _openPosition;
    internal Vector3 _closePosition;

    public void Open() => SlideTo(_openPosition);

    public void Close() => SlideTo(_closePosition);

    private void SlideTo(Vector3 place) => Owner.MoveTo(new Vector2(place.X, place.Y), TweenMoveDuration).Eased(Ease.QuadInOut);
}
