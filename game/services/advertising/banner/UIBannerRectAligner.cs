/*
 * Waits after the first frame until the chosen strip has a size, then shifts the matching edge of
 * its own area by the strip's height. Fit runs once by itself; for a strip that changes later it
 * has to be called again.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Makes room for the strip once, when it first has a size.</summary>
public sealed class UIBannerRectAligner : Component
{
    internal Canvas root = null!;
    internal BannerSize adSize = BannerSize.Thin;
    private Area rect = null!;

    private IBannerView? View => AdsManager.current?.GetBanner(adSize);

    protected override void OnConfigure()
    {
        root ??= Owner.Parent?.GetAbove<Canvas>()!;
        Owner.Name = "BannerAlignerAreaContainer";
    }

    protected override void OnInitialized() => rect = Owner.Get<Area>()!;

    protected override void OnFirstFrame() => Run(IeWaitForStrip());

    public void Fit()
    {
        if (View is not { } view || Camera.Main is not { } camera)
            return;

        // Turns pixels into canvas units: a strip of 100 on a screen of 2000, with a camera of
        // full height and a canvas 1000 high, gives 100 / 2000 * 1000 = 50.
        float height = view.RectInPixels.Height / (Device.Screen.Y * camera.Part.Height) * root.Bounds.Height;
        switch (view.Position)
        {
            case BannerPosition.TopCenter or BannerPosition.TopLeft or BannerPosition.TopRight:
                rect.SetOffsets(rect.LowerOffset(), rect.UpperOffset() with { Y = -height });
                break;
            // An Undefined position counts as the lower edge.
            case BannerPosition.BottomCenter or BannerPosition.BottomLeft or BannerPosition.BottomRight or BannerPosition.Undefined:
                rect.SetOffsets(rect.LowerOffset() with { Y = height }, rect.UpperOffset());
                break;
        }
    }

    public void FitToFull()
    {
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.One, new Vector2(0.5f));
        rect.SetOffsets(Vector2.Zero, Vector2.Zero);
    }

    private IEnumerator IeWaitForStrip()
    {
        // There is no time limit: without a view this looks again after each frame.
        do
            yield return Wait.EndOfFrame;
        while (View is not { } view || view.RectInPixels.Size == Vector2.Zero);
        Fit();
    }
}
