using System.Collections;

namespace Leaflock.Game;

/// <summary>A person washes up. A tap on the sink lets the water run, or stops it.</summary>
public sealed class WishWashDishes : WishActivity, IClickWishLaucher
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _washBasin = null!;
    internal SceneObject _waterStream = null!;
    private bool _streamIsOn;

    public void StartOnClick() => WaterStream(!_streamIsOn);

    public void WaterStream(bool on)
    {
        _streamIsOn = on;
        _waterStream.Active = on;
    }

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        Person.StandFacing(_washBasin);
        Person.Play(new AnimWishWashDishes(true));
        Person.SwitchWalker(false);
        WaterStream(true);
        yield return IeWaitForTimer();

        Person.Play(new AnimWishWashDishes(false));
        WaterStream(false);
        Movement.PlaceNavOnNearest(_wayPoint.Place);
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        WaterStream(false);
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);
}
