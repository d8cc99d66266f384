using System.Numerics;

namespace Leaflock.Game.UI;

/// <summary>Moves an element away from the window's edge as far as a notch or bar reaches in there.</summary>
public sealed class SafeAreaAlignment : Component
{
    private Canvas? _canvas;
    private Area? _rectTransform;
    private Vector2 _startAnchoredPosition;

    protected override void OnInitialized()
    {
        _canvas = Owner.GetAbove<Canvas>();
        _rectTransform = Owner.Get<Area>();
        _startAnchoredPosition = _rectTransform?.Spot ?? default;
    }

    protected override void OnFirstFrame() => RefreshPosition();

    /// <summary>Always from where the author put it, so that calls don't add up.</summary>
    public void RefreshPosition()
    {
        if (!_canvas.IsAlive() || !_rectTransform.IsAlive() || Device.Screen.X <= 0)
            return;

        Vector2 canvas = _canvas.Bounds.Size;
        float unit = canvas.X / Device.Screen.X;
        Rect safe = SafeAreaContainer.SafeArea;
        Vector2 low = unit * safe.Min, high = canvas - unit * safe.Max;
        _rectTransform.Spot = _startAnchoredPosition + new Vector2(
            Margin(_rectTransform.AnchorMin.X, _rectTransform.AnchorMax.X, low.X, high.X),
            Margin(_rectTransform.AnchorMin.Y, _rectTransform.AnchorMax.Y, low.Y, high.Y));
    }

    /// <summary>What is stretched or hangs in the middle stays.</summary>
    private static float Margin(float anchorMin, float anchorMax, float low, float high)
    {
        if (anchorMin != anchorMax || anchorMin == 0.5f)
            return 0;
        return anchorMin < 0.5f ? low : -high;
    }
}
