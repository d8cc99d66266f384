using System.Numerics;

namespace Leaflock.Game;

/// <summary>Where people stand among the goods: one at each place, so that they hide neither prices nor each other.</summary>
public sealed class StandingPlaces(params Vector2[] places)
{
    /// <summary>Whoever was put down this close to a place is in the way there.</summary>
    private const float Shoulders = 0.9f;

    /// <summary>The free one that is nearest to where somebody wants to go, or just there when all are taken.</summary>
    public Vector2 FindFree(LocationPerson person, Vector2 goal)
    {
        Vector2 best = goal;
        float least = float.MaxValue;
        foreach (Vector2 place in places)
            if (Vector2.Distance(place, goal) is var distance && distance < least && IsFree(place, person))
                (best, least) = (place, distance);
        return best;
    }

    private static bool IsFree(Vector2 place, LocationPerson person)
    {
        foreach (LocationPerson other in LocPersonsHolder.GetAll())
            if (other != person && other.IsAlive() && Vector2.Distance(place, GoalOf(other)) < Shoulders)
                return false;
        return true;
    }

    private static Vector2 GoalOf(LocationPerson person) =>
        person.Movement.NavMeshAgent is { HasPath: true, IsStopped: false } walker ? walker.Destination : person.Owner.Place;
}
