using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Game;

internal static class FingerPlaces
{
    /// <summary>Where a finger is in the world, for a camera of one's own or, without any, for the scene's.</summary>
    public static Vector2 SeenBy(this Pointer finger, Camera? camera) => camera.Alive()?.ToWorld(finger.Place) ?? finger.World;
}
