/*
 * Grows the coin from nothing and then makes it hop at random intervals. AnimateIdle runs the
 * endless IeIdle, which waits, plays the sequence of LaunchTweenSequence to its end and waits
 * again; StopIdle ends both the hop under way and the loop.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets a big coin hop now and then, so that it is noticed.</summary>
public sealed class AdsCoinAnimator : Component
{
    private const float JumpHeight = 0.16f;
    private const float Step = 0.1f;

    internal SceneObject _rootToAnimate = null!;
    internal Particles? _coinsTrailVFX;
    internal Vector3 _startScale = Vector3.One;
    private Sequence? _idleFunJumpSequence;
    private Routine? _idleAwaiter;

    protected override void OnConfigure() => _rootToAnimate ??= Owner;

    public void AnimateAppear()
    {
        _rootToAnimate.LocalScale = Vector3.Zero;
        _rootToAnimate.ScaleTo(1, 1).Eased(Ease.QuadInOut);
    }

    public void AnimateIdle()
    {
        // One loop at a time: with two, hops could overlap, and one would take the other's place
        // in mid-air for its ground.
        Stop(_idleAwaiter);
        _idleAwaiter = Run(IeIdle());
    }

    public void StopIdle()
    {
        _idleFunJumpSequence.KillIfValid();
        Stop(_idleAwaiter);
    }

    public Sequence LaunchTweenSequence()
    {
        Vector2 place = _rootToAnimate.Place;
        Vector3 rest = _startScale;
        // Seven steps of 0.1 make 0.7 in all, since the scaling under With runs during the rise.
        _idleFunJumpSequence = new Sequence(Owner)
            .Then(Scale(1.05f, 0.95f))
            .Then(Scale(0.9f, 1.1f))
            .Then(_rootToAnimate.MoveTo(place + new Vector2(0, JumpHeight), Step)).With(Scale(1, 1))
            .Then(_rootToAnimate.MoveTo(place, Step))
            .Call(() => _coinsTrailVFX?.Play())
            .Then(Scale(0.93f, 1.06f))
            .Then(Scale(1.04f, 0.95f))
            .Then(_rootToAnimate.ScaleTo(rest.X, Step));
        return _idleFunJumpSequence;

        Tween Scale(float x, float y) => _rootToAnimate.ScaleTo(rest * new Vector3(x, y, 1), Step);
    }

    private IEnumerator IeIdle()
    {
        while (true)
        {
            // At least 5 pass before the first hop, by when AnimateAppear, which takes 1, has
            // finished scaling the same object.
            yield return Wait.Seconds(Dice.Range(5f, 9f));
            yield return LaunchTweenSequence();
        }
    }
}
