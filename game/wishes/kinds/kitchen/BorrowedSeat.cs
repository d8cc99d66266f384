namespace Leaflock.Game;

/// <summary>Another thing's seat, kept free for somebody who eats or works there. It is given back however that ends.</summary>
/// <param name="busy">In whose name it is kept.</param>
public sealed class BorrowedSeat(SceneObject busy, Action lost)
{
    private ISittingPosition? _seat;

    public ISittingPosition? Seat => _seat;

    public void Take(ISittingPosition seat)
    {
        _seat = seat;
        seat.SetWishBusy(busy);
        seat.OnWishStarted += HandleLost;
        seat.OnSittingPositionDestroy += HandleGone;
    }

    public void Return()
    {
        if (_seat is not { } seat)
            return;

        _seat = null;
        seat.OnWishStarted -= HandleLost;
        seat.OnSittingPositionDestroy -= HandleGone;
        seat.RemoveWishBusy(busy);
    }

    private void HandleLost() => lost();

    private void HandleGone(ISittingPosition seat) => lost();
}
