namespace Leaflock.Game;

/// <summary>Down the little slide indoors, and up again.</summary>
public sealed class WishRideOnSlide : WishRide
{
    internal SceneObject _slide = null!;
    internal SceneObject _rideOnSlidePos = null!;

    protected override SceneObject Seat => _slide;

    protected override SceneObject SeatPlace => _rideOnSlidePos;

    protected override string Motion => "slide-indoors";
}
