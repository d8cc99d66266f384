namespace Leaflock.Game;

/// <summary>Marks a figure whose parts lie on several sorting layers. Such a one moves on even where no camera sees it.</summary>
public sealed class SkeletonRenderSeparator : Component;

/// <summary>Lets a bath or a slide hide a part of the person.</summary>
public sealed class CharacterMask : Component
{
    internal Figure? _skeletonRenderer;
    internal SkeletonRenderSeparator? _skeletonRenderSeparator;

    protected override void OnConfigure()
    {
        _skeletonRenderer ??= Owner.GetBelow<Figure>(alsoInactive: true);
        _skeletonRenderSeparator ??= Owner.GetBelow<SkeletonRenderSeparator>(alsoInactive: true);
    }

    public void SetMaskInteraction(MaskUse interaction)
    {
        if (interaction != MaskUse.None)
            SetEnableOrDisableSeparator(false);
        if (_skeletonRenderer is not null)
            _skeletonRenderer.Masking = interaction;
    }

    public void SetEnableOrDisableSeparator(bool enable)
    {
        if (_skeletonRenderSeparator is not null)
            _skeletonRenderSeparator.Enabled = enable;
    }
}
