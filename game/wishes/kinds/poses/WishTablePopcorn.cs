/*
 * Walks a person to the cart and repeats an eating animation, calling the tap's effect before each
 * round. The walker is off while it eats, so the normal end and the abort both switch it on again.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person eats popcorn from the cart. It pops at each handful, and when it is tapped.</summary>
public sealed class WishTablePopcorn : WishActivity, IClickWishLaucher
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _table = null!;
    internal Particles _popcorn = null!;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        // Without a table set, the person faces the wish's owner.
        _table ??= Owner;
    }

    public void StartOnClick()
    {
        _popcorn.Play();
        Owner.GetAbove<ThingSounds>()?.Call("play");
    }

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_table);
        Person.SwitchWalker(false);
        yield return Person.IeRepeat(Eat, this);

        Person.EndRepeated(new AnimWishTableEat(false));
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);

    /// <summary>
    /// Asked for each repeat's animation, so the popcorn starts together with the handful it
    /// belongs to.
    /// </summary>
    private AnimWishTableEat Eat()
    {
        StartOnClick();
        return new AnimWishTableEat(true);
    }
}
