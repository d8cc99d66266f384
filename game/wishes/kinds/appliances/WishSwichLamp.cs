using System.Collections;

namespace Leaflock.Game;

/// <summary>A person turns on a lamp, enjoys its light, and turns it off again. A tap does the same.</summary>
public sealed class WishSwichLamp : WishActivity, IClickWishLaucher
{
    internal SceneObject? _wayPoint;
    internal SceneObject _lamp = null!;
    internal SceneObject _swichLampPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal SceneObject? _lightGO;
    private bool _lightIsOn;
    private Routine? _joy;

    public void StartOnClick() => SwithLight(!_lightIsOn);

    public void SwithLight(bool on)
    {
        if (_lightGO is not null)
            _lightGO.Active = on;
        _lightIsOn = on;
    }

    protected override IEnumerator IeLogic()
    {
        SwithLight(false);
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_swichLampPos.Place + OffsetFor(_fixedPositionHolder));

        Person.StandFacing(_lamp);
        Person.Owner.Place = _swichLampPos.Place + OffsetFor(_fixedPositionHolder);
        Person.SwitchWalker(false);
        Person.Play(new AnimWishLamp());
        SwithLight(true);
        _joy = Run(Person.IePassTime());
        yield return IeWaitForTimer();
        Stop(_joy);

        Person.Play(new AnimWishLamp());
        yield return Wait.Seconds(0.3f);
        SwithLight(false);
        yield return Wait.Seconds(1.5f);
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        Stop(_joy);
        SwithLight(false);
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);
}
