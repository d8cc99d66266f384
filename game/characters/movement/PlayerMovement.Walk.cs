/*
 * Sends a person over the navmesh and watches the walk until it ends. MoveToBySpeedByNavmesh puts
 * the agent on the floor, swaps an unreachable target for the closest point and starts IeWalk,
 * which then runs once a frame, turns the figure and ends when no distance remains. The walking
 * flag and animation are set before the checks, so a start that fails has to take them back
 * through CancelWalk.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Walking over the floor.</summary>
public sealed partial class PlayerMovement
{
    private const float PlacingRadius = 10;
    private const float NearlyThere = 0.1f;

    /// <summary>
    /// A walk whose tween is still going is left alone; one over the navmesh has no tween of its
    /// own and is cancelled.
    /// </summary>
    protected override void OnEnabled()
    {
        // Who was switched off on the way has forgotten it, and would march on the spot.
        if (IsWalking && MovementTweener is not { IsGoing: true })
            CancelWalk();
    }

    public override Tween? MoveToBySpeedByNavmesh(Vector2 target, float speed = 1, Action? onComplete = null)
    {
        if (NavMeshAgent is { } walker)
            walker.Enabled = true;
        SetWalking(true);
        Animations.SetWalking(true);
        if (!IsAnActiveAgentThatHasBeenPlacedOnANavMesh())
            PlaceAgentOnNavmesh(Owner.Place);

        if (!IsTargetPointReachable(target))
        {
            Vector2 wanted = target;
            target = FindClosestPointOnNavMesh(target);
            if (Buffer.DebugEnabled)
                Log.Write($"{Owner.Name} can't reach {wanted} and goes to {target}", this);
        }

        // Asked again after the placing above, which changes nothing when no floor is near.
        if (NavMeshAgent is not { IsOnFloor: true } agent)
        {
            CancelWalk();
            return null;
        }

        agent.GoTo(target);
        agent.IsStopped = false;
        agent.Speed = DefNavmeshSpeed * speed;
        Animations.SetMovementSpeedMultiplyer(AnimMultiplyer * speed);
        ApplyStartedMovement(target);
        // An IeWalk from an earlier call would go on beside the new one and clear the walking flag
        // at its own end.
        Stop(_ieNavProcess);
        _ieNavProcess = Run(IeWalk(target));
        return null;
    }

    /// <summary>Leaves the person alone when there is no floor near the point.</summary>
    public void PlaceAgentOnNavmesh(Vector2 point)
    {
        if (Stage.Current.Floor.Nearest(point, PlacingRadius, out Vector2 found))
            NavMeshAgent?.Teleport(found);
    }

    private IEnumerator IeWalk(Vector2 target)
    {
        if (NavMeshAgent is not { IsRunning: true } agent)
        {
            CancelWalk();
            yield break;
        }

        debugGOTargetPoint.Place = debugTargetMoveVector3 = target;
        Log.Write($"{Owner.Name} walks to {target}", this);
        _previousPosition = MathF.Round(Owner.Place.X, 1);
        float left = 1;
        // A remaining distance of 0 away from the target would end the loop below after one frame,
        // so the agent is sent again and given two frames.
        if (Owner.Place != target && agent.Remaining == 0)
        {
            yield return Wait.EndOfFrame;
            agent.GoTo(target);
            yield return null;
            yield return null;
        }

        do
        {
            yield return null;
            KeepOnFloor();
            // With 0.05 left the loop still runs, but the figure keeps its side.
            if (!agent.IsStopped && left > NearlyThere)
                RefreshRotationLookAt(_previousPosition < Owner.Place.X);
            Animations.SetVelocity(agent.Velocity.Length());
            _previousPosition = Owner.Place.X;
            // An infinite distance counts as 1: not there yet, and far enough to keep turning.
            left = agent is { IsRunning: true, Remaining: float.PositiveInfinity } ? 1 : agent.Remaining;
        }
        while (left > 0);

        // All this comes before ApplyMovementCompleted, or it would switch off a new walk begun
        // from there.
        Animations.SetVelocity(0);
        SetWalking(false);
        agent.IsStopped = true;
        Animations.SetWalking(false);
        ApplyMovementCompleted();
        debugTargetMoveVector3 = default;
    }

    private void KeepOnFloor()
    {
        if (IsAnActiveAgentThatHasBeenPlacedOnANavMesh())
            return;

        PlaceAgentOnNavmesh(Owner.Place);
        if (!IsAnActiveAgentThatHasBeenPlacedOnANavMesh())
            PlaceNavOnNearest(Owner.Place);
    }

    /// <summary>Everybody who waits for the end of a walk that never began goes on.</summary>
    private void CancelWalk()
    {
        SetWalking(false);
        Animations.SetWalking(false);
        Animations.SetVelocity(0);
        // The base version, because the override would also stop the IeWalk routine that may be
        // calling this.
        base.StopMovement();
    }
}
