using System.Numerics;

namespace Leaflock.Game;

/// <summary>Slides in at a player's edge of the screen when it is that player's turn.</summary>
public sealed class UIMiniGamePlayerPanel : UIPanelBase
{
    private const float NarrowWidth = 100, FadeTime = 0.15f;

    /// <summary>Go faster than the panel.</summary>
    internal List<Image> _imagesToHide = [];

    public void AdjustSizeFor4X3Aspect() => _panelObj.Size = new Vector2(NarrowWidth, _panelObj.Size.Y);

    protected override void PanelStartHide()
    {
        foreach (Image image in _imagesToHide)
            Owner.Value(() => image.Tint.A, alpha => image.Tint = Color.White.Fade(alpha), 0, FadeTime).OnComplete(() => image.Owner.Active = false);
    }
}
