using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person walks along a way, and is free at its end.</summary>
public sealed class WishWalkByWay : WishBase
{
    internal WayPath _wayPath = null!;

    /// <summary>Begins at the way's first point, wherever the person was.</summary>
    internal bool _immediateMoveOnStart;

    protected override void StartWishLogic()
    {
        LocationPerson person = LocationPerson!;
        Vector2[] way = _wayPath.GetPositions();
        if (_immediateMoveOnStart)
            person.Owner.Place = way.Length > 0 ? way[0] : default;
        person.Movement.MoveByPathBySpeed(way, speed: 1, SetCompleteWish);
    }

    protected override void EndWishLogic() { }

    protected override void UpdateLogic() { }

    protected override void AbortWishLogic(LocationPerson? aborter) => LocationPerson.Alive()?.Movement.StopMovement();
}
