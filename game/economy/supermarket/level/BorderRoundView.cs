using System.Numerics;

namespace Leaflock.Game;

/// <summary>Grows a camera's border with its view, so that the same points can be in the middle of any window.</summary>
public sealed class BorderRoundView : Component
{
    internal Sprite _border = null!;

    /// <summary>Where the middle of the view may be.</summary>
    internal Vector2 _middles;

    protected override void OnInitialized() => Fit();

    protected override void OnFrame() => Fit();

    private void Fit()
    {
        if (Camera.Main is { } camera)
            _border.Size = _middles + 2 * camera.Size * new Vector2(camera.Aspect, 1);
    }
}
