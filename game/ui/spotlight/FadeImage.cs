/*
 * Fading moves the image's alpha to 0.7 or 0 within half a second, while Resize sets which part of
 * the picture is covered. Fade covers the full picture first, so a band set earlier is lost.
 * UnFade leaves the area as it is.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The dark over the picture, or over an upright band of it.</summary>
public sealed class FadeImage : Component
{
    private const float FadeTweenDuration = 0.5f;
    private const float FadeValue = 0.7f;

    internal Image _spriteRenderer = null!;

    public void Fade(Action? onComplete)
    {
        ResizeToFullScreen();
        FadeTo(FadeValue, onComplete);
    }

    public void UnFade(Action? onComplete) => FadeTo(0, onComplete);

    public void UnFadeAtStart() => _spriteRenderer.FadeTo(0, 0);

    public void ResizeToFullScreen() => Resize(0, 1);

    /// <summary>From one share of the picture's width to another.</summary>
    public void Resize(float viewportStart, float viewportEnd)
    {
        // Resize(0.25, 0.5) covers the second quarter of the width at full height. Spot and Size
        // are zeroed so that the anchors alone set the edges.
        Area area = _spriteRenderer.Area;
        (area.AnchorMin, area.AnchorMax) = (new Vector2(viewportStart, 0), new Vector2(viewportEnd, 1));
        (area.Spot, area.Size) = (default, default);
    }

    protected override void OnConfigure() => _spriteRenderer ??= Owner.Get<Image>()!;

    private void FadeTo(float alpha, Action? onComplete) =>
        _spriteRenderer.FadeTo(alpha, FadeTweenDuration).OnComplete(onComplete);
}
