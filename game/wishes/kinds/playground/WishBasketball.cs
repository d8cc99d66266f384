using System.Collections;
using System.Numerics;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>A boy throws the ball at the board, and it comes back to him.</summary>
public sealed class WishBasketball : WishPlayThing
{
    private const float StartAnimTime = 4;
    private const float ClickableAnimTime = 2;
    private const float TryTime = 1.5f;
    private const float ShakeTime = 0.12f;

    private static readonly Vector3 _shake = new(0.12f);

    internal ProductBasketball _ball = null!;
    internal SceneObject _basketballShield = null!;
    private Routine? _activity;

    protected override float TapTime => ClickableAnimTime;

    protected override void OnEnabled() => _ball.OnHitBasketballShield += AnimateShieldTweenAnimation;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _ball.OnHitBasketballShield -= AnimateShieldTweenAnimation;
    }

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);

        TimerUnPause();
        SetCharInParent();
        Person.Owner.Place = PlayPlace;
        if (!Person.IsHero)
        {
            yield return IeGiveUp(new AnimWishBasketball(true), TryTime);
            yield break;
        }

        Person.Play(new AnimWishBasketball(true));
        _activity = Run(Activity());
        yield return IeWaitForTimer();

        Stop(_activity);
        Animations.StopLoopAction();
        Animations.ResetToIdleImmediate();
        _ball.Stop();
        _ball.BallOff();
        RemoveFromParent();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        Stop(_activity);
        base.AbortWishLogic(aborter);
    }

    protected override void PlayClickableWishAnim() => _ball.PlayClickableWishAnim();

    protected override void ResetToIdle() => _ball.ResetToIdle();

    private IEnumerator Activity()
    {
        while (LocationPerson.IsAlive())
        {
            Person.SortAsOne(false);
            _ball.Play();
            yield return Wait.Seconds(StartAnimTime);
            _ball.Stop();
        }
    }

    private void AnimateShieldTweenAnimation()
    {
        // One that hits it before it has come to rest would leave it a little larger each time.
        _basketballShield.KillTweens(complete: true);
        _basketballShield.PunchScale(_shake, ShakeTime, 10, 1);
    }
}
