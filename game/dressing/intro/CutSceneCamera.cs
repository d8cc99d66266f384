using Leaflock.Game.Base;

namespace Leaflock.Game;

/// <summary>Moves a camera from shot to shot.</summary>
internal static class CutSceneCamera
{
    /// <summary>Gives the move, to be waited for.</summary>
    public static Tween SetCameraToCamParam(this CameraController camera, CutSceneCameraData data, Action? onComplete = null)
    {
        // Two moves at once would tear the picture to and fro.
        camera.KillAllTweens();
        camera.Size(SizeOf(data.CamParam), data.Duration, null, data.Ease);
        return camera.MoveTo(data.CamParam.Owner, data.Duration, onComplete, data.Ease).Tweener!;
    }

    /// <summary>Large enough for all that is to be seen, also in a narrow window.</summary>
    private static float SizeOf(CamParam station) =>
        station.FitToSprite is { } area && Camera.Main is { } main ? Math.Max(station.OrtoSize, area.Bounds.Width / 2 / main.Aspect) : station.OrtoSize;
}
