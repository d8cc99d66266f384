/*
 * Has a person stand at a fixed spot and repeat pouring and pausing until the wish's timer runs
 * out, with a flower for each round. WaterFlowerActivity runs as a routine beside IeLogic, so both
 * the regular end and an abort have to stop it. AddFlower serves the watering and the taps alike,
 * and finds a free place by asking each flower for Growthed.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>How the can is held.</summary>
public enum FlowerAnimationType { Spray, Water }

/// <summary>Flowers come out of the earth while somebody waters it. A tap also brings one.</summary>
public sealed class WishWaterTheFlower : WishActivity, IClickWishLaucher
{
    private const float PouringTime = 2, PauseTime = 0.5f;

    internal SceneObject _goParent = null!;
    internal SceneObject _useWishPos = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal SceneObject? _waterStreamGO;

    /// <summary>In the order in which they grow.</summary>
    internal FlowerAnimator?[] _flowers = [];
    internal FlowerAnimationType animationType = FlowerAnimationType.Water;
    private Routine? _waterFlowerRoutine;

    public void StartOnClick() => AddFlower();

    public void AddFlower()
    {
        foreach (FlowerAnimator? flower in _flowers)
        {
            // Passes over empty slots and flowers that are already up. With the first one up and
            // the second slot empty, the third grows; with none left, nothing happens.
            if (flower is not { Growthed: false })
                continue;

            flower.PlayGrowth();
            return;
        }
    }

    public void SwithLight(bool on)
    {
        if (_waterStreamGO is not null)
            _waterStreamGO.Active = on;
    }

    public IEnumerator WaterFlowerActivity()
    {
        // A round takes 2.5 seconds and its flower comes after 2, so 6 seconds of watering bring
        // two flowers, at 2 and 4.5.
        while (LocationPerson.IsAlive())
        {
            Person.Play(new AnimWishWaterTheFlower(animationType == FlowerAnimationType.Water));
            yield return Wait.Seconds(PouringTime);
            AddFlower();
            yield return Wait.Seconds(PauseTime);
        }
    }

    protected override IEnumerator IeLogic()
    {
        // Worked out once, so that the walk and the placing after it use the same spot.
        Vector2 place = _useWishPos.Place + OffsetFor(_fixedPositionHolder);
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(place);

        TimerUnPause();
        Person.StandFacing(_goParent);
        Person.SwitchWalker(false);
        Person.Owner.Place = place;
        _waterFlowerRoutine = Run(WaterFlowerActivity());
        yield return IeWaitForTimer();

        Stop(_waterFlowerRoutine);
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        Stop(_waterFlowerRoutine);
        base.AbortWishLogic(aborter);
        SwithLight(false);
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);
}
