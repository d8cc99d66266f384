/*
 * Copies the reported load progress into an image's fill, starting from 0 each time it is enabled.
 */
namespace Leaflock.Game;

/// <summary>A picture that fills up while the next scene loads.</summary>
public sealed class LoadingIndicator : Component
{
    private Image? indicator;

    protected override void OnInitialized() => indicator = Owner.Get<Image>();

    protected override void OnEnabled()
    {
        UpdateIndicator(0);
        SceneLoaderBase.OnLoadProgressChange += UpdateIndicator;
    }

    /// <summary>
    /// The event is static, so a handler left on it would go on being called.
    /// </summary>
    protected override void OnDisabled() => SceneLoaderBase.OnLoadProgressChange -= UpdateIndicator;

    private void UpdateIndicator(float progress)
    {
        if (indicator is not null)
            indicator.FillAmount = progress;
    }
}
