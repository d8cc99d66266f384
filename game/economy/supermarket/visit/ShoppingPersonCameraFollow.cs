/*
 * Keeps the family near the middle of the view while nothing blocks it. StartFollow begins one
 * coroutine, which hands one person per frame to FollowToCamera; that leaves them be, sends them
 * walking, or first sets them down closer. Goals are offsets around the middle, dealt from a
 * shuffled list, with _claimedPositions holding those already given out. A blocker doesn't end the
 * coroutine: it idles, and goes on by itself once the last blocker is gone.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The family walks along with the view, each to a place of its own around the middle.</summary>
public sealed class ShoppingPersonCameraFollow : BlockerMonoBase
{
    private const float SearchRadius = 100;
    private const float ShortestWay = 0.00001f;
    private const float Step = 0.1f;

    internal Camera? mainCamera;
    internal float _moveSpeed = 2;

    /// <summary>Who is farther away follows.</summary>
    internal float _maxDistanceToCameraPoint = 6;
    internal float _positionToFollowSize = 4;

    /// <summary>Who is farther away than this comes a part of the way unseen.</summary>
    internal float _distanseToTeleportation = 20;
    internal float _teloportationFixedScale = 0.85f;

    /// <summary>Without them they stop anywhere.</summary>
    internal StandingPlaces? _places;
    private readonly Wait _rest = Wait.Seconds(0.1f);
    private readonly List<Vector2> _claimedPositions = [];
    /// <summary>
    /// Multiplied by _positionToFollowSize: at 4, (0.5, -0.5) means (2, -2) from the middle.
    /// </summary>
    private readonly List<Vector2> _pointsCollection =
    [
        new(1, 0), new(-1, 0), new(0, 1), new(0, -1), new(0, 0), new(0.5f, 0), new(-0.5f, 0),
        new(0, 0.5f), new(0, -0.5f), new(0.5f, 0.5f), new(-0.5f, 0.5f), new(0.5f, -0.5f), new(-0.5f, -0.5f),
    ];
    private Routine? _followCoroutine;

    public static ShoppingPersonCameraFollow? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    protected override void OnFirstFrame()
    {
        mainCamera ??= Camera.Main;
        if (Blocked)
            return;

        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.Movement.PlaceNavOnNearest(person.Owner.Place);
        Shuffle();
    }

    public void StartFollow(SceneObject blocker)
    {
        // Must come before the check of Blocked below, or the caller's own blocker would prevent
        // the start. A coroutine that is still going isn't started twice.
        RemoveBlocker(blocker, "no");
        if (!LocPersonsHolder.Instance.IsAlive())
            Log.Write(" StartFollow :: _persons == null", this);
        else if (!Blocked && _followCoroutine is not { IsGoing: true })
            _followCoroutine = Run(IeFollowUpdate());
    }

    /// <summary>Everybody stands still until the last blocker is gone.</summary>
    public void StopFollow(SceneObject blocker, string reason)
    {
        // The blocker only keeps new walks from being ordered; those already under way have to be
        // stopped here.
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.Movement.StopMovement();
        AddBlocker(blocker, reason);
    }

    /// <summary>Each place once, in any order.</summary>
    public Vector2 GetRandomVector()
    {
        foreach (Vector2 point in _pointsCollection)
        {
            if (_claimedPositions.Contains(point))
                continue;

            _claimedPositions.Add(point);
            return point;
        }

        // With all thirteen claimed, the fourteenth call shuffles for a new round and gives (0,
        // 0), the middle, without claiming it.
        Shuffle();
        return default;
    }

    public void FollowToCamera(LocationPerson? person)
    {
        if (Blocked || !person.IsAlive() || person.Busy)
            return;

        Vector2 middle = mainCamera!.Owner.Place, place = person.Owner.Place;
        float distance = Vector2.Distance(place, middle);
        // With the limits 6 and 20, somebody 5 away stays, at 10 walks unless already walking, and
        // at 30 is moved closer, walking or not. If no floor is found there, the walk below is
        // tried instead.
        if (distance > _distanseToTeleportation && TryComeCloser(person, middle, middle - place, distance))
            return;
        if (distance > _maxDistanceToCameraPoint && !person.Movement.IsOnItsWay)
            TryMoveToPoint(person, middle);
    }

    private static bool TryToGetPointOnNavMesh(Vector2 point, out Vector2 found) => Stage.Current.Floor.Nearest(point, SearchRadius, out found);

    private IEnumerator IeFollowUpdate()
    {
        while (true)
        {
            // Rests before the check, since continue comes back here: without this yield a blocked
            // loop would never give the frame back.
            yield return _rest;
            if (Blocked || !mainCamera.IsAlive())
                continue;

            List<LocationPerson> people = LocPersonsHolder.GetAll();
            // Counted anew at each step, because people may come or go during the yield; a foreach
            // would throw if its list changed meanwhile.
            for (int i = 0; i < people.Count; i++)
            {
                FollowToCamera(people[i]);
                yield return Wait.EndOfFrame;
            }
        }
    }

    private bool TryComeCloser(LocationPerson person, Vector2 middle, Vector2 way, float distance)
    {
        // Dividing by the distance gives a length of 1; the limit avoids dividing by zero. From
        // (30, 0) to a middle at (0, 0) the direction is (-1, 0), and the new place (17, 0), on
        // the side the person came from.
        Vector2 direction = distance > ShortestWay ? way / distance : default;
        if (!TryToGetPointOnNavMesh(middle - direction * _distanseToTeleportation * _teloportationFixedScale, out Vector2 closer))
            return false;

        // Stopped first, since TryMoveToPoint may order no new walk and the old one shouldn't go
        // on from the new place.
        person.Movement.StopMovement();
        person.Movement.PlaceNavOnNearest(closer);
        TryMoveToPoint(person, middle);
        return true;
    }

    private void TryMoveToPoint(LocationPerson person, Vector2 middle)
    {
        if (!TryToGetPointOnNavMesh(middle + GetRandomVector() * _positionToFollowSize, out Vector2 goal))
            return;

        // At the end of the aisle the nearest free place may be its own.
        goal = _places?.FindFree(person, goal) ?? goal;
        // A goal within a tenth isn't worth a walk.
        if (Vector2.Distance(goal, person.Owner.Place) > Step)
            person.Movement.MoveToBySpeedByNavmesh(goal, _moveSpeed);
    }

    private void Shuffle()
    {
        Utils.ShuffleThis(_pointsCollection);
        _claimedPositions.Clear();
    }
}
