/*
 * Moves the owner to the second stage position when the fade reports OnFaded, and only then raises
 * OnCameraReady, so that listeners find the camera already in its new place.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The camera jumps to another place while the screen is covered.</summary>
public class ChangeCameraPosition : Component
{
    internal FadeCamera _fadeCamera = null!;
    internal Vector3 _secondStageCameraPosition;

    public event Action? OnCameraReady;

    protected override void OnEnabled() => _fadeCamera.OnFaded += ChangePosition;

    protected override void OnDisabled() => _fadeCamera.OnFaded -= ChangePosition;

    protected virtual void ChangePosition()
    {
        Owner.Position = _secondStageCameraPosition;
        OnCameraReady?.Invoke();
    }
}
