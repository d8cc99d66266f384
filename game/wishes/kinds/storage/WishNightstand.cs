/*
 * Plays a visit to a nightstand: light on, drawer open, search or tidy, drawer shut, light out.
 * The late steps are timed backwards from the end of the timer, and IeLogic hands the moment for
 * shutting the drawer to IeSearch or IeTidy. Taps use the same OpenBox and SwithLight, so light
 * and drawer may change during a visit. ResetAll therefore sets a known state at the start, and
 * AbortWishLogic does so on an abort.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person lights the lamp by the bed, rummages in the drawer and puts the light out. Taps do one or the other.</summary>
public sealed class WishNightstand : WishBox
{
    private const float HandleTime = 0.3f;
    private const float LookTime = 1;

    /// <summary>Seconds before the end at which the drawer is shut: the lamp needs the rest.</summary>
    private const float ShutWithLamp = 1.8f, ShutWithoutLamp = 0.05f;

    /// <summary>
    /// Both are seconds left on the timer. The hand reaches out at 1.3 and the light goes out at 1,
    /// which leaves the gesture 0.3 seconds, as when switching on.
    /// </summary>
    private const float ReachForLamp = 1.3f, LightOut = 1;

    internal SceneObject _lamp = null!;
    internal SceneObject _swichLampPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;

    /// <summary>The boys have to reach up for it.</summary>
    internal bool _highDrawer;

    /// <summary>None for one without a lamp.</summary>
    internal SceneObject? _lightGO;
    private bool _lightIsOn;

    public override void StartOnClick()
    {
        // Without a lamp a tap moves the drawer; with a lamp but no _boxOpenGO it switches the
        // light; with both, the dice choose.
        if (_lightGO is null || _boxOpenGO is not null && Dice.Range(0, 2) == 0)
            OpenBox(!BoxIsOpen);
        else
            SwithLight(!_lightIsOn);
    }

    public void SwithLight(bool on)
    {
        if (_lightGO is not null)
            _lightGO.Active = on;
        // The sound comes only on a real change, so AbortWishLogic can put out a dark lamp in
        // silence. The comparison has to stand before _lightIsOn is overwritten.
        if (on != _lightIsOn && _lightGO is not null)
            Owner.GetAbove<ThingSounds>()?.Call(on ? "light" : "dark");
        _lightIsOn = on;
    }

    public void ResetAll()
    {
        if (BoxIsOpen)
            OpenBox(false);
        if (_lightIsOn)
            SwithLight(false);
    }

    protected override IEnumerator IeLogic()
    {
        ResetAll();
        Vector2 place = _swichLampPos.Place + OffsetFor(_fixedPositionHolder);
        // With a lamp the drawer is shut at 1.8 seconds left, half a second before the hand
        // reaches for the switch; without one it can stay open until 0.05.
        float shut = _lightGO is null ? ShutWithoutLamp : ShutWithLamp;
        // Steps further down count the time that is left, so a long walk must not eat into it.
        TimerPause();
        yield return Person.IeWalkTo(place);

        TimerUnPause();
        Person.StandFacing(_lamp);
        Person.Owner.Place = place;
        if (_lightGO is not null)
        {
            Person.Play(new AnimWishLamp());
            yield return Wait.Seconds(HandleTime);
            SwithLight(true);
            yield return Wait.Seconds(LookTime);
        }

        if (Person.IsHero)
            yield return IeSearch(shut);
        else
            yield return IeTidy(shut);

        // Both routines return at the moment given by shut and leave the closing itself to this
        // line.
        OpenBox(false);
        if (_lightGO is not null)
        {
            yield return IeWaitUntilLeft(ReachForLamp);
            Person.Play(new AnimWishLamp());
            yield return IeWaitUntilLeft(LightOut);
            SwithLight(false);
        }

        yield return IeWaitForTimer();
        Animations.ResetToIdleImmediate();
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        // Light and drawer are reset without asking who has changed them, since the abort can fall
        // between any two steps.
        base.AbortWishLogic(aborter);
        SwithLight(false);
        OpenBox(false);
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);

    private IEnumerator IeSearch(float shut)
    {
        Person.Play(new AnimOpen());
        yield return Wait.Seconds(HandleTime);
        OpenBox(true);
        yield return Wait.Seconds(LookTime);

        Person.Play(_highDrawer ? new AnimSearchInTheBoxUpLoop(true) : new AnimSearchInTheBoxLoop(true));
        // With a lamp, the loop stops at 2.3 seconds left, the closing gesture starts at 2.1 and
        // the drawer shuts at 1.8. Without one, the same steps fall at 0.55, 0.35 and 0.05.
        yield return IeWaitUntilLeft(shut + 0.5f);
        Animations.StopLoopAction();
        yield return IeWaitUntilLeft(shut + HandleTime);
        Person.Play(new AnimClose());
        yield return IeWaitUntilLeft(shut);
    }

    private IEnumerator IeTidy(float shut)
    {
        Person.TidyDrawer(true);
        yield return Wait.Seconds(HandleTime);
        OpenBox(true);
        // The tidying ends 0.3 seconds before the drawer shuts, the same lead that the closing
        // gesture has in IeSearch.
        yield return IeWaitUntilLeft(shut + HandleTime);
        Person.TidyDrawer(false);
        yield return IeWaitUntilLeft(shut);
    }
}
