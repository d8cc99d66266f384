using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person throws a ball of paper into the bin, whose lid swings open for it.</summary>
public sealed class WishTrash : WishActivity
{
    private const float FlightTime = 0.45f, HighestPoint = 0.6f;

    /// <summary>From the feet to the throwing hand.</summary>
    private static readonly Vector2 _hand = new(0, 0.75f);

    internal SceneObject _wayPoint = null!;
    internal SceneObject _trash = null!;
    internal SimpleItemAnimator? _lid;

    /// <summary>What flies, and where into.</summary>
    internal SceneObject? _litter;
    internal SceneObject? _opening;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_trash);
        Person.SwitchWalker(false);
        Person.Play(new AnimWishLamp());
        yield return Wait.Seconds(0.3f);
        Throw();
        yield return Wait.Seconds(1.5f);

        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        _litter?.KillTweens();
        Land();
        _lid?.AnimationReset();
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);

    private void Throw()
    {
        _lid?.Play();
        Owner.GetAbove<ThingSounds>()?.Call("open");
        if (_litter is null || _opening is null)
            return;

        _litter.Active = true;
        _litter.Place = Person.Owner.Place + _hand;
        _litter.JumpTo(_opening.Place, HighestPoint, 1, FlightTime).OnComplete(() =>
        {
            Land();
            Owner.GetAbove<ThingSounds>()?.Call("hit");
        });
    }

    private void Land()
    {
        if (_litter is not null)
            _litter.Active = false;
    }
}
