using System.Numerics;

namespace Leaflock.Game;

/// <summary>Follows the finger in a scene with perspective and stays as far away as it is.</summary>
public sealed class MoveParalaxSprite : MoveSprite
{
    public static event Action? OnStartDrag;

    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        if (IsHeldBy(pointer))
            OnStartDrag?.Invoke();
    }

    public override void OnPointerDrag(Pointer pointer)
    {
        if (!_isMove || !IsHeldBy(pointer) || Camera.Main is not { } camera)
            return;

        // Through a lens, a finger points at nothing that lies behind it.
        float depth = Owner.Position.Z;
        if (camera.Lens <= 0 || depth > camera.Owner.Position.Z)
            Owner.Position = new Vector3(camera.ToWorld(pointer.Place, depth), depth);
    }
}
