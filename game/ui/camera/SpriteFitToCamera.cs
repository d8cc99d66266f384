/*
 * Sets the owner's scale from the size of its sprite and the height of the camera's view, at the
 * moment chosen by _updateType or whenever Resize is called.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Scales a picture until it fills the view.</summary>
public sealed class SpriteFitToCamera : Component
{
    internal UpdateType _updateType;
    internal Camera? _camera;
    internal bool aseepAspectRatio = true;
    private Sprite _spriteRenderer = null!;

    public enum UpdateType { FirstFrame, WhenEnabled, PhysicsStep }

    protected override void OnConfigure() => _spriteRenderer = Owner.Get<Sprite>()!;

    protected override void OnEnabled()
    {
        if (_updateType == UpdateType.WhenEnabled)
            Resize(aseepAspectRatio);
    }

    protected override void OnFirstFrame()
    {
        _camera ??= Camera.Main;
        if (_updateType == UpdateType.FirstFrame)
            Resize(aseepAspectRatio);
    }

    protected override void OnPhysicsStep()
    {
        if (_updateType == UpdateType.PhysicsStep)
            Resize(aseepAspectRatio);
    }

    public void Resize(bool keepAspect)
    {
        Vector2 own = _spriteRenderer.LocalBounds.Size;
        // _camera is filled only on the first frame and may be gone later, hence the main camera
        // as second choice. An empty sprite would mean a division by zero, so the scale then stays
        // as it is.
        if ((_camera.Alive() ?? Camera.Main) is not { } camera || own.X <= 0 || own.Y <= 0)
            return;

        float height = 2 * camera.Size;
        // With Size 5 on a 1920 by 1080 screen the view is 17.8 by 10, so a 2 by 2 sprite gets the
        // scale 8.9 by 5.
        Vector2 scale = new Vector2(height / Device.Screen.Y * Device.Screen.X, height) / own;
        if (keepAspect)
            scale = scale.X > scale.Y ? scale with { Y = own.Y / own.X * scale.X } : scale with { X = own.X / own.Y * scale.Y };
        Owner.LocalScale = new Vector3(scale, 1);
    }
}
