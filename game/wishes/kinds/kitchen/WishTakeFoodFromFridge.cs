using System.Collections;
using System.Numerics;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>A person opens the fridge and eats out of it.</summary>
public sealed class WishTakeFoodFromFridge : WishActivity, IClickWishLaucher
{
    internal ProductGO _fridge = null!;
    internal SceneObject _takeFoodFromFridgePos = null!;
    internal ProductFridge _productFridge = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    private bool _isOpen;
    private bool? _couldBeDragged;

    public void StartOnClick()
    {
        Log.Write("StartOnClick()", this);
        DoorOpen(!_isOpen);
    }

    public void DoorOpen(bool on)
    {
        _isOpen = on;
        if (on)
            _productFridge.Open();
        else
            _productFridge.Close();
    }

    protected override IEnumerator IeLogic()
    {
        yield return null;
        HoldFast();
        Vector2 target = _takeFoodFromFridgePos.Place + OffsetFor(_fixedPositionHolder);
        yield return Person.IeWalkNearOrFar(target);

        Person.StandFacing(_fridge.Owner);
        Person.SwitchWalker(false);
        Person.Owner.Place = target;
        Person.Play(Eating(true));
        yield return Wait.Seconds(0.2f);

        DoorOpen(true);
        yield return IeWaitUntilLeft(1);
        Person.Play(Eating(false));
        yield return IeWaitForTimer();

        Person.Play(new AnimClose());
        LetGo();
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        LetGo();
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);

    private Anim Eating(bool on) => Person.IsHero ? new AnimWishRefrigeratorEat(on) : new AnimWishRefrigeratorEatLoop(on);

    /// <summary>Nobody carries it away from somebody who eats.</summary>
    private void HoldFast()
    {
        _couldBeDragged = _fridge.MouseDrag?.IsDragEnabled;
        _fridge.MouseDrag?.SetEnableDisableDrag(false, isUseMouseUpEvents: false);
    }

    private void LetGo()
    {
        DoorOpen(false);

        // As it was found: furniture follows no finger that hasn't rested on it. One that did may have it by now, and keeps it.
        if (_couldBeDragged is { } could && _fridge.MouseDrag is { IsDraggingNow: false } drag)
            drag.SetEnableDisableDrag(could, isUseMouseUpEvents: false);
        _couldBeDragged = null;
    }
}
