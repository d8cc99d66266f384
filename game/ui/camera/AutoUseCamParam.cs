using static Leaflock.Game.Base.CameraController;

namespace Leaflock.Game;

/// <summary>Fits the view to a station as soon as the scene begins.</summary>
public sealed class AutoUseCamParam : Component
{
    internal bool _useOnStar = true;
    internal CamParam _camParam = null!;
    internal Base.CameraController _cameraController = null!;
    internal float _duration = 0.5f;
    internal FitType _fitType = FitType.Horizontal;

    protected override void OnFirstFrame()
    {
        if (_useOnStar && _camParam.FitToSprite is { } area)
            _cameraController.FitToSprite(area, _fitType, _duration);
    }
}
