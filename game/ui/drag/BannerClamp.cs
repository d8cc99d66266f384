using System.Numerics;

namespace Leaflock.Game;

/// <summary>Keeps what a finger drags from going under the strip at the upper or lower edge.</summary>
public abstract class BannerClamp : Component
{
    private const float CoefficientForHalf = 0.5f;

    internal Sprite? _dragObjectSpriteRenderer;
    internal Camera? _renderCamera;

    // Asked each time: the strip comes later than many a scene.
    private static IBannerView? View => AdsManager.current?.GetBanner(BannerSize.Thin);

    private Camera? Cam => _renderCamera.Alive() ?? Camera.Main;

    /// <summary>What has no picture of the world is an element of the interface.</summary>
    private Rect Bounds => _dragObjectSpriteRenderer.Alive()?.Bounds ?? Owner.ToWorld(Owner.Get<Area>()?.Bounds ?? default);

    protected override void OnConfigure() => _dragObjectSpriteRenderer ??= Owner.GetBelow<Sprite>(alsoInactive: true);

    protected void KeepClear()
    {
        // A hidden strip has no height and hides nothing.
        if (View is not { RectInPixels.Height: > 0 } view || Cam is not { } camera)
            return;

        float share = view.RectInPixels.Height / Math.Max(1, Device.Screen.Y * camera.Part.Height);
        if (view.Position == BannerPosition.BottomCenter)
            ClampDragRelativeToBotBanner(share);
        else if (view.Position == BannerPosition.TopCenter)
            ClampDragRelativeToTopBanner(share);
    }

    private void ClampDragRelativeToBotBanner(float share)
    {
        Rect bounds = Bounds;
        float edge = HeightAt(share);
        if (bounds.Min.Y < edge)
            Put(edge + bounds.Height * CoefficientForHalf, HeightAt(1));
    }

    private void ClampDragRelativeToTopBanner(float share)
    {
        Rect bounds = Bounds;
        float edge = HeightAt(1 - share);
        if (bounds.Max.Y > edge)
            Put(HeightAt(0), edge - bounds.Height * CoefficientForHalf);
    }

    /// <summary>In a picture too low for both limits the lower one counts.</summary>
    private void Put(float lowest, float highest)
    {
        float x = (_dragObjectSpriteRenderer.Alive()?.Owner ?? Owner).Place.X, y = Owner.Place.Y;
        Owner.Position = new Vector3(x, y < lowest ? lowest : Math.Min(y, highest), 0);
    }

    /// <summary>Of a share of the picture from its lower edge, in the space in which the thing stands.</summary>
    private float HeightAt(float share)
    {
        if (!_dragObjectSpriteRenderer.IsAlive() && Owner.GetAbove<Canvas>() is { } canvas)
            return canvas.Owner.ToWorld(canvas.FromScreen(new Vector2(0, share * Device.Screen.Y))).Y;

        Rect view = Cam!.View;
        return view.Min.Y + share * view.Height;
    }
}
