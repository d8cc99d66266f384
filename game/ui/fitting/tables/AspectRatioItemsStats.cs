using System.Numerics;

namespace Leaflock.Game.CameraScaler;

/// <summary>Where an object stands in a window of one shape.</summary>
public sealed class AspectRatioItemsStats
{
    /// <summary>Width by height; 0 marks an empty one.</summary>
    public float aspect;

    public Vector3 point;
    public Quaternion rotation = Quaternion.Identity;
    public Vector3 scale;
    public Vector3 localpoint;
    public Quaternion localrotation = Quaternion.Identity;
    public Vector3 localscale;

    public AspectRatioItemsStats() { }

    public AspectRatioItemsStats(Camera camera, SceneObject item)
    {
        aspect = camera.Aspect;
        (point, rotation, scale) = (item.Position, item.Rotation(), item.WorldScale);
        (localpoint, localrotation, localscale) = (item.LocalPosition, item.LocalRotation(), item.LocalScale);
    }
}
