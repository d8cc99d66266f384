using System.Numerics;

namespace Leaflock.Game.Oru_Tessal_IslandWay.Utility;

/// <summary>Scenery that follows the camera the more, the farther away it stands; what is near rushes by.</summary>
public sealed class ParallaxLayer : Component
{
    internal Camera? _camera;
    internal bool _setVerticalParallax;

    /// <summary>For up and down only.</summary>
    internal float _parallaxSpeedMultiplier = 1;

    private Vector3 _startCameraPos;

    public float GetParallaxSpeed(float zPos)
    {
        // A camera without depth sees everything alike: then it all stays where it is.
        float depth = _camera.IsAlive() ? _camera.Owner.LocalPosition.Z : 0;
        if (depth == 0)
            return 0;
        return zPos < 0 ? Math.Abs(zPos / depth) + 1 : zPos / depth;
    }

    protected override void OnInitialized()
    {
        if (_camera.IsAlive())
            _startCameraPos = _camera.Owner.LocalPosition;
    }

    protected override void OnLateFrame()
    {
        if (!_camera.IsAlive())
            return;

        Vector3 camera = _camera.Owner.LocalPosition, moved = camera - _startCameraPos;
        float speed = GetParallaxSpeed(Owner.LocalPosition.Z);
        float up = _setVerticalParallax ? moved.Y * _parallaxSpeedMultiplier : 0;
        Owner.LocalPosition -= new Vector3(moved.X, up, 0) * speed;
        _startCameraPos = camera;
    }
}
