using System.Numerics;

namespace Leaflock.Game;

/// <summary>A column that gets smaller where the panel or the window round it is too low for it.</summary>
public sealed class UIShrinkToFit : Component
{
    /// <summary>Kept free above and below it together.</summary>
    internal float _border;
    private Area _area = null!;

    protected override void OnInitialized()
    {
        _area = Owner.Get<Area>()!;
        Fit();
    }

    protected override void OnLateFrame() => Fit();

    private void Fit()
    {
        float height = (Owner.Parent!.Get<Area>()?.Bounds ?? _area.Canvas!.Bounds).Height;
        float scale = Math.Clamp((height - _border) / _area.Size.Y, 0.1f, 1);
        if (Owner.LocalScale.X != scale)
            Owner.LocalScale = new Vector3(scale, scale, 1);
    }
}
