/*
 * Raises the upper zoom limit of CameraZoom once, on the first frame, if the main camera is wider
 * than 2.3 to 1: 2560 by 1080 gives 2.37 and passes, 2400 by 1080 gives 2.22 and keeps the usual
 * limit.
 */
namespace Leaflock.Game;

/// <summary>Very wide screens may show more of the house.</summary>
public sealed class CameraZoomCustom : Component
{
    private const float VeryWide = 2.3f;

    internal CameraZoom? cameraZoom;
    internal float camZoomMax = 16.5f;
    private Camera? mainCamera;

    protected override void OnConfigure() => cameraZoom ??= Owner.Get<CameraZoom>();

    protected override void OnFirstFrame()
    {
        mainCamera = Camera.Main;
        if (cameraZoom is null || mainCamera is null || mainCamera.Aspect <= VeryWide)
            return;

        Log.Write($" 21:9, 22:9, 23:9 Aspect = {mainCamera.Aspect}", this);
        cameraZoom.camZoomMax = camZoomMax;
    }
}
