/*
 * Walks a person up to a big toy, lets it pat the toy over and over, then plays the toy's answer
 * and a short cheer. A tap plays the same answer in a routine of its own, and _busy keeps further
 * taps out until that routine has ended. Starting or aborting the wish stops the tap routine, so
 * that its late reset can't cut into what comes next.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>A person plays with a toy as large as itself, which hugs it in the end. It also does when it is tapped.</summary>
public sealed class WishBigToy : WishActivity, IClickWishLaucher
{
    private const float ClickableAnimTime = 1.35f;
    private const float JoyTime = 2;

    internal SceneObject _goParent = null!;
    internal SceneObject _useWishPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal ProductBigToy _toy = null!;
    private bool _busy;
    private Routine? _processOnClick;

    public void StartOnClick()
    {
        if (!_busy)
            _processOnClick = Run(IeTapped());
    }

    protected override void StartWishLogic()
    {
        // The field keeps its routine after that has run out, so once a tap has happened each
        // start puts the toy back to idle.
        if (_processOnClick is not null)
            ResetToy();
        base.StartWishLogic();
    }

    protected override IEnumerator IeLogic()
    {
        // The walk doesn't count against the time for patting.
        TimerPause();
        Vector2 place = _useWishPos.Place + OffsetFor(_fixedPositionHolder);
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(place);

        TimerUnPause();

        // Between its belly and its arms.
        Person.ChangeParentToActivityTransform(_goParent);
        Person.StandFacing(_goParent);
        Person.SwitchWalker(false);
        Person.Owner.Place = place;
        yield return Person.IeRepeat(Pat, this);

        _toy.Play();
        yield return Wait.Seconds(ClickableAnimTime);
        _toy.ResetToIdle();
        Person.Play(new AnimRandomJoy());
        yield return Wait.Seconds(JoyTime);
        Person.StepDown();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        ResetToy();
    }

    protected override void AbortActivity() => Person.StepDown();

    private AnimSearchInTheBox Pat()
    {
        Owner.GetAbove<ThingSounds>()?.Call("pat");
        return new AnimSearchInTheBox();
    }

    private IEnumerator IeTapped()
    {
        _busy = true;
        _toy.Play();
        yield return Wait.Seconds(ClickableAnimTime);
        _toy.ResetToIdle();
        _busy = false;
    }

    private void ResetToy()
    {
        Stop(_processOnClick);
        // A stopped routine doesn't reach its own last line, so without this the toy would ignore
        // taps from then on.
        _busy = false;
        _toy.Alive()?.ResetToIdle();
    }
}
