namespace Leaflock.Game;

/// <summary>Covers the picture for a moment, so that the view can change unseen.</summary>
public sealed class FadeCamera : Component
{
    internal Image _fadeImage = null!;
    internal float _timeFade = 0.7f;

    /// <summary>The picture is still covered.</summary>
    public event Action? OnFaded;

    public void Fade() => _fadeImage.FadeTo(1, _timeFade).OnComplete(Unfade);

    public void Unfade()
    {
        _fadeImage.FadeTo(0, _timeFade);
        OnFaded?.Invoke();
    }
}
