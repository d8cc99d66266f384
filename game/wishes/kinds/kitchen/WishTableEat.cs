/*
 * Feeds a person from the table. IeLogic chooses food first, then a chair near it, and returns the
 * steps for sitting, for standing, or for crumbs if no food was found. It isn't an iterator
 * itself, so food and chair are taken as soon as it is called, before the first step. StandUp ends
 * the three courses; it and an abort both go through PutBack, which ends the meal and returns the
 * chair.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person eats something from the table: on a chair that stands before it, or else standing.</summary>
public sealed class WishTableEat : WishActivity, IFoodOnTableHolder
{
    private const float SitDownTime = 0.5f, BiteTime = 2;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _table = null!;
    internal SceneObject? _plate;
    internal FoodOnTable[] _foodsOnTable = [];
    private Meal? _currentFoodOnTable;
    private FoodOnTable? _lastSelected;
    /// <summary>
    /// Where the person walks to and where StandUp puts the walker back. IeLogic sets it to the
    /// table's point, then the food's; a chair replaces it with its own.
    /// </summary>
    private Vector2 wayPoint;
    private BorrowedSeat _currentIiSittingPosition = null!;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        // If the chair is lost to another wish or destroyed, the meal is aborted, and that gives
        // the chair back. LocationPerson is read at that moment, not now.
        _currentIiSittingPosition = new BorrowedSeat(Owner, () => SetAbortWish(LocationPerson));
    }

    public FoodOnTable[] GetFoods() => _foodsOnTable;

    protected override IEnumerator IeLogic()
    {
        wayPoint = _wayPoint.Place;
        if (!TryGetFreeFoodOnTable(out FoodOnTable? food))
            return IeLogicFail();

        _currentFoodOnTable = new Meal(Person, food!);
        wayPoint = food!.StandEatWayPoint;
        if (!food.TriangleZone.TryToFindSittingPosition(Person, out ISittingPosition? seat))
            return IeLogicStand(food);

        _currentIiSittingPosition.Take(seat!);
        return IeLogicSit(seat!);
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        if (_plate is not null)
            _plate.Active = false;
        base.AbortWishLogic(aborter);
        PutBack();
    }

    protected override void AbortActivity() => Person.StepDown();

    /// <summary>Another one than last time, unless that comes last.</summary>
    private bool TryGetFreeFoodOnTable(out FoodOnTable? food)
    {
        FoodOnTable[] foods = [.. _foodsOnTable.ShuffleIE()];
        // Last time's food counts only at the end of the shuffled row. If that was A, the row A,
        // B, C gives B when B is free; B, C, A with B and C busy gives A again. A single food can
        // thus be chosen repeatedly, and an empty table gives null.
        food = Array.Find(foods, x => !x.IsBusy && (x != _lastSelected || x == foods[^1]));
        if (food is not null)
            _lastSelected = food;
        return food is not null;
    }

    private IEnumerator IeLogicSit(ISittingPosition seat)
    {
        Log.Write("IeLogicSit", this);
        yield return null;
        TimerPause();
        wayPoint = seat.GetWayPoint();
        yield return Person.IeWalkTo(wayPoint);

        TimerUnPause();
        Movement.StopMovement();
        Person.ChangeParentToActivityTransform(seat.GetParentPosition());
        Movement.RefreshRotation(seat.GetlookPoint());
        Person.SwitchWalker(false);
        Person.Owner.Place = seat.GetPointToSit(Character.CharacterType);
        Person.Play(new AnimSitVariational(seat.GetSittingPositionType()));
        // 0.5 + 1 = 1.5 s pass before the first bite.
        yield return Wait.Seconds(SitDownTime + 1);

        // A bite starts every 2 s while more than 2 s are left: with 7 s left, bites start at 7, 5
        // and 3, and the loop ends at 1.
        while (GetLeftTime > BiteTime)
        {
            Person.Play(new AnimWishTableSitEat());
            yield return IeWaitUntilLeft(GetLeftTime - BiteTime); // by its own time, which may be ended early
        }

        yield return IeWaitUntilLeft(0.1f);
        Animations.StopLoopAction();
        yield return IeWaitForTimer();
        // The person leaves the chair's transform before StandUp returns the chair and moves the
        // walker.
        Person.ChangeParentToActivityTransform(null);
        StandUp();
    }

    private IEnumerator IeLogicStand(FoodOnTable food)
    {
        Log.Write("IeLogicStand", this);
        return IeEatStanding(() => PlayFoodEatAnimation(food.FoodType));
    }

    /// <summary>Nothing is left, but there are always crumbs.</summary>
    private IEnumerator IeLogicFail()
    {
        Log.Write("IeLogicFail()", this);
        return IeEatStanding(PlayRandomEatAnimation);
    }

    /// <summary>
    /// The bite is handed over as a function, so a new motion can be asked for at a repeat; for
    /// crumbs that means another random one.
    /// </summary>
    private IEnumerator IeEatStanding(Func<Anim> bite)
    {
        yield return null;
        TimerPause();
        yield return Person.IeWalkTo(wayPoint);

        TimerUnPause();
        Person.StandFacing(_table);
        Person.SwitchWalker(false);
        yield return Person.IeRepeat(bite, this);

        Person.EndRepeated(new AnimWishTableEat(false));
        StandUp();
    }

    /// <summary>
    /// The walker is set down at wayPoint, where the person had walked to, before it is switched
    /// on; a seated person is elsewhere.
    /// </summary>
    private void StandUp()
    {
        PutBack();
        Movement.PlaceNavOnNearest(wayPoint);
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    /// <summary>The meal onto the table, the chair to whoever wants it.</summary>
    private void PutBack()
    {
        _currentFoodOnTable?.End();
        _currentFoodOnTable = null;
        _currentIiSittingPosition.Return();
    }

    private static Anim PlayRandomEatAnimation() => PlayFoodEatAnimation((FoodOnTableType)Dice.Range(0, 4));

    private static Anim PlayFoodEatAnimation(FoodOnTableType type) =>
        type == FoodOnTableType.drink ? new AnimWishDrinking(true) : new AnimWishTableEat(true);
}
