using System.Collections;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>A boy bounces on the trampoline, and its mat with him.</summary>
public sealed class WishJumpOnTrampoline : WishPlayThing
{
    private const float AnimTime = 2.433f;
    private const float LastJumpTime = 0.733f;

    internal SceneObject _finalPosition = null!;
    internal ProductTrampoline _trampoline = null!;

    protected override float TapTime => AnimTime;

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        SwitchRootMotion(false);
        yield return Person.IeWalkTo(_wayPoint.Place);

        TimerUnPause();
        SetCharInParent();
        Person.Owner.Place = PlayPlace;
        if (!Person.IsHero)
        {
            yield return IeGiveUp(new AnimWishJumpOnTrampoline(true));
            yield break;
        }

        Person.Play(new AnimWishJumpOnTrampoline(true));
        _trampoline.PlayFullAnim();
        yield return IeWaitUntilLeft(LastJumpTime);
        Person.Play(new AnimWishJumpOnTrampoline(false));
        yield return IeWaitForTimer();

        Person.Owner.Place = _finalPosition.Place;
        _trampoline.StopFullAnim();
        yield return Wait.EndOfFrame;
        RemoveFromParent();
        SetCompleteWish();
    }

    protected override void PlayClickableWishAnim() => _trampoline.PlayClickableWishAnim();

    protected override void ResetToIdle() => _trampoline.ResetToIdle();
}
