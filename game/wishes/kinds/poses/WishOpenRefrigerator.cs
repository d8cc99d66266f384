/*
 * Walks a person to the box, holds the box open while the eating animation plays, and closes it
 * when the timer has run out. The walker is off in between, so both the normal end and the abort
 * have to close the box and switch it on again.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A person helps itself from the ice-cream box.</summary>
public sealed class WishOpenRefrigerator : WishBox
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _table = null!;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        // Without a table set, the person faces the wish's owner.
        _table ??= Owner;
    }

    public void UseTable(bool on) => HoldOpen(on);

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_table);
        Person.SwitchWalker(false);
        UseTable(true);
        Person.Play(new AnimWishRefrigeratorEat(true));
        yield return IeWaitForTimer();

        Person.Play(new AnimWishRefrigeratorEat(false));
        UseTable(false);
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        UseTable(false);
        Person.SwitchWalker(true);
    }
}
