using System.Numerics;

namespace Leaflock.Game;

/// <summary>While it is on, the person itself goes where a motion takes its figure.</summary>
public sealed class SkeletonRootMotion : Component
{
    private const string Root = "root";

    internal Figure _skeleton = null!;

    /// <summary>Also up and down.</summary>
    internal bool _transferVertical = true;
    private Vector2 _last;
    private bool _hasLast;

    protected override void OnConfigure() => _skeleton ??= Owner.GetBelow<Figure>(alsoInactive: true)!;

    protected override void OnEnabled() => _hasLast = false;

    protected override void OnLateFrame()
    {
        if (_skeleton.Rig?.TryBone(Root, out Matrix3x2 bone) != true)
            return;

        // Figures count in pixels with y down.
        Vector2 root = Vector2.TransformNormal(new Vector2(bone.M31, -bone.M32) * 0.01f, _skeleton.Owner.Flat);
        if (_hasLast)
            Owner.Place += (root - _last) * new Vector2(1, _transferVertical ? 1 : 0);
        (_last, _hasLast) = (root, true);
    }
}
