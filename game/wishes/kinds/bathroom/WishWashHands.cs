using System.Collections;

namespace Leaflock.Game;

/// <summary>A person washes its hands at the basin, the boys on a stool. A tap opens and shuts the cupboard below.</summary>
public sealed class WishWashHands : WishActivity, IClickWishLaucher
{
    /// <summary>Over all parts of the basin, and on the stool.</summary>
    private const int BeforeBasin = 3;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _washBasin = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal SceneObject _washHandsPos = null!;
    internal SceneObject _stool = null!;
    internal SceneObject? _boxOpen;
    internal CommodeDoorAnimation? _doorAnimation;
    internal SceneObject _waterStream = null!;
    private bool _isBoxOpen;

    public void StartOnClick()
    {
        if (_doorAnimation is not null)
            _doorAnimation.StartAnimation(!_doorAnimation.IsOpen);
        else
            BoxOpen(!_isBoxOpen);
    }

    public void WaterStream(bool on) => _waterStream.Active = on;

    public void Stool(bool show) => _stool.Active = show;

    public void BoxOpen(bool open)
    {
        if (_boxOpen is null)
            return;

        _boxOpen.Active = open;
        _isBoxOpen = open;
    }

    protected override IEnumerator IeLogic()
    {
        CloseCupboard();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_washBasin);
        Person.Play(new AnimWishWashHands(true));
        Person.ChangeParentToActivityTransform(_washBasin);
        Character.SetSortingOrder(BeforeBasin);
        Stool(Person.IsHero);
        Person.Owner.Place = _washHandsPos.Place + OffsetFor(_fixedPositionHolder);
        Person.SwitchWalker(false);
        WaterStream(true);
        yield return IeWaitForTimer();

        Person.Play(new AnimWishWashHands(false));
        yield return Wait.EndOfFrame;
        WaterStream(false);
        StepAway();
        Movement.PlaceNavOnNearest(_wayPoint.Place);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        WaterStream(false);
    }

    protected override void AbortActivity() => StepAway();

    private void StepAway()
    {
        Stool(false);
        Person.StepDown();
    }

    private void CloseCupboard()
    {
        if (_doorAnimation is { IsOpen: true })
            _doorAnimation.StartAnimation(false);
        else
            _doorAnimation?.BreakAnimation(); // tapped a moment ago
        BoxOpen(false);
    }
}
