using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Who has nothing to do stands beside those who are busy, not before or behind them: a small finger has to find both faces.
/// </summary>
public sealed class RoomForFaces : Component
{
    private const float LongestWay = 2.5f;

    /// <summary>Half a face and half a body.</summary>
    private const float Shoulders = 0.55f;

    /// <summary>From the neck.</summary>
    private const float Chin = 0.05f, Hair = 0.7f;

    /// <summary>To the left or right, or along the walls; the nearest first.</summary>
    private static readonly Vector2[] _steps =
        [new(0.8f, 0), new(-0.8f, 0), new(0.9f, -0.45f), new(-0.9f, -0.45f), new(1.2f, 0), new(-1.2f, 0), new(0.9f, 0.45f), new(-0.9f, 0.45f), new(1.7f, -0.85f), new(-1.7f, -0.85f)];
    private readonly Wait _rest = Wait.Seconds(0.8f);
    private readonly FloorPath _path = new();
    private readonly HashSet<LocationPerson> _inTheWay = [];

    protected override void OnFirstFrame() => Run(IeWatch());

    private IEnumerator IeWatch()
    {
        while (true)
        {
            yield return _rest;
            foreach (LocationPerson person in LocPersonsHolder.GetAll())
                Watch(person);
        }
    }

    /// <summary>Whoever was only passed by is free again the next time.</summary>
    private void Watch(LocationPerson person)
    {
        bool wasInTheWay = _inTheWay.Remove(person);
        if (!IsWaiting(person) || IsClear(person, person.Owner.Place))
            return;

        if (!wasInTheWay)
            _inTheWay.Add(person);
        else if (TryFindPlace(person, out Vector2 free))
            person.Movement.MoveToBySpeedByNavmesh(free);
    }

    internal static bool IsWaiting(LocationPerson person) =>
        person.IsAlive() && person is { Busy: false, IsBusyMoving: false, Blocked: false, CurrentWish: null, Owner.IsActive: true }
        && person.Movement.NavMeshAgent is { IsOnFloor: true } walker && (walker.IsStopped || !walker.HasPath);

    private bool TryFindPlace(LocationPerson person, out Vector2 free)
    {
        Vector2 start = person.Owner.Place;
        foreach (Vector2 step in _steps)
        {
            free = start + step;
            if (Stage.Current.Floor.Contains(free) && IsClear(person, free) && !WishExit.LeadsOut(free)
                && person.Movement.NavMeshAgent.LengthTo(free, _path) < LongestWay)
                return true;
        }

        free = start;
        return false;
    }

    private static bool IsClear(LocationPerson person, Vector2 place)
    {
        foreach (LocationPerson other in LocPersonsHolder.GetAll())
            if (other != person && other.IsAlive() && other is { Busy: true, CurrentWish: not null, Owner.IsActive: true } && Cover(person, place, other))
                return false;
        return true;
    }

    /// <summary>The one that stands farther down the picture is drawn before the other's face.</summary>
    private static bool Cover(LocationPerson person, Vector2 place, LocationPerson busy)
    {
        Vector2 neck = NeckOf(person) - person.Owner.Place + place, busyNeck = NeckOf(busy);
        return Math.Abs(neck.X - busyNeck.X) < Shoulders
            && (place.Y < busy.StandingPlace.Y ? Hides(place, neck, busyNeck) : Hides(busy.Owner.Place, busyNeck, neck));
    }

    private static bool Hides(Vector2 feet, Vector2 neck, Vector2 face) => face.Y + Hair > feet.Y && face.Y + Chin < neck.Y + Hair;

    private static Vector2 NeckOf(LocationPerson person) => person.Character.BoneFollowerHolder!.HeadBoneFollower.Owner.Place;
}
