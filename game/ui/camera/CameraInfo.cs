using System.Numerics;

namespace Leaflock.Game;

/// <summary>A camera move from one view to another. Linked sizes fit themselves to the window.</summary>
public sealed class CameraInfo
{
    public bool linkFromWithSmartAspectRatio = true;
    public Vector3 fromPos;
    public float fromSize;
    public bool linkToWithSmartAspectRatio = true;
    public Vector3 toPos;
    public float toSize;
}
