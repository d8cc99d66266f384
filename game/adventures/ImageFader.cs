namespace Leaflock.Game;

/// <summary>A picture that covers the view for a moment.</summary>
public sealed class ImageFader : Component
{
    internal Image _image = null!;

    /// <summary>How much it covers: 0 to 1.</summary>
    internal float _fadePrecentage = 1;

    public Tween FadeIn(float time) => _image.FadeTo(_fadePrecentage, time);

    public Tween FadeOut(float time) => _image.FadeTo(0, time);
}
