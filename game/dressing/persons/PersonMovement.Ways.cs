/*
 * The ways a person can take: straight, along points, or in a jump. Each sets its motion, turns
 * him where needed and hands a tween to Go, which replaces the way before it and ends with the
 * idle motion and the callback. The overloads with a character answer the static events and ignore
 * requests for others.
 */
using System.Numerics;

namespace Leaflock.Game;

public sealed partial class PersonMovement
{
    private const float AtOnce = -1;

    private string RunMotion => _runAnimationName == "" ? _walkAnimationName : _runAnimationName;

    /// <param name="speed">-1 puts him there at once.</param>
    public void MoveTo(DressingUp.Character character, Vector2 position, float speed, Action? callback, bool run)
    {
        if (character != _personBase.GetCharacterKey)
            return;

        // The mark -1 is caught here, so it never reaches the division by speed.
        if (speed == AtOnce)
            Owner.Place = position;
        else
            MoveTo(position, speed, callback, run);
    }

    /// <param name="speed">Units a second.</param>
    public void MoveTo(Vector2 position, float speed, Action? callback = null, bool run = false)
    {
        // Turning compares the target with the present place, so it comes before the move;
        // FlipLetter reads the side that results.
        ChangeSide(position.X);
        Begin(run ? RunMotion : _walkAnimationName);
        FlipLetter();
        // The old loop is stopped while _steps still holds it; afterwards nothing here could reach
        // it.
        _steps?.Stop();
        _steps = AudioController.PlayLoop(_walkAudio);
        // Distance by speed gives seconds: 6 units at 3 a second take 2.
        Go(Owner.MoveTo(position, Vector2.Distance(Owner.Place, position) / speed), callback);
    }

    public void RunPath(DressingUp.Character character, SceneObject[] points, float speed, Action? callback, bool reverse)
    {
        if (character == _personBase.GetCharacterKey)
            RunPath([.. points.Select(static point => point.Place)], speed, callback, reverse);
    }

    public void RunPath(Vector2[] path, float speed, Action? callback = null, bool reverse = false) =>
        MovePath(path, speed / 1.5f, callback, RunMotion, reverse);

    /// <param name="path">At least two points.</param>
    /// <param name="speed">Seconds for ten units.</param>
    public void MovePath(Vector2[] path, float speed, Action? callback = null, string animation = "", bool reverse = false)
    {
        Begin(animation == "" ? _walkAnimationName : animation);
        float length = 0;
        for (int i = 1; i < path.Length; i++)
            length += Vector2.Distance(path[i - 1], path[i]);

        // He is put on the first point before turning, so that he looks from there towards the
        // second.
        Owner.Place = path[0];
        ChangeSide(path[1].X);
        FlipLetter();
        // A way of 20 units at speed 3 takes 20 / 10 * 3 = 6 seconds. The first point is left out,
        // as he already stands on it.
        Go(Owner.MoveAlong(path[1..], length / 10 * speed, curved: false), () =>
        {
            if (reverse)
            {
                Owner.LocalScale *= new Vector3(-1, 1, 1);
                FlipLetter();
            }

            callback?.Invoke();
        });
    }

    public void Jump(Vector2 position, Action? callback = null)
    {
        SetAnimation(loop: false, _jumpAnimationName);
        // The move lasts as long as the jump animation, so both end together.
        Go(Owner.MoveTo(position, _skeletonAnimation.Duration(_jumpAnimationName)), callback, Ease.SineOut);
    }

    /// <summary>Somewhere in its step, so that several don't march.</summary>
    private void Begin(string motion)
    {
        SetAnimation(loop: true, motion);
        _skeletonAnimation.Seek(Body, Dice.Share());
    }

    private void Go(Tween way, Action? callback, Ease ease = Ease.Linear)
    {
        _way?.Kill();
        _way = way.Eased(ease).OnComplete(() =>
        {
            _steps?.Stop();
            SetAnimation(loop: true, _idleAnimationName);
            // Last, so that a callback which starts another way or motion isn't overruled by the
            // idle one.
            callback?.Invoke();
        });
    }
}
