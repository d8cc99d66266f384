namespace Leaflock.Game;

/// <summary>Shows the same width of the world in a window of any shape.</summary>
public sealed class CameraVerticalStretchingAdapter : Component
{
    /// <summary>In a square window.</summary>
    internal float _standartCameraSize = 11.75f;

    internal float _standartCameraAngle = 60;
    internal Camera? _camera;

    protected override void OnInitialized() => SetCameraSize();

    public void SetCameraSize()
    {
        _camera = _camera.Alive() ?? Owner.Get<Camera>();
        if (_camera is null || _camera.Aspect <= 0)
            return;

        float size = _standartCameraSize / _camera.Aspect, angle = _standartCameraAngle / _camera.Aspect;
        if (_camera.Lens > 0 && _camera.Lens != angle)
            _camera.Lens = angle;
        else if (_camera.Lens <= 0 && _camera.Size != size)
            _camera.Size = size;
    }
}
