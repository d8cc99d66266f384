/*
 * Seats a person on a chair for the length of the timer and lets it eat when free food lies in the
 * chair's zone. IeLogic walks there, locks the dragging of the chair, raises the person's sorting
 * order and then either eats or waits. GetUp takes back the lock and the order, both at the normal
 * end and on AbortActivity. A running Meal keeps its food from others, so each way out has to pass
 * through EndMeal.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person sits on a chair, and eats if there is something on a table before it.</summary>
public sealed class WishSitOnChair : WishSeat
{
    private const float HeroClimbTime = 0.4f;
    private const float TableDistance = 8;
    private const int BeforeTheChair = 20;

    internal ProductGO _productGO = null!;
    internal SceneObject _sitPos = null!;
    internal bool _directionRight;
    /// <summary>
    /// Chooses the sitting animation here and is also what borrowers get from
    /// GetSittingPositionType.
    /// </summary>
    internal SittingPositionType _sitingAnimationType = SittingPositionType.Chair;
    internal TriangleZoneVisualiser? _triangleZoneToFindFood;
    private Meal? _meal;
    private int _defSortingOrder;
    private bool _orderChanget;

    protected override SceneObject SitPosition => _sitPos;

    public override SittingPositionType GetSittingPositionType() => _sitingAnimationType;

    public override SceneObject GetParentPosition() => _productGO.Owner;

    public bool IsPositionInTriangle(Vector2 point) => _triangleZoneToFindFood?.IsPositionInTriangle(point) ?? false;

    /// <summary>
    /// The result is true exactly when food isn't null, which is why IeLogic may pass it on with a
    /// null-forgiving mark.
    /// </summary>
    public bool TryFindFoodInZone(out FoodOnTable? food)
    {
        food = _triangleZoneToFindFood is null ? null : FindFood();
        if (food is not null)
            Log.Write($"TryFindFoodInZone : {food.Owner.Name}", this);
        else if (_triangleZoneToFindFood is not null)
            Log.Write("TryFindFoodInZone : ничего подходящего не нашли", this);
        return food is not null;
    }

    protected override IEnumerator IeLogic()
    {
        TellStarted();
        // The walk doesn't use up sitting time: the timer stands still until the person has
        // arrived.
        TimerPause();
        yield return null;
        yield return Person.IeWalkTo(_wayPoint.Place);

        TimerUnPause();
        SwitchProductDrag(false);
        Person.ChangeParentToActivityTransform(_productGO.Owner);
        Movement.StopMovement();
        TurnToTable();
        Person.Play(new AnimSitVariational(_sitingAnimationType));
        // The hero gets 0.4 seconds of the animation before being moved onto the seat; others are
        // placed at once.
        if (Person.IsHero)
            yield return Wait.Seconds(HeroClimbTime);
        PlaceOnSeat();
        ChengeSortingOrder(true);
        Person.SwitchWalker(false);

        if (TryFindFoodInZone(out FoodOnTable? food))
            yield return IeEat(food!);
        else
            yield return IeWaitUntilLeft(0.3f);

        Animations.StopLoopAction();
        if (Person.IsHero)
            yield return IeWaitUntilLeft(0.4f);
        yield return IeWaitUntilLeft(0.2f);

        Movement.PlaceNavOnNearest(_wayPoint.Place);
        GetUp();
        SetCompleteWish();
    }

    /// <summary>
    /// An abort in the middle of a meal skips the end of IeEat, so the food is freed and the
    /// animation listener removed here.
    /// </summary>
    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        EndMeal();
    }

    protected override void AbortActivity() => GetUp();

    private void GetUp()
    {
        ChengeSortingOrder(false);
        Person.StepDown();
        SwitchProductDrag(true);
    }

    /// <summary>
    /// An explicit look mark wins over _directionRight; without one, the flag decides between
    /// facing the seat mark and turning the reverse way.
    /// </summary>
    private void TurnToTable()
    {
        if (_lookAtPosition is { } look)
            Movement.RefreshRotation(look.Place);
        else if (_directionRight)
            Movement.RefreshRotation(_sitPos.Place);
        else
            Movement.RefreshRotationReverse(_sitPos.Place);
    }

    private IEnumerator IeEat(FoodOnTable food)
    {
        _meal = new Meal(Person, food);
        // A round takes 3 seconds and starts only with more than 3 left, so it can't outlast the
        // timer. With 10 seconds left, rounds leave about 7, 4 and 1, and then the meal ends.
        while (GetLeftTime > 3)
        {
            yield return Wait.Seconds(1);
            Person.Play(new AnimWishTableSitEat());
            yield return Wait.Seconds(2);
        }

        EndMeal();
    }

    /// <summary>
    /// May be called repeatedly: once the field is null, a second call does nothing, so an abort
    /// without a meal is harmless.
    /// </summary>
    private void EndMeal()
    {
        _meal?.End();
        _meal = null;
    }

    private FoodOnTable? FindFood()
    {
        foreach (WishBase wish in WishController.Instance.Alive()?.Wishes ?? [])
        {
            // Measured from the chair to the table's owner, before any single food is tested
            // against the zone; a table at exactly 8 still counts.
            if (wish is not IFoodOnTableHolder table || Vector2.Distance(wish.Owner.Place, Owner.Place) > TableDistance)
                continue;

            // The first match wins, by the order of the wishes and then of the foods, not the
            // nearest one.
            foreach (FoodOnTable food in table.GetFoods())
                if (food is { IsBusy: false } && food.IsAlive() && IsPositionInTriangle(food.GetPosition()))
                    return food;
        }

        return null;
    }

    /// <summary>Nobody carries a chair away from under somebody.</summary>
    private void SwitchProductDrag(bool on) => _productGO.MouseDrag?.SetEnableDisableDrag(on, isUseMouseUpEvents: false);

    private void ChengeSortingOrder(bool on)
    {
        if (on)
        {
            // The person's own order is saved before it is overwritten. Two calls with true in a
            // row would save 20 as that order, so each needs a call with false in between.
            _defSortingOrder = Character.SortingGroup?.Order ?? 0;
            Character.SetSortingOrder(BeforeTheChair);
            _orderChanget = true;
        }
        else if (_orderChanget)
        {
            Character.SetSortingOrder(_defSortingOrder);
            _orderChanget = false;
        }
    }
}
