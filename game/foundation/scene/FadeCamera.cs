namespace Leaflock.Game;

/// <summary>Covers the picture for a moment, so that the view can change unseen.</summary>
public sealed class FadeCamera : Component
{
    internal Image _fadeImage = null!;
    internal float _timeFade = 0.7f;
    private Tween? _covering;
    private Tween? _uncovering;

    /// <summary>The picture is still covered.</summary>
    public event Action? OnFaded;

    /// <summary>Asked again while it is being covered, it goes on: the view changes once, and unseen.</summary>
    public void Fade()
    {
        if (_covering is { IsGoing: true })
            return;

        _uncovering?.Kill();
        _covering = _fadeImage.FadeTo(1, _timeFade).OnComplete(Unfade);
    }

    public void Unfade()
    {
        _covering?.Kill();
        _uncovering?.Kill();
        _uncovering = _fadeImage.FadeTo(0, _timeFade);
        OnFaded?.Invoke();
    }
}
