using System.Numerics;

namespace Leaflock.Game.Base;

// Showing a picture, or a person together with what that person wants.
public sealed partial class CameraController
{
    public enum FitType
    {
        /// <summary>All of it can be seen.</summary>
        Full,
        Horizontal,
        Vertical,
    }

    private Tween? _focusTweener;
    private float _focusSize;
    private float _sizeBeforeFocus;

    /// <summary>Until somebody else, or the player, chooses a size.</summary>
    private bool IsFocused =>
        _focusTweener is not null && _focusTweener == _sizeTweener && (_focusTweener.IsActiveTween() || Math.Abs(Cam.Size - _focusSize) < 0.01f);

    /// <summary>Only the size changes, not the place.</summary>
    public void FitToSprite(Sprite sprite, FitType fitType, float duration, Action? onComplete = null) =>
        Size(FitSize(sprite, fitType), duration, onComplete, Ease.Linear);

    public void FitToSpriteImmediate(Sprite sprite, FitType fitType)
    {
        Cam.Owner.Position = new Vector3(sprite.Owner.Place, Depth);
        Cam.Size = FitSize(sprite, fitType);
    }

    public void FocusCameraOn(SceneObject? target1, SceneObject? target2, float duration, Vector2 offset = default, float scaleOffset = 0)
    {
        if (!target1.IsAlive() || !target2.IsAlive())
            return;

        Framing framing = Framing.Of(Cam, target1, target2, Device.Screen, default);
        MoveTo(framing.Middle + offset, duration, null, Ease.Linear);
        float size = Allowed(framing.Size + scaleOffset);
        if (!IsFocused)
            _sizeBeforeFocus = Cam.Size;
        Size(size, duration, null, Ease.Linear);
        (_focusSize, _focusTweener) = (size, _sizeTweener);
    }

    /// <summary>Two were shown long enough: as much of the house is seen as before. The place stays.</summary>
    public void EndFocus(float duration)
    {
        if (!IsFocused)
            return;

        _focusTweener.KillIfValid();
        Size(_sizeBeforeFocus, duration);
    }

    private float FitSize(Sprite sprite, FitType fitType)
    {
        Vector2 size = sprite.Bounds.Size;
        float byHeight = size.Y / 2, byWidth = size.X / 2 / Cam.Aspect;
        return fitType switch
        {
            FitType.Vertical => byHeight,
            FitType.Horizontal => byWidth,
            _ => Math.Max(byHeight, byWidth),
        };
    }
}
