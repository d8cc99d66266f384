using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody dances with the ball in the hand and throws it back to where it lay.</summary>
public sealed class DragableWishHitBall : DragableWishInHand
{
    private const float PickTime = 0.5f, DanceTime = 5, FlightTime = 0.75f, ThrowTime = 1;

    /// <summary>After it was put somewhere else, until that is its home.</summary>
    private const float SettleTime = 0.5f;

    /// <summary>Lies under the ball as long as the ball lies there.</summary>
    internal SceneObject _decorUIGO = null!;
    internal BallMovement _ballMovement = null!;
    private Vector2 _savedPosition;

    protected override void OnEnabled()
    {
        _ballMovement.OnMoveComplete += LieDown;
        if (Product?.ProductGridPlacer is { } placer)
            placer.OnFullyPlaced += HandlePlaced;
    }

    protected override void OnFirstFrame()
    {
        // By now it has been put where its record says.
        if (_savedPosition == default)
            _savedPosition = _parentTr.Place;
    }

    protected override void OnDisabled()
    {
        _ballMovement.OnMoveComplete -= LieDown;
        if (Product?.ProductGridPlacer is { } placer)
            placer.OnFullyPlaced -= HandlePlaced;
    }

    protected override IEnumerator IeLogic()
    {
        Log.Write("<color=red>IEProcess</color>", this);
        Movement.StopMovement();
        _ballMovement.Abort();
        PickUp();
        _decorUIGO.Active = false;
        yield return Wait.Seconds(Breath);

        Take();
        _parentTr.LocalPlace = _fixedPositionInHand;
        yield return Wait.Seconds(PickTime);

        _parentTr.LocalPlace = _fixedPositionInHand;
        Person.Play(new AnimRandomDanceLoop(true));
        for (int beat = 0; beat < DanceTime && !IsTimerFinished; beat++)
        {
            _parentTr.Get<ThingSounds>()?.Call("play");
            yield return IePlayFor(1);
        }

        UnTake();

        // The course is drawn for a certain time, however long the way is.
        _ballMovement._speed = Vector2.Distance(_parentTr.Place, _savedPosition) / FlightTime;
        _ballMovement.MoveToPoint(_savedPosition);
        yield return Wait.Seconds(ThrowTime);

        LetGo();
        _decorUIGO.Active = true;
        SetCompleteWish();
    }

    protected override void EndWishLogic()
    {
        // Ends the changes of dance, too.
        Person.Play(new AnimDanceLoop(enable: false));
        Character.GetItemHolder(ItemHolderType.LeftHand)?.Untake();
        RefreshOnGrids();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        LetGo();
        _decorUIGO.Active = true;
        RefreshOnGrids();
    }

    protected override void AbortActivity()
    {
        _ballMovement.Abort();
        Drop();
    }

    private void HandlePlaced(ProductGridPlacer placer)
    {
        // By then somebody may have it in his hand.
        Vector2 place = placer.Owner.Place;
        this.Wait(SettleTime, () => _savedPosition = place);
    }

    /// <summary>A short flight ends before its curve does.</summary>
    private void LieDown() => _parentTr.Place = _savedPosition;
}
