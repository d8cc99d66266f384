using System.Numerics;
using Leaflock.Game.ButtonEditor;

namespace Leaflock.Game;

/// <summary>Keeps its size on the screen, however near the camera goes.</summary>
public sealed class AspectRatioResizerElement : Component
{
    internal bool _followCameraSize;

    /// <summary>Begins at the size that it would have under the camera it was made for.</summary>
    internal bool _initNewSize = true;
    internal float _defaultCameraSize;
    internal Camera? _mainCamera;
    private float _startOrtoSize;
    private Vector3 _startScale;

    private Camera? Cam => _mainCamera.Alive() ?? Camera.Main;

    protected override void OnInitialized()
    {
        if (!_initNewSize)
            return;

        _startOrtoSize = Cam?.Size ?? 0;
        _startScale = Owner.LocalScale * Share(_startOrtoSize, _defaultCameraSize);
        Owner.LocalScale = _startScale;
    }

    protected override void OnFirstFrame()
    {
        if (!_initNewSize)
            (_startOrtoSize, _startScale) = (Cam?.Size ?? 0, Owner.LocalScale);
    }

    protected override void OnFrame()
    {
        if (_followCameraSize && Cam is { } camera)
            Owner.LocalScale = _startScale * Share(camera.Size, _startOrtoSize);
    }

    [EditorButton("Set camera size")]
    public void SetCameraSize() => _defaultCameraSize = Cam?.Size ?? _defaultCameraSize;

    /// <summary>A size that nobody has set changes nothing.</summary>
    private static float Share(float size, float of) => size > 0 && of > 0 ? size / of : 1;
}
