using System.Numerics;

namespace Leaflock.Game.CameraScaler;

/// <summary>What a camera shows in a window of one shape.</summary>
public sealed class CameraAspectRatioStats
{
    /// <summary>Width by height; 0 marks an empty one.</summary>
    public float aspectRatio;

    /// <summary>Half the height of the view, or degrees for a camera with a lens.</summary>
    public float mainCamera_scale;

    public Vector3 mainCamera_pos;
    public Quaternion mainCameraRotation = Quaternion.Identity;

    public CameraAspectRatioStats() { }

    public CameraAspectRatioStats(Camera camera) : this(camera.Aspect, camera.Owner) { }

    public CameraAspectRatioStats(float aspect, SceneObject camera)
    {
        aspectRatio = aspect;
        mainCamera_pos = camera.Position;
        mainCameraRotation = camera.Rotation();
        if (camera.Get<Camera>() is { } lens)
            mainCamera_scale = lens.Lens > 0 ? lens.Lens : lens.Size;
    }
}
