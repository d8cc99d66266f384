/*
 * Tells the shared ride logic in WishRide which part carries the rider, where to sit and which
 * motion replaces dancing.
 */
namespace Leaflock.Game;

/// <summary>On the swing that hangs indoors.</summary>
public sealed class WishRideOnSwing : WishRide
{
    internal SceneObject _swing = null!;
    internal SceneObject _rideOnSwingPos = null!;

    protected override SceneObject Seat => _swing;

    protected override SceneObject SeatPlace => _rideOnSwingPos;

    protected override string Motion => "swing";
}
