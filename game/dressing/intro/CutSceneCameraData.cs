namespace Leaflock.Game;

/// <summary>One view of a scripted scene, and how the camera gets there.</summary>
public sealed class CutSceneCameraData
{
    public CamParam CamParam = null!;

    /// <summary>In seconds.</summary>
    public float Duration;
    public Ease Ease;
}
