namespace Leaflock.Game;

/// <summary>The plane on which the world lies.</summary>
public enum CameraPlaneAxes
{
    XY_2D_SIDESCROLL,
    XZ_TOP_DOWN,
}
