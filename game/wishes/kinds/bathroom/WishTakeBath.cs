using System.Collections;

namespace Leaflock.Game;

/// <summary>The boys splash in a tub full of foam; everybody else stands beside it and plays with the water. A tap makes foam.</summary>
public sealed class WishTakeBath : WishActivity, IClickWishLaucher
{
    /// <summary>What those do who don't climb in.</summary>
    private const string Beside = "tub-side";

    internal SceneObject _wayPoint = null!;
    internal SceneObject _bath = null!;
    internal SceneObject _takeBathPos = null!;

    /// <summary>How long before the end a child is taken out.</summary>
    internal float _timeOutBath = 0.4f;
    internal SceneObject _bathParticles = null!;

    /// <summary>Leads whoever stays outside from the middle of the tub to its front.</summary>
    internal CustomCharPositionsHolder? _fixedPositionHolder;

    /// <summary>The surface that hides what is under water.</summary>
    internal SpriteMask _waterSpriteMask = null!;
    internal Picture? _waterSpriteFixTavi;
    internal Picture? _waterSpriteFixOsko;
    internal Picture? _waterSpriteDefault;
    internal bool _reverseRefreshRotation;
    private bool _maskInteraction;
    private bool _particlesOn;
    private bool _inBath;

    public void StartOnClick() => BathParticles(!_particlesOn);

    public void BathParticles(bool on)
    {
        _bathParticles.Active = on;
        _particlesOn = on;
    }

    public void GoInBath(LocationPerson person)
    {
        _maskInteraction = true;
        person.Character.CharacterMask?.SetMaskInteraction(MaskUse.Outside);
        person.Character.CharacterMask?.SetEnableOrDisableSeparator(true);
        TurnToBath(person);
    }

    public void GoOutBath(LocationPerson person)
    {
        if (!_maskInteraction)
            return;

        _maskInteraction = false;
        person.Character.CharacterMask?.SetMaskInteraction(MaskUse.None);
        person.Character.CharacterMask?.SetEnableOrDisableSeparator(false);
    }

    public void SetCustomMaskSprite(LocationPerson person) => _waterSpriteMask.Picture = person.Character.CharacterType switch
    {
        CharacterType.Oskolan => _waterSpriteFixOsko,
        CharacterType.Tavi => _waterSpriteFixTavi,
        _ => _waterSpriteDefault,
    };

    protected override IEnumerator IeLogic() => Person.IsHero ? IeBathe() : IeStandBeside();

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        _waterSpriteMask.Picture = _waterSpriteDefault;
        BathParticles(false);
        _inBath = false;
    }

    protected override void AbortActivity()
    {
        Person.SortAsOne(true);
        bool wasInBath = _inBath;
        Person.ChangeParentToActivityTransform(null);
        if (wasInBath)
            Movement.PlaceNavOnNearest(_wayPoint.Place);
        GoOutBath(Person);
        Person.SwitchWalker(true);
    }

    private IEnumerator IeBathe()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_wayPoint.Place);

        Person.SwitchWalker(false);
        Movement.StopMovement();
        TurnToBath(Person);
        yield return Wait.Seconds(0.25f);

        // Not before, or the child would sit on air beside the tub.
        Person.Play(new AnimWishTakeBath(true));
        _inBath = true;
        BathParticles(true);
        GoInBath(Person);
        Person.ChangeParentToActivityTransform(_bath);
        Person.Owner.Place = _takeBathPos.Place + OffsetFor(_fixedPositionHolder);
        Person.SortAsOne(false);
        yield return IeWaitUntilLeft(_timeOutBath + 0.3f);

        SetCustomMaskSprite(Person);
        yield return IeWaitUntilLeft(_timeOutBath + 0.1f);

        _waterSpriteMask.Picture = _waterSpriteDefault;
        Person.Play(new AnimWishTakeBath(false));
        Person.SortAsOne(true);
        yield return IeWaitUntilLeft(_timeOutBath);

        Person.Owner.Place = _wayPoint.Place;
        Person.ChangeParentToActivityTransform(null);
        yield return IeWaitUntilLeft(0.1f);

        _inBath = false;
        Movement.PlaceNavOnNearest(_wayPoint.Place);
        Person.SwitchWalker(true);
        BathParticles(false);
        GoOutBath(Person);
        SetCompleteWish();
    }

    private IEnumerator IeStandBeside()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_takeBathPos.Place + OffsetFor(_fixedPositionHolder));

        Person.SwitchWalker(false);
        Person.StandFacing(_bath);
        Person.ShowInstead(Beside);
        Person.Play(new AnimWishTakeBath(true));
        _inBath = false;
        yield return Wait.Seconds(0.45f);

        SetCustomMaskSprite(Person);
        yield return IeWaitUntilLeft(_timeOutBath);

        _waterSpriteMask.Picture = _waterSpriteDefault;
        Person.Play(new AnimWishTakeBath(false));
        Person.SortAsOne(true);
        yield return IeWaitForTimer();

        Person.SwitchWalker(true);
        BathParticles(false);
        GoOutBath(Person);
        SetCompleteWish();
    }

    private void TurnToBath(LocationPerson person)
    {
        if (_reverseRefreshRotation)
            person.Movement.RefreshRotationReverse(_bath.Place);
        else
            person.Movement.RefreshRotation(_bath.Place);
    }
}
