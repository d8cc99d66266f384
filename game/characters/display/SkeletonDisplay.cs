using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Tints a whole figure.</summary>
public sealed class SkeletonAnimationColor : Component
{
    internal Color color = Color.White;
    internal Figure? _skeleton;

    protected override void OnFirstFrame() => Run(IeTint());

    public void SetColor(Color tint)
    {
        _skeleton ??= Owner.GetBelow<Figure>(alsoInactive: true);
        if (_skeleton?.Rig is { } rig)
            rig.Tint = new Vector4(tint.R, tint.G, tint.B, tint.A);
    }

    private IEnumerator IeTint()
    {
        yield return Wait.Seconds(0.1);
        SetColor(color);
    }
}

/// <summary>Starts a decoration anywhere in its motion, so that several of a kind don't move as one.</summary>
public sealed class AnimationDelayer : Component
{
    private Figure? _skeleton;

    protected override void OnInitialized() => _skeleton = Owner.GetBelow<Figure>(alsoInactive: true);

    protected override void OnFirstFrame()
    {
        if (_skeleton?.Rig is { } rig && rig.Playing(0) is { } playing)
            rig.Seek(0, Dice.Range(0, rig.Duration(playing)));
    }
}

/// <summary>Moves a figure only while somebody can see it. Belongs on the figure's own object.</summary>
public sealed class SkeletonVisibleDeactivator : Component
{
    private Figure? _skeleton;

    protected override void OnInitialized()
    {
        _skeleton = Owner.Get<Figure>();
        if (Owner.Get<SkeletonRenderSeparator>() is null)
            Animate(false);
    }

    protected override void OnVisible(bool visible) => Animate(visible);

    // The figure itself stays on: switched off it would never be seen again.
    private void Animate(bool on)
    {
        if (_skeleton is not null)
            _skeleton.Speed = on ? 1 : 0;
    }
}
