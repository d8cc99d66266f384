/*
 * Lets a person search a wardrobe and lets taps move its door, drawer or mirror wing. The door's
 * state and timing live in WishDoor, the mirror's in matching fields here; each has a flag for
 * moving and one for open. The open flag flips only when the movement is over. CloseAll brings
 * everything back to shut and runs before a visit, after it, on an abort and on disabling.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person looks through the clothes in the wardrobe. Taps open a door, a drawer or the wing of its mirror.</summary>
public sealed class WishWardrobe : WishDoor
{
    private const float HandleTime = 0.2f;

    internal SceneObject _commodeTr = null!;
    internal SceneObject _takeClothesPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal WindowAnimator? _mirrorAnimationLeft;
    private bool _inWindowAnimation;
    private bool _leftDoorIsOpen;
    private Routine? _ieWindow;

    public override void StartOnClick()
    {
        // While a door or the mirror wing moves, taps are ignored, since a second start would work
        // from an open flag that hasn't flipped yet.
        if (!_inWindowAnimation && !_inDoorAnimation && (_mirrorAnimationLeft is not null || _animatedDoor is not null || _boxOpenGO is not null))
            ClickLogicBasic();
    }

    public void ClickLogicBasic()
    {
        // With neither door nor mirror, the drawer moves. With a door and a drawer, the dice pick
        // between these two, and a mirror isn't considered. With a mirror but no door, the mirror
        // moves, even if there is a drawer. With a door and a mirror but no drawer, the dice pick
        // again, and a door alone just swings.
        if (_animatedDoor is null && _mirrorAnimationLeft is null || _animatedDoor is not null && _boxOpenGO is not null && Dice.Range(0, 2) == 1)
            OpenBox(!BoxIsOpen);
        else if (_animatedDoor is null || _boxOpenGO is null && _mirrorAnimationLeft is not null && Dice.Range(0, 2) == 0)
            PlayWindowAnimator();
        else
            PlayAnimatedDoor();
    }

    public void CloseAll()
    {
        if (_boxOpenGO is not null)
            OpenBox(false);
        ShutDoor();
        // The pending callback has to go before the flags are reset; otherwise it would flip
        // _leftDoorIsOpen afterwards and mark a shut wing as open.
        Stop(_ieWindow);
        _inWindowAnimation = _leftDoorIsOpen = false;
        _mirrorAnimationLeft.Alive()?.BreakAnimation();
    }

    public void PlayWindowAnimator()
    {
        _inWindowAnimation = true;
        Owner.GetAbove<ThingSounds>()?.Call(_leftDoorIsOpen ? "close" : "open");
        // Play returns the length of the movement, and the flags change after that time. Callers
        // must make sure that there is a mirror, as ClickLogicBasic does by its order of cases.
        _ieWindow = this.Wait(_mirrorAnimationLeft!.Play(!_leftDoorIsOpen), () =>
        {
            _inWindowAnimation = false;
            _leftDoorIsOpen = !_leftDoorIsOpen;
        });
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        CloseAll();
    }

    protected override IEnumerator IeLogic()
    {
        CloseAll();
        // Only the walk is free of charge: the opening gesture and the swing of the door already
        // count against the timer.
        TimerPause();
        Vector2 place = _takeClothesPos.Place + OffsetFor(_fixedPositionHolder);
        yield return Person.IeWalkTo(place);

        TimerUnPause();
        Person.StandFacing(_commodeTr);
        Person.Owner.Place = place;
        yield return IeMoveDoor(new AnimOpen(), isOpen: false);

        Person.Play(new AnimSearchInTheBoxUpLoop(true));
        yield return IeWaitForTimer();
        Person.Play(new AnimSearchInTheBoxUpLoop(false));

        yield return IeMoveDoor(new AnimClose(), isOpen: true);
        // Also catches what taps have opened during the search, such as the drawer or the mirror
        // wing.
        CloseAll();
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        CloseAll();
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }

    /// <param name="isOpen">How it has to stand before. A child may have moved it meanwhile.</param>
    private IEnumerator IeMoveDoor(Anim gesture, bool isOpen)
    {
        // A wardrobe without a swinging door skips the gesture as well, and the search starts
        // right away.
        if (_animatedDoor is null)
            yield break;

        Person.Play(gesture);
        yield return Wait.Seconds(HandleTime);
        // PlayAnimatedDoor toggles, so it may run only from the expected state. If a tap has
        // opened the door before the person does, isOpen is false but the door is open, and a
        // toggle would shut it; the person then makes just the gesture.
        if (!_inDoorAnimation && _animatedDoorIsOpen == isOpen)
            yield return Wait.Seconds(PlayAnimatedDoor());
    }
}
