/*
 * Sizes a person every frame by where it stands between two lines: full size at the bottom one,
 * _minScale at the top one. A person without a top line of its own takes both from the
 * PerspectiveScalerHolder on its first frame, and its scale stays untouched while either is
 * missing.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The two lines of a scene between which people shrink.</summary>
public sealed class PerspectiveScalerHolder : Component
{
    internal SceneObject? _posTop;
    internal SceneObject? _posBottom;

    public static PerspectiveScalerHolder? Instance { get; private set; }

    public SceneObject? PosTop => _posTop;
    public SceneObject? PosBottom => _posBottom;

    protected override void OnInitialized() => Instance = this;
}

/// <summary>Makes a person smaller the farther back it stands.</summary>
public sealed class CharacterPerspectiveScaler : Component
{
    internal float _minScale = 0.5f;
    internal SceneObject? _posTop;
    internal SceneObject? _posBottom;
    internal bool _enabled = true;

    protected override void OnFirstFrame()
    {
        if (_posTop is null && PerspectiveScalerHolder.Instance.Alive() is { } holder)
            (_posTop, _posBottom) = (holder.PosTop, holder.PosBottom);
    }

    protected override void OnFrame()
    {
        if (!_enabled || _posTop is null || _posBottom is null)
            return;

        float top = Math.Abs(_posTop.Place.Y), bottom = Math.Abs(_posBottom.Place.Y);
        // With the lines at 1 and -4, a person at -1.5 gets 1 - 2.5 / 5 = 0.5, which a _minScale
        // of 0.5 turns into a scale of 0.75.
        float near = Math.Clamp(1 - (bottom + Owner.Place.Y) / (top + bottom), 0, 1);
        float scale = _minScale + (1 - _minScale) * near;
        // Dividing cancels the parent's own scale; a parent scaled to zero is passed over, as it
        // can't be a divisor.
        if (Owner.Parent is { LocalScale.X: not 0 } parent)
            scale /= parent.LocalScale.X;
        Owner.LocalScale = new Vector3(scale);
    }

    public void EnableOrDisable(bool enable) => _enabled = enable;
}
