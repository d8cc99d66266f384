/*
 * Has a person cook: heroes mind the oven through IeBake, others stir a pot over a flame through
 * IeCook. IeLogic walks there with the clock paused, switches the walker off, runs one of the two,
 * then waits out the timer and switches the walker on again. An abort resets flame, sound and oven
 * without asking which was in use.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody stirs a pot over the flame. The boys look after what is in the oven instead.</summary>
public sealed class WishCookFood : WishBox
{
    private const float LightTime = 2, OutTime = 3;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _stove = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;

    /// <summary>Always there; what can't be seen is transparent.</summary>
    internal Sprite _fireSprite = null!;

    /// <summary>Heard until the flame is turned down.</summary>
    internal SceneObject? _frying;

    /// <summary>Where a kettle is put down.</summary>
    internal SceneObject _kettlePivot = null!;
    internal Color _colorFireOff = Color.White.Fade(0);
    private Tween? _fireTween;

    public Vector2 WayPoint => _wayPoint.Place;
    public SceneObject KettlePlacePivot => _kettlePivot;

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place + OffsetFor(_fixedPositionHolder));

        TimerUnPause();
        Person.StandFacing(_stove);
        Person.Play(new AnimWishCookingLoop(true));
        Person.SwitchWalker(false);
        yield return Person.IsHero ? IeBake() : IeCook();
        yield return IeWaitForTimer();

        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        // The tween goes first, or it would go on changing the colour set on the next line.
        _fireTween.KillIfValid();
        _fireSprite.Tint = _colorFireOff;
        Fry(false);
        HoldOpen(false);
    }

    /// <summary>
    /// An abort skips the end of IeLogic, so the walker is switched on again here.
    /// </summary>
    protected override void AbortActivity() => Person.SwitchWalker(true);

    /// <summary>
    /// Open from 0.2 s after the start until 0.2 s before the end. The loop stops at 0.8 s, before
    /// the oven closes.
    /// </summary>
    private IEnumerator IeBake()
    {
        yield return Wait.Seconds(0.2f);
        HoldOpen(true);
        yield return IeWaitUntilLeft(0.8f);
        Person.Play(new AnimWishCookingLoop(false));
        yield return IeWaitUntilLeft(0.2f);
        HoldOpen(false);
    }

    private IEnumerator IeCook()
    {
        Fry(true);
        Burn(Color.White, LightTime);
        // LightTime serves twice: the flame takes 2 s to come up, and cooking stops when 2 s are
        // left. Going out takes 3 s, so the fade outlasts the job by about a second.
        yield return IeWaitUntilLeft(LightTime);
        Person.Play(new AnimWishCookingLoop(false));
        Fry(false);
        Burn(_colorFireOff, OutTime);
    }

    private void Burn(Color color, float seconds)
    {
        _fireTween.KillIfValid();
        _fireTween = _fireSprite.ColorTo(color, seconds);
    }

    private void Fry(bool on)
    {
        if (_frying is not null)
            _frying.Active = on;
    }
}
