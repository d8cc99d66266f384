using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody splashes about in the paddling pool with a swimming ring, and cheers when it is over.</summary>
public sealed class WishWaterPoolSwim : WishActivity
{
    private const float Breath = 0.2f, Pause = 0.1f;

    /// <summary>Of the ring, over the feet and in the space of a person, who is drawn at 0.3.</summary>
    private static readonly Vector3 _ringPlace = new(0, 1.35f, 0), _ringScale = new(1.8f);

    /// <summary>Where the person is put into the water, and where out of it.</summary>
    internal SceneObject _pointToGoOut = null!;
    internal SceneObject _pointInOut = null!;
    internal SceneObject _pool = null!;

    /// <summary>What the water hides of a person.</summary>
    internal Picture _maskSprite = null!;
    internal SceneObject _swimmingCircle = null!;
    internal float _swimSpeed = 2;
    internal Ease _moveType = Ease.Linear;
    internal SceneObject _currentSwimPoint = null!;
    private SpriteMask? _currentMask;
    private Routine? _swimming;
    private Tween? _currentTween;

    protected override IEnumerator IeLogic()
    {
        yield return Person.IeWalkTo(_pointInOut.Place);
        yield return Wait.Seconds(Breath);
        CharerterGoInPool();
        yield return Wait.Seconds(Breath);
        CharerterInPool();
        yield return Wait.Seconds(Breath);
        _swimming = Run(SwimmingActivity());
        yield return IeWaitForTimer();

        StopSwimming();
        CharerterGoOutFromPool();
        yield return Wait.Seconds(Animations.JoyRandom() + Pause);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        StopSwimming();
        CharerterGoOutFromPool();
    }

    private void CharerterGoInPool()
    {
        Movement.StopMovement();
        Character.CharacterMask?.SetMaskInteraction(MaskUse.Outside);
    }

    private void CharerterInPool()
    {
        Movement.StopMovement();
        Person.ChangeParentToActivityTransform(_pool);
        Person.SwitchWalker(false);
        Person.Owner.Place = _pointToGoOut.Place;
        _currentMask = Person.Owner.Add(new SpriteMask { Picture = _maskSprite });
        Character.CharacterMask?.SetMaskInteraction(MaskUse.Outside);
        _swimmingCircle.Active = true;
        _swimmingCircle.SetParent(Person.Owner);
        (_swimmingCircle.LocalPosition, _swimmingCircle.LocalScale) = (_ringPlace, _ringScale);

        // Up to the chest in the ring, whoever it is.
        Person.Owner.Get<CharacterAfloat>()?.Sink(_ringPlace.Y * Person.Owner.LocalScale.Y);
    }

    private IEnumerator SwimmingActivity()
    {
        while (true)
            yield return Wait.Seconds(SwimInPoolToRandomPoint() + Pause);
    }

    /// <summary>Answers how many seconds that takes.</summary>
    private float SwimInPoolToRandomPoint()
    {
        if (Animations.PlayAnimation(AnimType.Pool_SwimIdle, isLoop: true) <= 0)
            Log.Write("<color=red>WARNING!!! Need to fix LocationPerson.Character.CharacterAnimations.PlayAnimation(AnimType.Pool_SwimIdle);</color>", this);
        float duration = Vector2.Distance(Person.Owner.Place, _currentSwimPoint.Place) / _swimSpeed;

        // Once there, it keeps looking where it swam.
        if (duration > 0.01f)
            Movement.RefreshRotation(_currentSwimPoint.Place);
        _currentTween = Person.Owner.MoveTo(_currentSwimPoint.Place, duration).Eased(_moveType).CacheTween(Person.Owner);
        return duration;
    }

    private void StopSwimming()
    {
        Stop(_swimming);
        _currentTween.KillIfValid();
    }

    private void CharerterGoOutFromPool()
    {
        Animations.StopLoopAction();
        Person.Owner.Get<CharacterAfloat>()?.GetOut();
        _swimmingCircle.Active = false;
        _swimmingCircle.SetParent(_pool);
        _currentMask?.Destroy();
        _currentMask = null;
        Character.CharacterMask?.SetMaskInteraction(MaskUse.None);
        Person.GetOff(_pool, _pointInOut);
    }
}
