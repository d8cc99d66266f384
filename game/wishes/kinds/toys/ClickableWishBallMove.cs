using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The ball rolls into the middle of its room and home again.</summary>
public sealed class ClickableWishBallMove : ClickableWish
{
    private const float RollTime = 1.4f;
    private const float FloorNear = 100;

    private static readonly Wait _start = Wait.Seconds(0.1f), _look = Wait.Seconds(0.2f);

    internal BallMovement _ballMovement = null!;

    /// <summary>Where its room isn't known.</summary>
    internal Vector2 _centrOfRoomPosition;
    private Vector2 _savedPosition;
    private ProductGridPlacer? _placer;
    private MouseDrag? _drag;
    private bool _isAway;

    protected override void OnEnabled()
    {
        _placer = ProductHolder?.ProductGO?.ProductGridPlacer;
        _drag = ProductHolder?.ProductGO?.MouseDrag;
        if (_placer is not null)
            _placer.OnFullyPlaced += HandlePlaced;
        if (_drag is not null)
            _drag.OnDragStart += HandleDragStart;
    }

    /// <summary>One that has always lain there was never put down.</summary>
    protected override void OnFirstFrame() => _savedPosition = Thing.Place;

    protected override void OnDisabled()
    {
        if (_placer is not null)
            _placer.OnFullyPlaced -= HandlePlaced;
        if (_drag is not null)
            _drag.OnDragStart -= HandleDragStart;
        Halt();
        if (_isAway)
            Thing.Place = _savedPosition;
        _isAway = false;
    }

    /// <summary>Whoever taps the ball calls <see cref="Action"/>.</summary>
    public override void StartOnClick() { }

    public void Action()
    {
        Log.Write("on click", this);
        Halt();
        Run(IeRoll());
    }

    protected override void AbortWishLogic(LocationPerson? aborter) => StopAll();

    private IEnumerator IeRoll()
    {
        yield return _start;
        _isAway = true;
        yield return IeRollTo(Middle());
        yield return IeRollTo(_savedPosition);
        Thing.Place = _savedPosition;
        _isAway = false;
    }

    private IEnumerator IeRollTo(Vector2 place)
    {
        // The course is drawn for a certain time, however long the way is.
        _ballMovement._speed = Vector2.Distance(Thing.Place, place) / RollTime;
        Sound();
        _ballMovement.MoveToPoint(place);
        do
            yield return _look;
        while (_ballMovement.InMove);
    }

    private Vector2 Middle()
    {
        GridArea? room = _placer?.Grid.Alive() ?? _placer?.GetCastGrids().FirstOrDefault();
        Vector2 middle = room is { Cells: { Count: > 0 } cells } ? (cells[0].pos + cells[^1].pos) / 2 : _centrOfRoomPosition;

        // Not under a table.
        return Stage.Current.Floor.Nearest(middle, FloorNear, out Vector2 free) ? free : middle;
    }

    private void Halt()
    {
        StopAll();
        if (_ballMovement.IsAlive())
            _ballMovement.Abort();
    }

    private void HandlePlaced(ProductGridPlacer placer) => (_savedPosition, _isAway) = (placer.Owner.Place, false);

    private void HandleDragStart(MouseDrag drag)
    {
        Halt();
        _isAway = false;
    }
}
