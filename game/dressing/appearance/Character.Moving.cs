/*
 * Moves the character over the ground and through jumps by routines that steer tweens on the
 * owner. The Walk and Run calls end in MoveTo or MoveAlong, which start the body motion, work out
 * the seconds needed and hand the way to an IeMove routine. That routine goes leg by leg through
 * MoveProcess, waits for each, then silences the steps and returns to idle. The time given back
 * comes from the same distance and pace as the routine's own waits, so a script can wait for it. A
 * new walk stops the routine of the one before.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Oru_Tessal;

/// <summary>Ways on foot and through the air.</summary>
public sealed partial class Character
{
    private const float Spare = 0.05f;

    /// <summary>
    /// Holds the walk or run in progress; the routine of a jump is not kept here.
    /// </summary>
    private Routine? _moving;
    private Tween? _leg;
    private PlayingSound? _moveSound, _jumpSound;

    private Vector2 Place => Owner.Place;

    /// <param name="flipBack">Looks again where it looked before.</param>
    /// <param name="speed">Times the usual one.</param>
    /// <param name="animationTrackTime">Where in its step it begins, 0 to 1.</param>
    public float Walk(Vector2 to, bool flipBack = true, float speed = 1, float animationTrackTime = 0) =>
        MoveTo(to, _moveAnimation, moveSpeed, flipBack, speed, animationTrackTime);

    public float Run(Vector2 to, bool flipBack = true, float speed = 1, float animationTrackTime = 0) =>
        MoveTo(to, _runAnimation, runSpeed, flipBack, speed, animationTrackTime);

    public float Walk(Vector2[] path, bool flipBack = true, float speed = 1, float animationTrackTime = 0) =>
        MoveAlong(path, _moveAnimation, moveSpeed, flipBack, speed, animationTrackTime);

    /// <summary>
    /// Gives back 0.05 seconds more than the way takes by the sum, so the caller goes on only after
    /// the computed end.
    /// </summary>
    public float Run(Vector2[] path, bool flipBack = true, float speed = 1, float animationTrackTime = 0) =>
        MoveAlong(path, _runAnimation, runSpeed, flipBack, speed, animationTrackTime) + Spare;

    /// <param name="delay">Bends its knees first.</param>
    public float Jump(Vector3 to, float jumpHeight, bool delay)
    {
        _skeletonAnimation.Play(BodyTrack, _jumpAnimation);
        float length = _skeletonAnimation.Duration(_jumpAnimation);
        Run(IeJump(new Vector2(to.X, to.Y), jumpHeight, delay, length));
        return length + 0.1f;
    }

    /// <summary>Stops where it is, in the middle of its step.</summary>
    public void StopMove()
    {
        Owner.KillTweens();
        Stop(_moving);
        // A stopped routine doesn't reach EndMove, so the looping steps have to be silenced here.
        _moveSound?.Stop();
    }

    public void MoveSoundPause(bool isPause) => _moveSound?.Pause(isPause);

    /// <summary>One straight way.</summary>
    public float MoveProcess(Vector2 to, float moveTime, bool flipBack)
    {
        bool looksRight = Owner.WorldScale.X >= 0;
        // A target straight above or below counts as left: who looks right turns, who looks left
        // doesn't.
        bool turns = looksRight ? to.X <= Place.X : to.X > Place.X;
        int side = looksRight ? -1 : 1;
        if (turns)
            Flip(side);

        // Called elsewhere on the way, it would be drawn to both places.
        _leg?.Kill();
        _leg = Owner.MoveTo(to, moveTime).Eased(Ease.Linear).OnComplete(() =>
        {
            if (turns && flipBack)
                Flip(-side);
        });
        return moveTime;
    }

    public float CountTimeOfMoveProcess(Vector2[] path, float parameter, float speed)
    {
        // From (0, 0) by (3, 0) to (3, 4), with a parameter of 2 and a speed of 1, this gives (3 +
        // 4) / 2 = 3.5 seconds. An empty path gives 0.
        float way = 0;
        Vector2 from = Place;
        foreach (Vector2 point in path)
        {
            way += Vector2.Distance(from, point);
            from = point;
        }

        return way / (parameter * speed);
    }

    public PlayingSound? PlayMoveSound(bool isRun) => AudioController.PlayLoop(isRun ? runAudioClip : walkAudioClip);

    private float MoveTo(Vector2 to, string motion, float pace, bool flipBack, float speed, float start)
    {
        BeginMove(motion, speed, start);
        float time = Vector2.Distance(Place, to) / (pace * speed);
        _moving = Run(IeMove(to, pace, flipBack, speed));
        return time;
    }

    private float MoveAlong(Vector2[] path, string motion, float pace, bool flipBack, float speed, float start)
    {
        float time = CountTimeOfMoveProcess(path, pace, speed);
        BeginMove(motion, speed, start);
        _moving = Run(IeMove(path, pace, flipBack, speed));
        return time;
    }

    private void BeginMove(string motion, float speed, float start)
    {
        _skeletonAnimation.Play(BodyTrack, motion, loop: true);
        _skeletonAnimation.SetSpeed(BodyTrack, speed);
        _skeletonAnimation.Seek(BodyTrack, start);
        // The old routine must go before the caller overwrites _moving, or it would begin further
        // legs and break into the new walk with its EndMove.
        Stop(_moving);
    }

    private IEnumerator IeMove(Vector2 to, float pace, bool flipBack, float speed)
    {
        BeginSteps(pace);
        yield return Wait.Seconds(MoveProcess(to, Vector2.Distance(Place, to) / (pace * speed), flipBack));
        EndMove();
    }

    private IEnumerator IeMove(Vector2[] path, float pace, bool flipBack, float speed)
    {
        // Remembered before the first leg, since the legs turn him wherever the path leads and
        // don't turn him back at the corners.
        int side = Sign(Owner.LocalScale.X);
        BeginSteps(pace);
        foreach (Vector2 point in path)
            yield return Wait.Seconds(MoveProcess(point, Vector2.Distance(Place, point) / (pace * speed), flipBack: false));
        if (flipBack)
            Flip(side);
        EndMove();
    }

    private void BeginSteps(float pace)
    {
        _moveSound?.Stop();
        // Run hands runSpeed through unchanged, so comparing the floats exactly works. The speed
        // factor isn't part of pace and doesn't alter the choice.
        _moveSound = PlayMoveSound(pace == runSpeed);
    }

    private void EndMove()
    {
        _moveSound?.Stop();
        _skeletonAnimation.Play(BodyTrack, _idleAnimation, loop: true);
    }

    private IEnumerator IeJump(Vector2 to, float height, bool delay, float length)
    {
        _jumpSound = AudioController.PlayLoop(_jumpAudioClip);
        if (delay)
            yield return Wait.Seconds(0.2f * length);

        // Height counts from the middle of the straight line: from (0, 0) to (4, 2) with a height
        // of 2 the apex is (2, 1) + (0, 2) = (2, 3).
        Vector2 apex = (Place + to) / 2 + new Vector2(0, height);
        Owner.MoveAlong([apex, to], 0.6f * length).Eased(Ease.Linear);
        // With a length of 1 second the flight takes 0.6 and this wait 0.8; with the 0.2 of the
        // delay the routine fills the whole motion.
        yield return Wait.Seconds(0.8f * length);
        _jumpSound?.Stop();
    }
}
