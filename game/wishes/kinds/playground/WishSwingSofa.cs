using System.Collections;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>Everybody may rock in the swing sofa.</summary>
public sealed class WishSwingSofa : WishPlayThing
{
    private const float ClickableAnimTime = 1.65f;
    private const float PushTime = 0.68f;
    private const float SwingTime = 3.2f;

    internal ProductSwingSofa _swingSofa = null!;
    private Routine? _boysAnimLoopSimulation;

    protected override float TapTime => ClickableAnimTime;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        SetCharInParent();
        Person.Owner.Place = PlayPlace;
        Person.Play(new AnimWishSwingSofaLoop());
        if (Person.IsHero)
            _boysAnimLoopSimulation = Run(BoysAnimLoopSimulation());
        SwitchRootMotion(false);
        yield return Wait.Seconds(PushTime);

        // It keeps swinging from now on, and comes to rest by itself: a seat that stops dead looks broken.
        _swingSofa.Play();
        Person.SortAsOne(false);
        yield return IeWaitForTimer();

        Stop(_boysAnimLoopSimulation);
        Animations.StopLoopAction();
        _swingSofa.Stop();
        RemoveFromParent();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        Stop(_boysAnimLoopSimulation);
        base.AbortWishLogic(aborter);
    }

    protected override void PlayClickableWishAnim() => _swingSofa.PlayClickableWishAnim();

    protected override void ResetToIdle() => _swingSofa.ResetToIdle();

    /// <summary>The boys push themselves off anew each time. Between two pushes the loop keeps them on the seat.</summary>
    private IEnumerator BoysAnimLoopSimulation()
    {
        while (true)
        {
            Person.Play(new AnimWishSwingSofaTrigger());
            yield return Wait.Seconds(PushTime + SwingTime);
        }
    }
}
