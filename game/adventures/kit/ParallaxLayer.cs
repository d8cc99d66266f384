using System.Numerics;

namespace Leaflock.Game.Oru_Tessal.Utility;

/// <summary>One layer of scenery: far ones go along with the camera, near ones rush by.</summary>
public sealed class ParallaxLayer : Component
{
    internal Camera? _camera;
    private Vector3 _startPos, _startCameraPos;
    private float _borderZ = -10;

    protected override void OnFirstFrame()
    {
        _camera ??= Camera.Main!;
        (_startPos, _startCameraPos) = (Owner.LocalPosition, _camera.Owner.LocalPosition);
        _borderZ = _startCameraPos.Z;
    }

    protected override void OnLateFrame()
    {
        if (!_camera.IsAlive())
            return;

        float moved = _camera.Owner.LocalPosition.X - _startCameraPos.X;
        Owner.LocalPosition = _startPos with { X = _startPos.X - moved * _startPos.Z / _borderZ };
    }
}
