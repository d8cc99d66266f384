/*
 * Each SetVisibleMaskToPosition starts the fade to dark and puts the hole at a point in the world
 * or on an interface element. The callback goes to the fade, while the mask is set at once. UnFade
 * only lightens the image and leaves the mask as it is.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Darkens the screen round the one thing to tap.</summary>
public sealed class Fader : Component
{
    internal VisibleMask _visibleMask = null!;
    internal FadeImage _fadeImage = null!;
    private static Fader? _instance;

    public static Fader? Instance => _instance.Alive();

    public void SetVisibleMaskToPosition(Vector3 at, float scale, MaskFormType maskFormType, Action? onComplete = null) =>
        SetVisibleMaskToPosition(at, new Vector3(scale), maskFormType, onComplete);

    public void SetVisibleMaskToPosition(Vector3 at, Vector3 scale, MaskFormType maskFormType, Action? onComplete = null)
    {
        _fadeImage.Fade(onComplete);
        _visibleMask.SetToPosition(at, scale, maskFormType);
    }

    public void SetVisibleMaskToPosition(Area rectTransform, float scale, MaskFormType maskFormType, Action? onComplete = null) =>
        SetVisibleMaskToPosition(rectTransform, new Vector3(scale), maskFormType, onComplete);

    public void SetVisibleMaskToPosition(Area rectTransform, Vector3 scale, MaskFormType maskFormType, Action? onComplete = null)
    {
        _fadeImage.Fade(onComplete);
        _visibleMask.SetToPosition(rectTransform, scale, maskFormType);
    }

    /// <summary>Leaves dark only what lies between two shares of the picture's width.</summary>
    public void ResizeDueToViewportToWorldPoint(float viewportStart, float viewportEnd)
    {
        // The hole is switched off, as the band alone decides here what is dark. No fade is
        // started, so the present alpha stays.
        _visibleMask.Enable(false);
        _fadeImage.Resize(viewportStart, viewportEnd);
    }

    public Fader UnFade(Action? onComplete = null)
    {
        _fadeImage.UnFade(onComplete);
        return this;
    }

    protected override void OnInitialized()
    {
        // The first living Fader stays, and a later one destroys its own owner. As Instance is
        // null once its holder is destroyed, a new Fader can then take over.
        if (Instance is { } other && other != this)
            Owner.Destroy();
        else
            _instance = this;
        _fadeImage.UnFadeAtStart();
    }
}
