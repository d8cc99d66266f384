using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody carries the kettle to a free stove. Grown-ups make it boil; the boys can't find the switch.</summary>
public sealed class DragableWishKettle : DragableWishInHand
{
    private const string Reason = "DragableWishKettle";
    private const int OrderOnStove = 5;
    private const float StepAside = 0.8f;

    /// <summary>Where the second one finds room, behind the first.</summary>
    private static readonly Vector3 _nextPlate = new(0.4f, 0.2f, 0);

    /// <summary>Its steam.</summary>
    internal SceneObject? _pfx;
    private WishCookFood? _wishCookFood;

    /// <summary>Where it stood before it came onto a stove.</summary>
    private Vector2 _place;

    protected override void OnEnabled()
    {
        if (Product?.MouseDrag is { } drag)
            drag.OnDragStart += HandleDragStart;
    }

    protected override void OnDisabled()
    {
        if (Product?.MouseDrag is { } drag)
            drag.OnDragStart -= HandleDragStart;
    }

    /// <summary>A stove that is thrown away doesn't take it along.</summary>
    protected override void OnLeaving(SceneObject leaving)
    {
        base.OnLeaving(leaving);
        if (leaving == _parentTr || leaving.IsBelow(_parentTr) || _wishCookFood is null)
            return;

        LeaveStove();
        _parentTr.Place = _place;
    }

    protected override IEnumerator IeLogic()
    {
        WishCookFood? free = WishController.Instance.Alive()?.Wishes.OfType<WishCookFood>().FirstOrDefault(static stove => !stove.IsInUseNow);
        if (free is null)
            return IeRefuse();

        if (_wishCookFood is null)
            _place = _parentTr.Place;
        LeaveStove();
        _wishCookFood = free;
        return IeCarryTo(free);
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        RefreshOnGrids();
        ShowSteam(false);
        _wishCookFood.Alive()?.RemoveBlocker(Owner, "no");
        _collider2D.Enabled = true;

        // What stands on the stove already stays there, until somebody takes it.
        if (_wishCookFood.IsAlive() && _parentTr.IsBelow(_wishCookFood.KettlePlacePivot))
            return;

        Hold(false);
        _wishCookFood = null;
    }

    protected override void AbortActivity() => Drop();

    /// <summary>A step aside, so that the player can see the steam.</summary>
    private static Vector2 Beside(WishCookFood stove) =>
        stove.WayPoint + new Vector2(stove.KettlePlacePivot.Place.X < stove.WayPoint.X ? StepAside : -StepAside, 0);

    private void PutOn(WishCookFood stove)
    {
        UnTake();
        int plate = 0;
        while (stove.KettlePlacePivot.Children.Any(other => other.LocalPosition == _nextPlate * plate))
            plate++;
        _parentTr.SetParent(stove.KettlePlacePivot);
        _parentTr.LocalPosition = _nextPlate * plate;
        _parentTr.Get<ThingSounds>()?.Call("put");

        // Among the stove's own drawings, not among the room's furniture.
        _parentTr.Get<IsoSpriteSorting>()?.TryUnregister();
        _sortingGroup.Order = OrderOnStove - plate;
    }

    private IEnumerator IeCarryTo(WishCookFood stove)
    {
        PickUp();
        stove.AddBlocker(Owner, Reason);
        yield return Wait.Seconds(Breath);

        Take();
        if (!Person.IsHero)
            _parentTr.LocalPlace += _fixedPositionInHand;
        Movement.StopMovement();
        yield return Wait.Seconds(Breath);

        TimerPause();
        Vector2 there = Beside(stove);
        yield return Person.IeWalkTo(there);
        TimerUnPause();
        if (!stove.IsAlive() || !stove.Owner.IsActive || Beside(stove) != there)
        {
            // Somebody has carried it off in the meantime.
            SetAbortWish(null);
            yield break;
        }

        yield return Wait.Seconds(0.5f);

        Person.StandFacing(stove.KettlePlacePivot);
        yield return Wait.Seconds(0.2f);

        PutOn(stove);
        yield return Wait.Seconds(0.5f);
        yield return Person.IsHero ? IeFail() : IeBoil();

        stove.RemoveBlocker(Owner, "no");
        _collider2D.Enabled = true;
        if (Person.IsHero)
            SetRefused();
        else
            SetCompleteWish();
    }

    private IEnumerator IeFail()
    {
        Person.Play(new AnimFail());
        yield return IePlayFor(3);
        yield return IePlayFor(1);
    }

    private IEnumerator IeBoil()
    {
        Person.Play(new AnimWishLamp());
        yield return IePlayFor(3);
        ShowSteam(true);
        yield return IePlayFor(1.5f);
        Person.Play(new AnimWishLamp());
        yield return Wait.Seconds(0.5f);
        ShowSteam(false);
        yield return IePlayFor(1);
    }

    private void ShowSteam(bool isShown)
    {
        if (_pfx is not null)
            _pfx.Active = isShown;
    }

    private void HandleDragStart(MouseDrag drag) => LeaveStove();

    private void LeaveStove()
    {
        if (_wishCookFood is null)
            return;

        _wishCookFood = null;
        _parentTr.SetParent(null);
        _parentTr.LocalScale = Vector3.One;
        _parentTr.Get<IsoSpriteSorting>()?.TrySetup();
        Hold(false);
    }
}
