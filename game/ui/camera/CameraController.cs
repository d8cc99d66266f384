using System.Numerics;

namespace Leaflock.Game.Base;

/// <summary>Moves the camera by itself.</summary>
public class CameraController : Component
{
    internal Camera? _camera;

    public Camera? Camera => _camera;

    protected override void OnConfigure() => _camera ??= Owner.Get<Camera>();

    public CameraController MoveTo(Vector2 target, float duration, Action? onComplete = null, Ease ease = Ease.Linear)
    {
        Owner.MoveTo(target, duration).Eased(ease).OnComplete(() => onComplete?.Invoke());
        return this;
    }

    public void Size(float size, float duration, Action? onComplete = null, Ease ease = Ease.Linear) =>
        _camera?.SizeTo(size, duration).Eased(ease).OnComplete(() => onComplete?.Invoke());
}
