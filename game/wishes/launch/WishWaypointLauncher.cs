using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody who was sent to a place next to an activity takes it up on arrival. Not built yet: it only logs the way.</summary>
public sealed class WishWaypointLauncher : MonoSingleton<WishWaypointLauncher>
{
    public void LaunchWithByWaypointClick(LocationPerson person, WishDragZone zone, Vector2 clickPoint, float thresholdDistance) =>
        Log.Write($"{person.Owner.Name} walks to {zone.Owner.Name}", this);
}
