using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Of two idle people who stand in one place, one walks a step aside.</summary>
public sealed class CharacterIntersectionControl : Component
{
    private const float StartDelay = 0.1f;

    /// <summary>A way that is longer than the straight one by less than this is taken at once.</summary>
    private const float NearlyStraight = 1.25f;

    internal float _minimalDistanse = 0.5f;
    internal float _timeToStand = 0.75f;
    internal List<CharacterIntersection> _characterIntersection = [];
    private readonly FloorPath _path = new();

    protected override void OnFirstFrame() => this.Wait(StartDelay, Initialize);

    protected override void OnFrame()
    {
        foreach (CharacterIntersection record in _characterIntersection)
        {
            if (IsCharacterValid(record))
                continue;

            if (record.lastIntersection.IsAlive())
                UpdateLastIntersection(record);
            else
                CheckNewIntersection(record);
        }
    }

    public void Initialize() => _characterIntersection = [.. LocPersonsHolder.GetAll().Select(static person => new CharacterIntersection(person))];

    /// <summary>Despite its name: whether it is left out for now.</summary>
    public bool IsCharacterValid(CharacterIntersection? record) =>
        record is null || !record.locationPerson.IsAlive() || !record.locationPerson.Owner.IsActive
        || record.inMove || record.locationPerson.Busy || record.locationPerson.IsBusyMoving || record.locationPerson.Blocked;

    public void CheckNewIntersection(CharacterIntersection record)
    {
        foreach (CharacterIntersection other in _characterIntersection)
        {
            // Only one of the two has to go.
            if (other == record || !other.locationPerson.IsAlive() || !other.locationPerson.Owner.IsActive || other.lastIntersection == record.locationPerson
                || Vector3.Distance(other.position, record.position) >= _minimalDistanse)
                continue;

            record.lastIntersection = other.locationPerson;
            return;
        }
    }

    public void UpdateLastIntersection(CharacterIntersection record)
    {
        if (record.HaveIntersection(_minimalDistanse))
            record.ResetIntersection();
        else if (record.time >= _timeToStand)
            Run(MoveCharacterIntersection(record));
        else
            record.time += Clock.Delta;
    }

    public IEnumerator MoveCharacterIntersection(CharacterIntersection record)
    {
        LocationPerson person = record.locationPerson;
        if (person.Blocked)
            yield break;

        record.inMove = true;
        CharacterMovement movement = person.Character.CharacterMovement;
        movement.MoveToBySpeedByNavmesh(FindClosestPointOnNavMeshByDistanse(record, 2 * _minimalDistanse));

        // A finger or an activity may take it on the way; that walk isn't ours any more.
        yield return Wait.While(() => person.IsAlive() && !person.Busy && movement is { IsWalking: true, NavMeshAgent.IsStopped: false });
        record.ResetIntersection();
    }

    public Vector2 FindClosestPointOnNavMeshByDistanse(CharacterIntersection record, float distance)
    {
        Vector2 start = record.locationPerson.Owner.Place, best = start;
        float shortest = FloorExtensions.NoWay;
        foreach (Vector2 side in FloorExtensions.Sides)
        {
            if (!IsClosestPerDistanse(out Vector2 found, start + side * distance, start, distance))
                continue;

            float length = CalculatePathLength(record.navMeshAgent, found);
            if (length < NearlyStraight * distance)
                return found;
            if (length < shortest)
                (best, shortest) = (found, length);
        }

        return best;
    }

    public bool IsClosestPerDistanse(out Vector2 found, Vector2 candidate, Vector2 start, float distance) =>
        Stage.Current.Floor.TryStepTo(candidate, start, distance, out found);

    public float CalculatePathLength(Walker? agent, Vector2 target) => agent.LengthTo(target, _path);
}
