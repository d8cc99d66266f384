using System.Numerics;

namespace Leaflock.Game;

// Where a person stands: carried by the finger, put down, or part of a piece of furniture.
public sealed partial class LocationPerson
{
    /// <summary>Two people closer than this can't be told apart by a small finger.</summary>
    private const float ElbowRoom = 2;
    private const float HurriedPace = 1.5f;

    /// <summary>Seconds for the longest way through the house, and for being found there.</summary>
    private const float CallTimer = 30;

    /// <summary>Seconds until a small child has understood what a hand shows.</summary>
    private const float ShownTimer = 8;
    private static readonly Vector3 _baseScaleVector = new(0.3f);

    /// <summary>Where it left the floor for a seat. Down from a sofa leads to its front, not behind its back.</summary>
    private Vector2? _boardingPlace;

    private bool _isSeated;

    /// <summary>Where the player sent it, or the way out on which he put it down, until it goes anywhere else by itself.</summary>
    internal Vector2? SentTo { get; private set; }

    /// <summary>Where it stands, or will stand when it gets up.</summary>
    public Vector2 StandingPlace => _boardingPlace ?? Owner.Place;

    /// <summary>The top of the scene that it is in, even if another one has come before it.</summary>
    private SceneObject Room
    {
        get
        {
            SceneObject at = Owner;
            while (at.Parent is { } above)
                at = above;
            return at;
        }
    }

    private bool IsOnFloor => Stage.Current.Floor.Contains(Owner.Place);

    /// <summary>Leaves what it does, and doesn't go on to something else by itself before the player has seen it.</summary>
    public void ComeTo(Vector2 place)
    {
        TryAbortWish();
        Rest(CallTimer);
        Movement.MoveToBySpeedByNavmesh(place, HurriedPace);
    }

    /// <summary>Takes up nothing by itself: a hand shows it to the player.</summary>
    internal void Stay() => Rest(Math.Max(RestTimer, ShownTimer));

    /// <summary>A sofa carries it along and sorts it among its own cushions; none gives it back to the room.</summary>
    public void ChangeParentToActivityTransform(SceneObject? parent)
    {
        if (parent is not null && IsOnFloor)
            _boardingPlace = Owner.Place;
        _isSeated = parent is not null;
        Owner.SetParent(parent ?? Room);
        if (parent is not null)
        {
            TryUnregisterIsoSorting();
            _character.SetSortingOrder(0);
            return;
        }

        // Neither a thing that shrinks nor one that swings leaves its mark on it.
        Owner.LocalScale = _baseScaleVector;
        Owner.Angle = 0;
        TrySetupIsoSorting();
    }

    public void TryUnregisterIsoSorting()
    {
        if (_isoSorting is null)
            return;

        _isoSorting.TryUnregister();
        _isoSorting.Enabled = false;
    }

    public void TrySetupIsoSorting()
    {
        if (_isoSorting is not null && _isoSorting.TrySetup())
            _isoSorting.Enabled = true;
    }

    /// <summary>Whoever isn't on a thing stays as it is.</summary>
    internal void LeaveSeat()
    {
        if (!_isSeated)
            return;

        Cot?.RemoveBaby();
        _character.CharacterAnimations.ResetToIdleImmediate();
        StepDown();
        Busy = false;
    }

    /// <summary>Down from a seat, or out from behind a wall.</summary>
    public void StepOntoFloor()
    {
        if (!IsOnFloor)
            Movement.PlaceNavOnNearest(_boardingPlace ?? Owner.Place);
        _boardingPlace = null;
    }

    /// <summary>A free place beside a point; the floor's nearest border when there is none.</summary>
    public Vector2 FindClosestPointOnNavMeshByDistance(Vector2 point, float minDistance)
    {
        foreach (Vector2 side in FloorExtensions.Sides)
            if (IsClosestPerDistance(out Vector2 found, point + side * minDistance, point, minDistance))
                return found;

        return Stage.Current.Floor.ClosestEdge(point, out Vector2 edge, out _) ? edge : point;
    }

    public bool IsClosestPerDistance(out Vector2 found, Vector2 candidate, Vector2 start, float minDistance) =>
        Stage.Current.Floor.TryStepTo(candidate, start, minDistance, out found);

    private void HandleDragStart(MouseDrag drag)
    {
        // Some activities put down whom they lose; this one is in the player's hand.
        Vector2 hand = Owner.Place;
        _boardingPlace = null;
        TryAbortWish();
        Owner.Place = hand;
        Busy = true;
        StandStill();
        OnDragStarted?.Invoke(this);
    }

    private void HandleDragUpdate(MouseDrag drag) => OnDragUpdate?.Invoke(this);

    private void HandleDragEnd(MouseDrag drag, Collider[] hits)
    {
        WishDragZone? circle = WishDragController.Instance.Alive()?.CircleFor(this);
        WishExit? wayOut = circle is null ? WishExit.Under(this) : null;
        Movement.PlaceNavOnNearest(wayOut?.Owner.Place ?? Owner.Place);
        SentTo = wayOut is null ? null : Owner.Place;
        if (wayOut is null)
            StepAside();
        if (Movement.NavMeshAgent is { } agent)
        {
            agent.Enabled = true;

            // Furniture may stand between them.
            if (circle is not null && !agent.CanReach(circle.Owner.Place, new FloorPath()))
                Movement.PlaceNavOnNearest(circle.Owner.Place);
        }

        Busy = false;
        drag.SetEnableDisableDrag(false, isUseMouseUpEvents: false);
        OnDragEnded?.Invoke(this, hits);
    }

    private void HandleMovementStarted(Vector2 goal) => SentTo = null;

    private void StepAside()
    {
        foreach (LocationPerson other in LocPersonsHolder.GetAll())
        {
            if (!other.IsAlive() || !other.Owner.IsActive || other == this || Vector2.Distance(other.Owner.Place, Owner.Place) >= ElbowRoom)
                continue;

            Movement.PlaceNavOnNearest(FindClosestPointOnNavMeshByDistance(Owner.Place, ElbowRoom));
            return;
        }
    }
}
