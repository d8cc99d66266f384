using System.Numerics;

namespace Leaflock.Game.CameraScaler;

/// <summary>Stretches a bar as far as a picture is filled; what glitters at its end keeps its shape.</summary>
public sealed class FillAmountToScale : Component
{
    internal Image? _imageWithFillAmount;
    internal SceneObject? _transformToScale;
    internal SceneObject? _fxPivot;

    protected override void OnFrame()
    {
        if (!_imageWithFillAmount.IsAlive())
            return;

        float f = _imageWithFillAmount.FillAmount;
        if (_transformToScale.IsAlive())
            _transformToScale.LocalScale = new Vector3(f, 1, 1);
        if (_fxPivot.IsAlive())
            _fxPivot.LocalScale = new Vector3(f == 0 ? 0 : 1 / f, 1, 1);
    }
}
