/*
 * Sets the hand's scale each frame from the camera's size, and leaves it alone while there is no
 * live camera.
 */
using System.Numerics;

namespace Leaflock.Game.Kelmo_Tutorials;

/// <summary>Enlarges the hand as the camera goes away.</summary>
public sealed class FingerAutoScaler : Component
{
    internal Camera? _camera;
    internal float _minScale = 1;
    internal float _minCamSize = 5;
    internal float _maxScale = 3;
    internal float _maxCamSize = 8;

    public void SetScale(float maxScale, float minScale) => (_maxScale, _minScale) = (maxScale, minScale);

    protected override void OnInitialized() => _camera ??= Camera.Main;

    protected override void OnFrame()
    {
        if (!_camera.IsAlive())
            return;

        // With the defaults, size 6.5 gives share 0.5 and scale 2; beyond 5 or 8 it stays at 1 or
        // 3.
        float share = Math.Clamp((_camera.Size - _minCamSize) / (_maxCamSize - _minCamSize), 0, 1);
        float scale = float.Lerp(_minScale, _maxScale, share);
        // Dividing cancels the direct parent's scale; zero can't be divided by.
        if (Owner.Parent is { LocalScale.X: not 0 and var above })
            scale /= above;
        Owner.LocalScale = new Vector3(scale, scale, 0);
    }
}
