using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where somebody was sent, and the wait for its arrival.</summary>
public sealed class WaypointWishData
{
    internal WishDragZone WishDragZone = null!;
    internal Routine? Waiting;
}

/// <summary>Somebody who was sent to a place beside a circle takes up what waits there, if it gets to that very place.</summary>
public sealed class WishWaypointLauncher : MonoSingleton<WishWaypointLauncher>
{
    private readonly Dictionary<CharacterType, WaypointWishData> _wishMapping = [];

    public void LaunchWithByWaypointClick(LocationPerson person, WishDragZone zone, Vector2 clickPoint, float thresholdDistance)
    {
        if (_wishMapping.TryGetValue(GetCharacterType(person), out WaypointWishData? last))
            Stop(last.Waiting);

        WaypointWishData goal = _wishMapping[GetCharacterType(person)] = new() { WishDragZone = zone };
        goal.Waiting = Run(IeArrive(person, clickPoint, thresholdDistance));
    }

    public void LaunchWish(LocationPerson person)
    {
        if (GetDragZone(person) is not { } zone)
            return;

        _wishMapping.Remove(GetCharacterType(person));
        WishDragController.Instance.Alive()?.TryLaunchWish(zone, person);
    }

    public WishDragZone? GetDragZone(LocationPerson person) => _wishMapping.GetValueOrDefault(GetCharacterType(person))?.WishDragZone;

    public CharacterType GetCharacterType(LocationPerson person) => person.Character.CharacterType;

    public bool CheckDistanceToLaunch(Vector2 position, Vector2 clickPoint, float thresholdDistance) =>
        Vector2.Distance(position, clickPoint) < thresholdDistance;

    private IEnumerator IeArrive(LocationPerson person, Vector2 clickPoint, float thresholdDistance)
    {
        yield return Wait.While(() => person.IsAlive() && person.Movement.IsWalking);

        // On the way it may have found something else to do.
        if (person.IsAlive() && !person.Busy && CheckDistanceToLaunch(person.Owner.Place, clickPoint, thresholdDistance))
            LaunchWish(person);
    }
}
