/*
 * Forbids the scene's activation when enabled and allows it once Duration has passed in real time.
 */
namespace Leaflock.Game;

/// <summary>Holds the new scene back until its bar is full.</summary>
public sealed class SceneLoaderProgress : Component
{
    public static float Duration = 3.5f;

    internal SceneLoaderProgressBar? _progressBar;
    private TransitionHandler? _handler;
    private float _timer;

    protected override void OnEnabled()
    {
        _handler = SceneLoaderBase.GetTransitionHandler();
        _handler?.AllowSceneActivation(false);
        _timer = 0;
    }

    protected override void OnFrame()
    {
        _timer += Clock.RealDelta;
        // The bar shows time, not loading: 1.75 of 3.5 seconds gives 0.5.
        _progressBar?.SetValue(_timer / Duration);
        if (_timer > Duration)
            _handler?.AllowSceneActivation(true);
    }
}
