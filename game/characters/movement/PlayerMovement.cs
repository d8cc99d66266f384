/*
 * Moves a person by tween or by the figure's own motion, and holds the routine handle of the
 * navmesh walk. MoveTo takes a duration, MoveToBySpeed works one out, and both go through Glide;
 * MoveByPath builds its own tween along several points, and MoveToByRoot starts a routine that
 * checks the place once a frame. The tweens share MovementTweener, so a new one first kills the
 * one before. A target given as an object is read once, at the start, and not followed.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>How the family gets around.</summary>
public sealed partial class PlayerMovement : CharacterMovement
{
    /// <summary>
    /// The last X seen by IeWalk; the two places below belong to MoveByPath and IeMoveByRoot, so
    /// the three can't stand in for each other.
    /// </summary>
    private float _previousPosition;
    private Vector2 _prevPlayerPos;
    private Vector2 previousPosition;
    private Routine? _ieNavProcess;
    private Routine? _ieProcess;

    public override Tween? MoveTo(Vector2 target, float duration, Action? onComplete = null)
    {
        // Steps keep pace with the ground: 6 units in 2 seconds give 3 times AnimMultiplyer. A
        // duration of 0 can't be divided by and counts as speed 1.
        float speed = duration > 0 ? Vector2.Distance(Owner.Place, target) / duration : 1;
        Animations.SetMovementSpeedMultiplyer(speed * AnimMultiplyer);
        return Glide(target, duration, () =>
        {
            // The callback comes first, so a multiplier set in it is replaced by the normal one.
            onComplete?.Invoke();
            Animations.SetMovementSpeedMultiplyer(AnimMultiplyer);
        });
    }

    public override Tween? MoveTo(SceneObject target, float duration, Action? onComplete = null) =>
        MoveTo(target.Place, duration, onComplete);

    public override Tween? MoveToBySpeed(Vector2 target, float speed = 1, Action? onComplete = null)
    {
        SetWalking(true);
        Animations.SetMovementSpeedMultiplyer(AnimMultiplyer * speed);
        // Time is distance over speed: speed 2 halves it, and speed 0 would give no finite time.
        return Glide(target, Vector2.Distance(Owner.Place, target) / (TweenSpeed * speed), () =>
        {
            SetWalking(false);
            onComplete?.Invoke();
        });
    }

    public override Tween? MoveToBySpeed(SceneObject target, float speed = 1, Action? onComplete = null) =>
        MoveToBySpeed(target.Place, speed, onComplete);

    public override Tween? MoveByPath(Vector2[] path, float duration, Action? onComplete = null, float speed = 1, Action<int>? passed = null)
    {
        // Without this the first update would compare with a place from an earlier path.
        _prevPlayerPos = Owner.Place;
        Animations.SetMovementSpeedMultiplyer(AnimMultiplyer * speed);
        MovementTweener.KillIfValid();
        return MovementTweener = Owner.MoveAlong(path, duration, passed: passed).Eased(Ease.Linear)
            .OnUpdate(() =>
            {
                Animations.SetVelocity(1);
                // An equal X counts as going right, so a stretch straight up or down faces right.
                RefreshRotationLookAt(Owner.Place.X >= _prevPlayerPos.X);
                _prevPlayerPos = Owner.Place;
            })
            .OnComplete(() =>
            {
                Animations.SetVelocity(0);
                onComplete?.Invoke();
            });
    }

    public override Tween? MoveByPathBySpeed(Vector2[] path, float speed = 1, Action? onComplete = null) =>
        MoveByPath(path, GetPathDistance(path) / TweenSpeed * speed, onComplete, speed);

    public override void StopMovement()
    {
        Stop(_ieNavProcess);
        MovementTweener.KillIfValid();
        if (NavMeshAgent is { IsOnFloor: true } agent)
            agent.IsStopped = true;
        // A stopped IeWalk no longer reaches its own ending, so the animation is put to rest here.
        Animations.SetVelocity(0);
        Animations.SetWalking(false);
        base.StopMovement();
    }

    public override void MoveToByRoot(Vector2 target)
    {
        Animations.SetMovementSpeedMultiplyer(1);
        Animations.SetVelocity(1);
        RefreshRotation(target);
        MovementTweener.KillIfValid();
        // Set before the routine starts, because its first pass measures the step from here.
        previousPosition = Owner.Place;
        Stop(_ieProcess);
        _ieProcess = Run(IeMoveByRoot(target));
    }

    /// <summary>From the person through all points.</summary>
    public float GetPathDistance(Vector2[] path)
    {
        // From (0, 0) through (3, 0) and (3, 4) this gives 3 + 4 = 7; an empty path gives 0.
        float distance = 0;
        Vector2 from = Owner.Place;
        foreach (Vector2 point in path)
        {
            distance += Vector2.Distance(from, point);
            from = point;
        }

        return distance;
    }

    private Tween Glide(Vector2 target, float duration, Action onComplete)
    {
        RefreshRotation(target);
        MovementTweener.KillIfValid();
        return MovementTweener = Owner.MoveTo(target, duration).Eased(Ease.Linear)
            .OnStart(() => ApplyStartedMovement(target))
            .OnUpdate(() =>
            {
                ApplyMovementUpdate();
                Animations.SetVelocity(1);
            })
            .OnComplete(() =>
            {
                // The old move is closed before the caller's callback, which may begin the next
                // one.
                ApplyMovementCompleted();
                Animations.SetVelocity(0);
                onComplete();
            });
    }

    private IEnumerator IeMoveByRoot(Vector2 target)
    {
        float distance = Vector2.Distance(Owner.Place, target);
        for (int frame = 0; ; frame++)
        {
            yield return null;
            float moved = Vector2.Distance(Owner.Place, previousPosition);
            previousPosition = Owner.Place;
            // Adds height only, in proportion to the last step: moved 0.1, distance 5 and a frame
            // of 0.02 seconds give 0.01. Who stands still doesn't rise.
            Owner.Place += new Vector2(0, moved * distance * Clock.Delta);
            // The end depends on X alone and comes in the second pass at the earliest.
            if (frame == 0 || Owner.Place.X <= target.X)
                continue;

            StopMovement();
            yield break;
        }
    }
}
