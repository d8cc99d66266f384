/*
 * Sends each walker to a room point and the camera to the first point, then completes a second
 * after the person with the longest way has arrived or dropped out. Subclasses supply the Walkers.
 * The step can start only if the step it prepares can, and if it has at least four points. SendOff
 * gives the orders and picks the person to wait for; IeWalk does the waiting.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>People walk to their places for the next step, and the view goes with them.</summary>
public abstract class LevelStateWalk : LevelStateBase
{
    private const int FewestPoints = 4;
    private const float CameraSecondsPerUnit = 0.25f;
    private const float Rest = 1;

    internal SceneObject[] _targetRoomPoints = [];

    /// <summary>The step for which they go there.</summary>
    internal LevelStateBase _depentState = null!;

    private protected abstract IReadOnlyList<LocationPerson> Walkers { get; }

    public override bool CanBeStared(out string reason)
    {
        if (!_depentState.CanBeStared(out string other))
        {
            reason = "Зависимый не может. Причина зависимого= " + other;
            return false;
        }

        reason = _targetRoomPoints.Length switch
        {
            >= FewestPoints => "Можно запускать. targetRoomPoints.Length >=4",
            0 => "Не заданы точки",
            _ => "targetRoomPoints.Length <4",
        };
        return _targetRoomPoints.Length >= FewestPoints;
    }

    protected override void StateStartedLogic() => Run(IeWalk());

    public override void EndStateLogic() { }

    private IEnumerator IeWalk()
    {
        LocationPerson? last = SendOff(out float farthest);
        // The camera's time grows with the longest way: 8 units at 0.25 seconds each make 2
        // seconds.
        Base.CameraController.Instance.Alive()?.MoveTo(_targetRoomPoints[0], farthest * CameraSecondsPerUnit);

        // Whom the player takes away or who is sent home isn't waited for.
        while (last.IsAlive() && last is { Busy: false, Owner.IsActive: true, Movement.IsOnItsWay: true })
            yield return null;
        // If nobody was sent off, or all stood on their points already, last is null and this rest
        // is the only delay.
        yield return Wait.Seconds(Rest);
        SetCompleteState();
    }

    /// <returns>Whoever has the longest way.</returns>
    private LocationPerson? SendOff(out float farthest)
    {
        LocationPerson? last = null;
        farthest = 0;
        int next = 0;
        foreach (LocationPerson person in Walkers)
        {
            if (!person.IsAlive() || !person.Owner.IsActive)
                continue;

            // The index moves on only for people who really go, so those skipped use up no point.
            // It wraps round: with four points the fifth walker gets the first point again.
            Vector2 point = _targetRoomPoints[next++ % _targetRoomPoints.Length].Place;
            // The old wish and the old walk are ended first, so that they don't compete with the
            // new order.
            person.TryAbortWish();
            person.Movement.StopMovement();
            // Measured in a straight line before the walk begins; the way over the navmesh can be
            // longer.
            float distance = Vector2.Distance(person.Owner.Place, point);
            person.Movement.MoveToBySpeedByNavmesh(point);
            if (distance > farthest)
                (last, farthest) = (person, distance);
        }

        return last;
    }
}
