/*
 * Sets the size of the camera on its own object so that a sprite fills the view by width or by
 * height. This happens once for m_Sprite on initialisation; after a change of window or picture
 * FitSprite has to be called again.
 */
using System.Numerics;

namespace Leaflock.Game.ToolIC;

/// <summary>Fits the view to a picture, whatever the window's shape.</summary>
public sealed class CameraFitSprite : Component
{
    internal Sprite? m_Sprite;
    internal FitType m_FitType;

    /// <summary>The view also goes to the picture's height.</summary>
    internal bool _alignCameraPosition;

    private Camera? _Camera;

    public enum FitType
    {
        /// <summary>The picture leaves no gap.</summary>
        Full = 0,
        Horizontal = 1,
        Vertical = 2,
    }

    public Camera? Camera => _Camera ??= Owner.Get<Camera>();

    protected override void OnInitialized() => FitSprite(m_Sprite);

    public void FitSprite(Sprite? spriteRenderer)
    {
        if (Camera is not { } camera || !spriteRenderer.IsAlive())
            return;

        Vector2 size = spriteRenderer.Bounds.Size, screen = Device.Screen;
        if (size.X <= 0 || size.Y <= 0 || screen.X <= 0 || screen.Y <= 0)
            return;

        // Above 1 the picture is wider in shape than the window: 16 by 9 in a window of 4 by 3
        // gives about 1.33.
        float ratio = size.X / size.Y / (screen.X / screen.Y);
        bool byHeight = m_FitType == FitType.Vertical || m_FitType == FitType.Full && ratio > 1;
        // Size is half the height seen. That picture gets 4.5 by height, which cuts its sides, or
        // 6 by width, which leaves gaps above and below; Full takes the smaller of the two.
        camera.Size = (byHeight ? 1 : ratio) * size.Y / 2;
        if (_alignCameraPosition)
            Owner.Place = Owner.Place with { Y = spriteRenderer.Owner.Place.Y };
    }
}
